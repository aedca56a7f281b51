import { act } from '@testing-library/react-native';

import { networkState } from '@/platform/networkState';

/** Takes the place of the phone's connection. What this returns tells the app that it is there, or lost. */
export function standInForConnection() {
  const listeners = new Set<(isOnline: boolean) => void>();
  jest.spyOn(networkState, 'subscribe').mockImplementation((listener) => {
    listeners.add(listener);
    listener(true);
    return () => void listeners.delete(listener);
  });
  return (isOnline: boolean) => act(async () => listeners.forEach((listener) => listener(isOnline)));
}
