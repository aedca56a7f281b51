/*
 * Shows the logo and name briefly, then replaces itself with whatever screen nextScreen gives.
 * Nothing starts until the app is in front; then the session is restored, the sign-in page is
 * fetched ahead if it comes next, and the timer begins. Unmounting calls off both the waiting and
 * the timer.
 */
import { useEffect } from 'react';
import { Image, StatusBar, StyleSheet, Text, View } from 'react-native';

import { Enter } from '@/common/components/screen/Enter';
import { replaceScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { onceInFront } from '@/platform/appReturns';

import { nextScreen, restoreSession } from './restoreSession';

/**
 * In milliseconds, counted from when the app is in front and not from mounting. It outlasts both
 * entrances below, of 1200 and 1000.
 */
const SHOWN_FOR = 1600;

export default function Intro() {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // Not in the background, where the phone may not give out what is stored.
    const stop = onceInFront(() => {
      // Has to run before nextScreen is asked, so that the answer can take the restored session
      // into account.
      restoreSession();
      // Loaded while this picture shows: earlier would delay it, later would delay the sign-in page.
      if (nextScreen() === APP_SCREEN.SIGNIN) void import('./SignIn');
      // Asks nextScreen again when the time is up, so a change during the wait still counts.
      timer = setTimeout(() => replaceScreen(nextScreen()), SHOWN_FOR);
    });
    // If the app never came to the front, timer is still undefined, which clearTimeout ignores.
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <Enter bounces duration={1200}>
        <Image source={ThemeResources.images.logowithoutbackground} style={styles.logo} resizeMode="contain" />
      </Enter>
      <Enter from="left" bounces duration={1000}>
        <Text style={styles.name}>VUXA Tavlo</Text>
      </Enter>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ThemeResources.colors.white },
  logo: { width: WIDTH(130), height: WIDTH(130) },
  name: {
    marginTop: WIDTH(16),
    color: ThemeResources.colors.primaryColor,
    fontFamily: ThemeResources.fonts.BeVietnamProBold,
    fontSize: 28,
  },
});
