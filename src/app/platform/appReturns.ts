import { AppState } from 'react-native';

/** Tells whenever somebody comes back to the app. Returns how to stop, as an effect needs it. */
export function onAppReturn(listener: () => void) {
  const changes = AppState.addEventListener('change', (state) => {
    if (state === 'active') listener();
  });
  return () => changes.remove();
}

/** Tells once somebody has the app before them: now, or when they come to it. Returns how to stop. */
export function onceInFront(listener: () => void) {
  if (AppState.currentState === 'active') {
    listener();
    return () => {};
  }
  const stop = onAppReturn(() => {
    stop();
    listener();
  });
  return stop;
}
