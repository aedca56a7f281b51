/*
 * Runs two framed screens in a real stack navigator, with leaving the screen and the back key
 * replaced by fakes. The steps build on each other: the call counts add up, and the second screen
 * is pushed over the first, which stays in the stack.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { leaveScreen } from '@/core/navigation/leaveScreen';
import { navigationRef } from '@/core/navigation/navigation';

import { ScreenFrame } from './ScreenFrame';

jest.mock('@/core/navigation/leaveScreen', () => ({ leaveScreen: jest.fn() }));

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with "mock".
 */
const mockListeners = new Set<() => boolean>();
jest.mock('@/platform/backKey', () => ({
  BackHandler: {
    addEventListener: (_: string, listener: () => boolean) => {
      mockListeners.add(listener);
      return { remove: () => mockListeners.delete(listener) };
    },
  },
}));
/**
 * Calls every listener whatever the others return, so one left behind by a covered screen would
 * show up in the counts.
 */
const pressBackKey = () => mockListeners.forEach((listener) => listener());

const Stack = createNativeStackNavigator();

it('asks a screen before it is left, by its arrow and by the back key alike, while it is in front', () => {
  const onBack = jest.fn();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="form">{() => <ScreenFrame title="Đơn" onBack={onBack} />}</Stack.Screen>
        <Stack.Screen name="detail">{() => <ScreenFrame title="Chi tiết" />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByLabelText('Quay lại'));
  pressBackKey();
  // One call from the arrow and one from the back key.
  expect(onBack).toHaveBeenCalledTimes(2);

  act(() => navigationRef.dispatch({ type: 'PUSH', payload: { name: 'detail' } }));
  pressBackKey();
  // Still two: the key no longer reaches the form underneath.
  expect(onBack).toHaveBeenCalledTimes(2);
  fireEvent.press(screen.getByLabelText('Quay lại'));
  // The count also covers the key press before it, so only the arrow called `leaveScreen`.
  expect(leaveScreen).toHaveBeenCalledTimes(1);
});
