import { StyleSheet, View } from 'react-native';

import { FailedView } from '@/common/components/screen/FailedView';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { logOutSSO } from '@/network/session';

/** Stands for a first screen that couldn't be drawn. Nothing lies below it, but there is a way out. */
export default function FailedStart({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.screen}>
      <FailedView onRetry={onRetry} />
      <BaseButtonNB variant="ghost" marginTop={4} title={translate('tavlo:Logout')} onPress={() => void logOutSSO()} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, justifyContent: 'center' } });
