/*
 * Hosts the navigation tree and what lies over it. Screens, the modal portal and the overlays are
 * drawn only while loadingApp is off, whereas RXStore stands outside that condition and is mounted
 * during loading too. The error boundary sits inside the NavigationContainer, so a failure
 * replaces the screens but keeps the container.
 */
import { PortalHost } from '@gorhom/portal';
import { type DocumentTitleOptions, type LinkingOptions, NavigationContainer } from '@react-navigation/native';
import { lazy, Suspense, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { useSelector } from 'react-redux';

import { ErrorBoundary } from '@/common/components/screen/ErrorBoundary';
import { holdNavigation } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { RXStore } from '@/core/store/RXStore';
import { selectAppConfig } from '@/core/store/selectors';
import { MyAppTheme } from '@/core/theme/navigationTheme';
import { isWeb } from '@/platform/device';
import { BelowDialogs } from '@/platform/kit/Dialog';

import { FallBack, prepareErrorScreens } from './crash/errorScreens';
import { RootNavigation } from './RootNavigation';

// Milliseconds after which the overlays load. The first screen needs none of them, and shows sooner without them.
const OVERLAYS_AFTER = 300;
/**
 * The import starts when Overlays is first drawn, once hasStarted is true and loadingApp is off.
 * Its own Suspense shows nothing meanwhile and leaves the screens in place.
 */
const Overlays = lazy(() => import('./overlays/Overlays'));

/**
 * Outside the browser, the path profile/12 under the prefix opens TRANGCANHAN with the id '12', a
 * string.
 */
const linking: LinkingOptions<Record<string, object | undefined>> = {
  prefixes: ['tavlo://app'],
  config: { screens: { [APP_SCREEN.TRANGCANHAN]: 'profile/:id' } },
  // In a browser it would write the route's parameters, tokens among them, into the address bar.
  enabled: !isWeb,
};

// For screens without a title, such as the first ones.
const documentTitle: DocumentTitleOptions = { formatter: (options) => options?.title || 'VUXA Tavlo' };

export function AppContainer() {
  const { loadingApp, theme } = useSelector(selectAppConfig);
  const [hasStarted, setHasStarted] = useState(false);

  // Runs once after mounting. One timer starts both the overlays and the preparation of the error
  // screens, and unmounting before it fires cancels both.
  useEffect(() => {
    const timer = setTimeout(() => {
      setHasStarted(true);
      prepareErrorScreens();
    }, OVERLAYS_AFTER);
    return () => clearTimeout(timer);
  }, []);

  return (
    <NavigationContainer ref={holdNavigation} linking={linking} documentTitle={documentTitle} theme={MyAppTheme[theme]}>
      <ErrorBoundary renderFailure={(resetError, report) => <FallBack resetError={resetError} report={report} />}>
        <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
        {!loadingApp && (
          <>
            <BelowDialogs>
              <RootNavigation />
            </BelowDialogs>
            <PortalHost name="AppModal" />
            <Suspense>{hasStarted && <Overlays />}</Suspense>
          </>
        )}
        <RXStore />
      </ErrorBoundary>
    </NavigationContainer>
  );
}
