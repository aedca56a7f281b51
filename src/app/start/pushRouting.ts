import { AppState } from 'react-native';

import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { LONG_DELAY, SHORT_DELAY, TYPE_NOTIFICATION } from '@/core/constants/core';
import { AppGlobals } from '@/core/globals';
import { resetScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenKey } from '@/core/navigation/screens';
import { KEY_STORAGE } from '@/core/storage/keys';
import { load } from '@/core/storage/storage';
import type { Account } from '@/core/store/types';
import { isMuted } from '@/core/utils/muting';
import { requestNotificationPermission } from '@/network/notificationPermission';
import { push } from '@/platform/push';
import type { NotificationData } from '@/platform/types';

type Target = [screen: ScreenKey, params: object];

// Nothing lies below a screen that a notification opens; this tells it to lead back to the tabs.
const fromOutside = { isFromOutside: true };

const creditClass = ({ idLopTinChi }: NotificationData): Target => [
  APP_SCREEN.CHITIETLOPTINCHI,
  { idLopTinChi, ...fromOutside },
];

const targets: Record<string, (data: NotificationData) => Target> = {
  [TYPE_NOTIFICATION.LOP_HANH_CHINH]: () => [
    load<Account>(KEY_STORAGE.ACCOUNT)?.isGiaoVien ? APP_SCREEN.LOPHANHCHINHGV : APP_SCREEN.LOPHANHCHINHSV,
    fromOutside,
  ],
  [TYPE_NOTIFICATION.LOP_TIN_CHI]: creditClass,
  [TYPE_NOTIFICATION.DIEM_DANH]: creditClass,
  [TYPE_NOTIFICATION.DAILY_NOTIF_ALL]: (data) =>
    data.idLopTinChi ? creditClass(data) : [APP_SCREEN.THONGBAO, fromOutside],
  [TYPE_NOTIFICATION.LICH_TUAN]: () => [APP_SCREEN.LICHTUANHOCVIEN, fromOutside],
};
/** Its text is all there is to see, as with a request of one's own. */
const anyOther = ({ _id }: NotificationData): Target => [APP_SCREEN.CHITIETTHONGBAO, { idNoti: _id }];

/** Opens the screen that a tapped notification is about. */
export function openNotification(data?: NotificationData) {
  if (!data) return;
  const kind = String(data.notifType);
  const target = (Object.hasOwn(targets, kind) && targets[kind]) || anyOther;
  const isClass = kind === TYPE_NOTIFICATION.LOP_HANH_CHINH;
  if (isClass) trackEvent(MixPanelEvent.XEM_LOP_HANH_CHINH);

  // A tap that starts the app has to wait for the screens, which are there once the session is restored.
  const delay = !AppGlobals.isOpened ? LONG_DELAY : isClass ? 0 : SHORT_DELAY;
  setTimeout(() => resetScreen(...target(data)), delay);
}

/** Registers the phone for notifications, ends a muting in time and hears of opened ones. Returns how to stop. */
export function startPush() {
  push.start();
  requestNotificationPermission();
  isMuted();
  const returns = AppState.addEventListener('change', isMuted);
  const stopListening = push.onOpened(openNotification);
  return () => {
    returns.remove();
    stopListening();
  };
}
