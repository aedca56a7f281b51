/*
 * Wraps the app in its providers and starts what runs as long as it does: the back key listener,
 * analytics, push and session keeping. The update dialog and the alert host are drawn beside
 * AppContainer, within the kit's provider but outside the navigation container, so they can show
 * whatever state the screens are in.
 */
import { PortalProvider } from '@gorhom/portal';
import { lazy, Suspense, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { initMixpanel } from '@/core/analytics/analytics';
import { AppGlobals } from '@/core/globals';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import { navigationRef } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { store } from '@/core/store/store';
import { themeV2 } from '@/core/theme/themeV2';
import { AlertHost } from '@/platform/alert';
import { BackHandler } from '@/platform/backKey';
import { GestureRoot } from '@/platform/GestureRoot';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { KitProvider } from '@/platform/kit/theme';

import { AppContainer } from './AppContainer';
import { keepSession } from './keepSession';
import { useAppUpdate } from './overlays/useAppUpdate';
import { startPush } from './pushRouting';

/**
 * lazy needs a default export, so the named one is wrapped. Its code loads when modalVisible first
 * turns true.
 */
const ModalCapNhat = lazy(async () => ({ default: (await import('./overlays/ModalCapNhat')).ModalCapNhat }));

export function MyApp() {
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', goBackApp);
    return () => listener.remove();
  }, []);
  useEffect(() => {
    initMixpanel();
    // What startPush returns becomes the effect's cleanup.
    return startPush();
  }, []);
  useEffect(keepSession, []);
  // Called above the providers drawn below, so this hook can't reach the store or the kit's theme
  // through their context.
  const update = useAppUpdate();

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Provider store={store}>
        <Suspense>
          <PortalProvider>
            <KitProvider theme={themeV2}>
              <GestureRoot style={styles.fill}>
                <KeyboardRoom>
                  <AppContainer />
                </KeyboardRoom>
                <Suspense>{update.modalVisible && <ModalCapNhat {...update} />}</Suspense>
                <AlertHost />
              </GestureRoot>
            </KitProvider>
          </PortalProvider>
        </Suspense>
      </Provider>
    </SafeAreaProvider>
  );
}

/** Screens with a back listener of their own are asked first; this one answers for all others. */
function goBackApp() {
  // With no current route yet, the press goes to leaveScreen as well.
  if (navigationRef.getCurrentRoute()?.name === APP_SCREEN.TABMAIN) AppGlobals.goToFirstTab();
  else leaveScreen();
  // Tells the platform that the press was dealt with, so its default of leaving the app doesn't
  // follow.
  return true;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
