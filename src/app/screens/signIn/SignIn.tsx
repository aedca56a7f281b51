/*
 * Offers two ways to sign in, one for people with a portal and one for parents, which differ only
 * in the configuration handed to `signIn`. That function asks the provider, opens a session with
 * the tokens and lets `enterApp` pick the next screen. A ref guards against a second attempt,
 * while the state drives the buttons and the dots. Any failure on the way ends the session again
 * and shows one general message.
 */
import { useRef, useState } from 'react';
import { Image, ImageBackground, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Enter } from '@/common/components/screen/Enter';
import { CONFIG_SSO, CONFIG_SSO_PHU_HUYNH, VAI_TRO } from '@/core/constants/signIn';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { popupOk } from '@/core/utils/interaction';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { onPushLogout } from '@/network/http/service';
import { askWhoSignsIn } from '@/network/session';
import { Button } from '@/platform/kit/Button';
import type { SignInConfig } from '@/platform/signInClient';

import { APP_NAME, AppName } from './AppName';
import { ChangeLanguage } from './ChangeLanguage';
import { LoadingWithDot } from './LoadingWithDot';
import { enterApp, openSession } from './signInSteps';
import { SupportLink } from './SupportLink';

export default function SignIn() {
  const [isLoading, setIsLoading] = useState(false);
  // The panel's bottom padding grows with this inset: at 34 it is at least 42, so the support link
  // stays clear of the system's bar.
  const { bottom } = useSafeAreaInsets();

  // The provider's page takes a moment to come, and opening a second one would fail.
  const isAsking = useRef(false);
  const signIn = async (config: SignInConfig) => {
    // A ref changes at once, whereas state would change only with the next render, and two quick
    // presses would both get through.
    if (isAsking.current) return;
    isAsking.current = true;
    try {
      const answer = await askWhoSignsIn(config);
      if (!answer) return; // The person closed the provider's page: they are still here and know why.
      // Set only after the provider has answered, so closing its page never brings up the dots.
      setIsLoading(true);
      // This has to come before `enterApp`, whose calls need the token that is put into the
      // headers here. The client id is stored too, because `enterApp` reads it to tell whether the
      // parents' button was used.
      openSession(await answer.getTokens(), config.clientId);
      await enterApp();
    } catch {
      // `enterApp` may throw after the tokens were stored, so the session is ended rather than
      // left open without an account.
      onPushLogout();
      popupOk(translate('tavlo:Notice_t'), translate('tavlo:Da_co_loi_xay_ra'));
    } finally {
      // Runs after the early return as well; otherwise the buttons would stay dead once somebody
      // had closed the provider's page.
      isAsking.current = false;
      setIsLoading(false);
    }
  };

  // Both buttons share this, so either way of signing in shows both as busy.
  const busy = { isLoading, isLoadingText: translate('tavlo:Logging_in'), width: WIDTH(343) };
  return (
    <ImageBackground source={ThemeResources.images.bgLogin} style={styles.screen} imageStyle={styles.picture}>
      <ChangeLanguage />
      <View style={styles.welcome}>
        <Enter>
          <Image source={ThemeResources.images.logowithoutbackground} style={styles.logo} resizeMode="contain" />
        </Enter>
        <Enter from="right">
          <Text style={styles.line}>{translate('tavlo:Wellcome')}</Text>
        </Enter>
        <Enter from="left">
          <AppName />
        </Enter>
      </View>
      <Enter from="below" style={[styles.panel, { paddingBottom: Math.max(HEIGHT(30), bottom + 8) }]}>
        <Button {...busy} onPress={() => void signIn(CONFIG_SSO)}>
          {translate('tavlo:Login_with', { name: APP_NAME })}
        </Button>
        <View style={styles.or}>
          <View style={styles.rule} />
          <Text style={styles.orText}>{translate('tavlo:login_widthout')}</Text>
          <View style={styles.rule} />
        </View>
        <Button {...busy} variant="outline" onPress={() => void signIn(CONFIG_SSO_PHU_HUYNH)}>
          {translate('tavlo:With_Roles', { name: VAI_TRO.PHU_HUYNH })}
        </Button>
        <View style={styles.support}>
          <SupportLink />
        </View>
      </Enter>
      <LoadingWithDot loading={isLoading} />
    </ImageBackground>
  );
}

const { colors, fonts } = ThemeResources;
/**
 * Defined below the component that uses it, which works because `SignIn` reads it only when it
 * renders, after the whole module has run.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between' },
  // In a browser the picture would keep its own size.
  picture: { width: '100%', height: '100%' },
  welcome: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: HEIGHT(8) },
  logo: { width: WIDTH(72), height: WIDTH(88) },
  line: { color: colors.white, fontFamily: fonts.BeVietnamProRegular, fontSize: 16 },
  panel: {
    // Higher when letters are large.
    minHeight: HEIGHT(385),
    alignItems: 'center',
    paddingTop: HEIGHT(48),
    borderTopLeftRadius: WIDTH(24),
    borderTopRightRadius: WIDTH(24),
    backgroundColor: colors.white,
    ...ThemeResources.themes.shadowOffset,
  },
  or: { flexDirection: 'row', alignItems: 'center', gap: WIDTH(12), marginVertical: HEIGHT(20) },
  rule: { width: WIDTH(60), height: 1, backgroundColor: colors.backGray },
  orText: { color: colors.grayText, fontFamily: fonts.BeVietnamProRegular, fontSize: 14 },
  support: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 12 },
});
