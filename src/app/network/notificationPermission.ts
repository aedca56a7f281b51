import { askPermission } from '@/platform/permissions';

/** Asks in the background, where a phone wants to be asked at all. */
export function requestNotificationPermission() {
  askPermission('notifications', {
    title: 'Notification',
    message: 'App needs access to your notification so you can get Updates',
    buttonNeutral: 'Ask Me Later',
    buttonNegative: 'Cancel',
    buttonPositive: 'OK',
  }).catch(() => {});
}
