import { networkState } from './networkState';

/** Tells each time that a lost connection is back. Returns how to stop, as an effect needs it. */
export function onReconnect(listener: () => void) {
  let wasLost = false;
  return networkState.subscribe((isOnline) => {
    if (isOnline && wasLost) listener();
    wasLost = !isOnline;
  });
}
