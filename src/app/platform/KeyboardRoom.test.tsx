/*
 * Checks what an opening keyboard does to the space at the bottom, once for the app and once for a
 * modal. No real keyboard or layout exists here, so the tests send the system's events and the
 * layout by hand.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, KeyboardAvoidingView, Text, View } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';

import { WithModals } from '@/testing/WithModals';

import { KeyboardRoom } from './KeyboardRoom';
import { Modal } from './kit/Modal';

jest.mock('./device', () => ({ isAndroid: true }));

const metrics = { frame: { x: 0, y: 0, width: 375, height: 812 }, insets: { top: 24, right: 0, bottom: 48, left: 0 } };
const Foot = () => <Text>{useSafeAreaInsets().bottom}</Text>;

it("leaves no room for Android's own bar between the app's foot and the keyboard", () => {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <KeyboardRoom>
        <Foot />
      </KeyboardRoom>
    </SafeAreaProvider>,
  );
  const room = screen.getByText(/\d/);
  expect(room).toHaveTextContent('48');
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 } }));
  expect(room).toHaveTextContent('0');
  act(() => DeviceEventEmitter.emit('keyboardDidHide'));
  expect(room).toHaveTextContent('48');
});

it('lifts a modal above the keyboard as well', async () => {
  render(<Modal isOpen onClose={() => {}} />, { wrapper: WithModals });
  const room = () => screen.UNSAFE_getByType(KeyboardAvoidingView).findByType(View);
  // The padding is worked out from the layout and the keyboard's top edge: a view that ends at 812
  // and a keyboard that begins at 500 overlap by 312. Without the layout there would be nothing to
  // compare.
  await act(async () => room().props.onLayout({ persist() {}, nativeEvent: { layout: { y: 0, height: 812 } } }));
  await act(async () => DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { screenY: 500 } }));
  expect(room().props.style).toContainEqual({ paddingBottom: 312 });
});
