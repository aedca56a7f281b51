/*
 * Greets the person by name and replaces itself with the tabs after a second and a half, without a
 * press. `nextScreen` leads here when the store holds a token at the end of the intro.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { replaceScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { displayName } from '@/core/store/displayName';
import { useAccount } from '@/core/store/useAccount';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';

const SHOWN_FOR = 1500;

export default function Welcome() {
  const { account } = useAccount();

  // The empty list starts the wait once: a change of the account renews the greeting but not the
  // timer.
  useEffect(() => {
    const timer = setTimeout(() => replaceScreen(APP_SCREEN.TABMAIN), SHOWN_FOR);
    // A timer that outlived this screen would put the tabs in place of whatever is open by then.
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.screen}>
      <Text style={styles.greeting}>{`${translate('tavlo:Hello')}, ${displayName(account)}!`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ThemeResources.colors.colorPink },
  greeting: {
    width: WIDTH(343),
    textAlign: 'center',
    color: ThemeResources.colors.white,
    fontFamily: ThemeResources.fonts.BeVietnamProSemiBold,
    fontSize: 24,
    lineHeight: 34,
  },
});
