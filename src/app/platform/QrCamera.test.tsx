/*
 * Plays a phone that first refuses the camera and then allows it, and follows what the component
 * shows. The mocked hook copies the shared answer into its state only when it asks or checks, so
 * changing the answer alone alters nothing on the screen.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState as mockUseState } from 'react';
import { AppState } from 'react-native';

import { QrCamera } from './QrCamera';

const mockPhone = { answer: { status: 'denied', granted: false, canAskAgain: true }, timesAsked: 0 };

jest.mock('expo-camera', () => ({
  CameraView: () => null,
  useCameraPermissions() {
    const [permission, setPermission] = mockUseState(mockPhone.answer);
    // A new object even for the same answer makes the component's effect run again, so one request
    // shows that it doesn't ask in a loop.
    const check = async () => setPermission({ ...mockPhone.answer });
    const ask = () => {
      mockPhone.timesAsked += 1;
      return check();
    };
    return [permission, ask, check];
  },
}));

it('asks once more after an earlier refusal, and hears of a change in the settings', async () => {
  const onStateChange = jest.spyOn(AppState, 'addEventListener');
  render(<QrCamera onRead={() => {}} deniedText="Cho phép máy ảnh" />);
  await act(async () => {});
  expect(screen.getByText('Cho phép máy ảnh')).toBeOnTheScreen();
  expect(mockPhone.timesAsked).toBe(1);

  mockPhone.answer = { status: 'granted', granted: true, canAskAgain: true };
  await act(async () => onStateChange.mock.lastCall?.[1]('active'));
  expect(screen.queryByText('Cho phép máy ảnh')).toBeNull();
});
