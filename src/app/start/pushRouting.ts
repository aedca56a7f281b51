import { AppState } from 'react-native';

import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { LONG_DELAY, SHORT_DELAY, TYPE_NOTIFICATION } from '@/core/constants/core';
import { AppGlobals } from '@/core/globals';
import { resetScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { KEY_STORAGE } from '@/core/storage/keys';
import { load } from '@/core/storage/storage';
import type { Account } from '@/core/store/types';
import { isMuted } from '@/core/utils/muting';
import { requestNotificationPermission } from '@/network/notificationPermission';
import { push } from '@/platform/push';
import type { NotificationData } from '@/platform/types';

/** The screen that the notification is about. Nothing lies below it, so its way back leads to the tabs. */
function openTarget({ notifType, idLopTinChi, _id }: NotificationData) {
  switch (notifType) {
    case TYPE_NOTIFICATION.LOP_HANH_CHINH:
      // The session may not have been restored yet.
      return resetScreen(
        load<Account>(KEY_STORAGE.ACCOUNT)?.isGiaoVien ? APP_SCREEN.LOPHANHCHINHGV : APP_SCREEN.LOPHANHCHINHSV,
      );
    case TYPE_NOTIFICATION.LOP_TIN_CHI:
    case TYPE_NOTIFICATION.DIEM_DANH:
      return resetScreen(APP_SCREEN.CHITIETLOPTINCHI, { idLopTinChi });
    case TYPE_NOTIFICATION.DAILY_NOTIF_ALL:
      return idLopTinChi ? resetScreen(APP_SCREEN.CHITIETLOPTINCHI, { idLopTinChi }) : resetScreen(APP_SCREEN.THONGBAO);
    case TYPE_NOTIFICATION.LICH_TUAN:
      return resetScreen(APP_SCREEN.LICHTUANHOCVIEN);
    case undefined:
    default:
      // Its text is all there is to see, as with a request of one's own.
      return resetScreen(APP_SCREEN.CHITIETTHONGBAO, { idNoti: _id });
  }
}

/** Opens the screen that a tapped notification is about. */
export function openNotification(data?: NotificationData) {
  if (!data) return;
  const isClass = data.notifType === TYPE_NOTIFICATION.LOP_HANH_CHINH;
  if (isClass) trackEvent(MixPanelEvent.XEM_LOP_HANH_CHINH);

  // A tap that starts the app has to wait for the screens, which are there once the session is restored.
  const delay = !AppGlobals.isOpened ? LONG_DELAY : isClass ? 0 : SHORT_DELAY;
  setTimeout(() => openTarget(data), delay);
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
