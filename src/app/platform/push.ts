/*
 * Implements Push for phones on top of OneSignal. Each method hands its work to withClient, which
 * gets the client from startClient, and only deviceId waits for a result.
 */
import { isIos } from './device';
import { lateService } from './lateService';
import { settings } from './settings';
import type { NotificationData, Push } from './types';

/**
 * Without an app id there is no client to start, and OneSignal is never imported.
 */
const withClient = lateService(() => (settings.pushAppId ? startClient(settings.pushAppId) : undefined));

async function startClient(appId: string) {
  const { OneSignal } = await import('react-native-onesignal');
  OneSignal.initialize(appId);
  return OneSignal;
}

export const push: Push = {
  start() {
    // Only iOS is asked here. The false keeps OneSignal from leading a person who refused before
    // to the system's settings.
    void withClient((client) => isIos && client.Notifications.requestPermission(false));
  },

  // A missing id comes as null from OneSignal and leaves as undefined.
  deviceId: async () => (await withClient((client) => client.User.pushSubscription.getIdAsync())) ?? undefined,

  setDelivery(isOn) {
    void withClient(({ User: { pushSubscription } }) => (isOn ? pushSubscription.optIn() : pushSubscription.optOut()));
  },

  onOpened(listener) {
    // Kept in one constant, because removing a listener works only with the very function that was
    // added.
    const onClick = ({ notification }: { notification: { additionalData?: object } }) =>
      listener(notification.additionalData as NotificationData | undefined);
    void withClient((client) => client.Notifications.addEventListener('click', onClick));
    return () => void withClient((client) => client.Notifications.removeEventListener('click', onClick));
  },
};
