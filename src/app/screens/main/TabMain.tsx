import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { AppGlobals } from '@/core/globals';
import { displayName } from '@/core/store/displayName';
import { selectAppConfig } from '@/core/store/selectors';
import { logOutSSO } from '@/network/session';

export default function TabMain() {
  const { account } = useSelector(selectAppConfig);

  useEffect(() => {
    AppGlobals.isOpened = true;
  }, []);

  return (
    <View style={styles.screen}>
      <Text>{displayName(account)}</Text>
      <BaseButtonNB title="Đăng xuất" onPress={() => void logOutSSO()} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
