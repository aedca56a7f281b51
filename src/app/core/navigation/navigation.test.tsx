/*
 * Runs `pushScreenOnce` against a real stack navigator with empty screens and reads the open
 * routes from `navigationRef`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { EKieuDuLieu } from '../constants/formFields';
import { navigationRef, pushScreenOnce } from './navigation';
import { APP_SCREEN } from './screens';

const { TABMAIN, VIEWTABLE } = APP_SCREEN;
const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
const Nothing = () => null;

it('opens a row once for two quick presses, and another row above it', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={TABMAIN} component={Nothing} />
        <Stack.Screen name={VIEWTABLE} component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const item = { ma: 'hocPhan', kieuDuLieu: EKieuDuLieu.TABLE };
  // Each press builds a new `dataInit`, so a repeat is recognised only by comparing contents.
  const press = (ten: string) => pushScreenOnce(VIEWTABLE, { item, dataInit: { ten } });
  // The second 'Toán' matches the front screen and is dropped; 'Lý' differs and is pushed, which
  // leaves two tables above the tabs.
  act(() => ['Toán', 'Toán', 'Lý'].forEach(press));
  const open = navigationRef.getRootState()?.routes.map(({ name }) => name);
  expect(open).toEqual([TABMAIN, VIEWTABLE, VIEWTABLE]);
});
