import { AppState } from 'react-native';

/** Tells whenever somebody comes back to the app. Returns how to stop, as an effect needs it. */
export function onAppReturn(listener: () => void) {
  const changes = AppState.addEventListener('change', (state) => {
    if (state === 'active') listener();
  });
  return () => changes.remove();
}
