import { PortalHost, PortalProvider } from '@gorhom/portal';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import type { ComponentType, ReactElement } from 'react';
import { Provider } from 'react-redux';

import { LeaveGuard } from '@/common/components/save/LeaveGuard';
import { navigationRef } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { RXStore } from '@/core/store/RXStore';
import { store } from '@/core/store/store';
import { getVaiTroByToken } from '@/network/session';
import Overlays from '@/start/overlays/Overlays';

import { known } from '../../../gateway/data/people';
import { appWithGateway } from './signedInApp';

/** The gateway of this test file: `app.gateway.fault({ path, status: 500 })`, `await app.gateway.requests('/path')`. */
export const app = appWithGateway();

// Answers come when they come: the screen may change at any moment, not only while a test waits for it.
beforeEach(() => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
});

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
const Nothing = () => null;
const guarded = ({ children }: { children: ReactElement }) => <LeaveGuard>{children}</LeaveGuard>;

type Props<Params> = { route: { params: Params } };
type Options<Params> = { /** The user name. */ as: string } & (object extends Params
  ? { params?: Params }
  : { params: Params });

/**
 * Draws a screen as it stands in the app, for somebody who is signed in at the stand-in gateway. The tabs lie below it,
 * and the screens that it opens are empty: `currentScreen()` tells which one is in front.
 */
export async function renderScreen<Params extends object>(
  Screen: ComponentType<Props<Params>>,
  { as, params }: Options<Params>,
) {
  await app.signIn(as);
  await getVaiTroByToken({ username: as, isGiaoVien: known(as).portals.includes('cong-can-bo') });
  await app.gateway.forgetRequests();

  const routes = [{ name: APP_SCREEN.TABMAIN }, { name: 'TESTED', params: params ?? {} }];
  return render(
    <Provider store={store}>
      <PortalProvider>
        <NavigationContainer ref={navigationRef} initialState={{ index: 1, routes }}>
          <Stack.Navigator screenLayout={guarded} screenOptions={{ headerShown: false }}>
            {Object.values(APP_SCREEN).map((key) => (
              <Stack.Screen key={key} name={key} component={Nothing} />
            ))}
            <Stack.Screen name="TESTED" component={Screen as ComponentType} />
          </Stack.Navigator>
          <PortalHost name="AppModal" />
          <Overlays />
          <RXStore />
        </NavigationContainer>
      </PortalProvider>
    </Provider>,
  );
}

/** Which screen is in front, and what it was opened with. */
export function currentScreen() {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return [name, params];
}
