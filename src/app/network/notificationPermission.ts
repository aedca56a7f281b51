import { STORAGE_KEY_NO_NOTIFICATIONS } from '@/core/storage/keys';
import { load, save } from '@/core/storage/storage';
import { askPermission } from '@/platform/permissions';

/** Asks in the background, at each start, until somebody lets notifications show or cancels. */
export function requestNotificationPermission() {
  if (load(STORAGE_KEY_NO_NOTIFICATIONS)) return;
  const why = {
    title: 'Notification',
    message: 'App needs access to your notification so you can get Updates',
    buttonNeutral: 'Ask Me Later',
    buttonNegative: 'Cancel',
    buttonPositive: 'OK',
  };
  askPermission('notifications', why)
    .then((answer) => answer === 'cancelled' && save(STORAGE_KEY_NO_NOTIFICATIONS, true))
    .catch(() => {});
}
