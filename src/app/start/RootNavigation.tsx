import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentType, type ReactElement, useEffect } from 'react';
import { useSelector } from 'react-redux';

import { LeaveGuard } from '@/common/components/save/LeaveGuard';
import { ErrorBoundary } from '@/common/components/screen/ErrorBoundary';
import { firstScreens } from '@/core/navigation/leaveScreen';
import { APP_SCREEN } from '@/core/navigation/screens';
import { selectAppToken } from '@/core/store/selectors';
import { colors } from '@/core/theme/colors';
import { hideSplash } from '@/platform/splash';

import { FailedScreen, FailedStart } from './crash/errorScreens';
import { signedInScreens, signedOutScreens } from './screenRegistry';
import { Timetable } from './screens/calendar';

const SPLASH_TIME = 1000;
/** The home page has come up by then. The timetable, which every tab opens, is loaded while it rests. */
const AT_REST = 1500;

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

const everyScreen: NativeStackNavigationOptions = {
  headerShown: false,
  // Seen while a screen loads: its own ground, so that only the content seems to come.
  contentStyle: { backgroundColor: colors.backgroundColorNew },
};
const signedInOptions: NativeStackNavigationOptions = {
  animationTypeForReplace: 'push',
  gestureEnabled: true,
  // From the edge only: newer iPhones would take a swipe in a calendar or between tabs for the way back.
  fullScreenGestureEnabled: false,
};

// With nobody signed in, a failure is left to the crash screen, which starts the app anew.
const unguarded: string[] = [APP_SCREEN.INTRO, APP_SCREEN.SIGNIN];

function guarded({ route, children }: { route: { name: string; params?: object }; children: ReactElement }) {
  if (unguarded.includes(route.name)) return children;
  // A second press on a list hands the next record's parameters to the screen that is just opening, which then begins
  // anew: it would mix the two.
  const opened = JSON.stringify(route.params);
  const Failed = firstScreens.includes(route.name) ? FailedStart : FailedScreen;
  return (
    <LeaveGuard>
      <ErrorBoundary key={opened} renderFailure={(retry) => <Failed onRetry={retry} />}>
        {children}
      </ErrorBoundary>
    </LeaveGuard>
  );
}

// Screens read their parameters without asking whether there are any.
const noParams = {};

export function RootNavigation() {
  const signedIn = useSelector(selectAppToken) !== undefined;

  useEffect(() => {
    const timer = setTimeout(hideSplash, SPLASH_TIME);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!signedIn) return undefined;
    // The icons load too, since the timetable's header has the first one. A failure shows once it is opened.
    const prepare = () => Promise.all([Timetable.prepare(), import('@/icons/glyphs')]).catch(() => {});
    const timer = setTimeout(() => void prepare(), AT_REST);
    return () => clearTimeout(timer);
  }, [signedIn]);

  // INTRO and SIGNIN are in both groups, so they stay open while a token comes or goes.
  const screens = signedIn ? signedInScreens : signedOutScreens;
  return (
    <Stack.Navigator screenLayout={guarded} screenOptions={{ ...everyScreen, ...(signedIn && signedInOptions) }}>
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component as ComponentType} initialParams={noParams} />
      ))}
    </Stack.Navigator>
  );
}
