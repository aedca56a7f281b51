import type { NotificationData, Push } from './types';

/** A browser gets no notifications. Tests open one by dispatching this event on the window, its data as `detail`. */
const OPENED_EVENT = 'notification-opened';

export const push: Push = {
  start() {},
  deviceId: () => Promise.resolve(undefined),
  setDelivery() {},
  onOpened(listener) {
    const onEvent = (event: Event) => listener((event as CustomEvent<NotificationData | undefined>).detail);
    window.addEventListener(OPENED_EVENT, onEvent);
    return () => window.removeEventListener(OPENED_EVENT, onEvent);
  },
};
