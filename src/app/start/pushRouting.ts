import { AppState } from 'react-native';

import { isAskingToLeave } from '@/common/components/save/LeaveGuard';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { LONG_DELAY, SHORT_DELAY, TYPE_NOTIFICATION } from '@/core/constants/core';
import { AppGlobals } from '@/core/globals';
import { resetScreen } from '@/core/navigation/navigation';
import { targetOf } from '@/core/navigation/notificationTarget';
import { APP_SCREEN } from '@/core/navigation/screens';
import { isChildMissing } from '@/core/storage/childChoice';
import { KEY_STORAGE } from '@/core/storage/keys';
import { load } from '@/core/storage/storage';
import { isMuted } from '@/core/utils/muting';
import { requestNotificationPermission } from '@/network/notificationPermission';
import { openWhenFree } from '@/platform/holdNotifications';
import { push } from '@/platform/push';
import type { NotificationData } from '@/platform/types';

import { offerOtherChild } from './otherChild';

/** Nothing lies below the screen that opens, so its way back leads to the tabs. */
function openTarget(data: NotificationData) {
  // Somebody who is still choosing a portal or a child would get past the choice.
  if (!load(KEY_STORAGE.ACCOUNT) || isChildMissing()) return;
  const open = targetOf(data);
  if (open) open(resetScreen);
  else if (data._id) resetScreen(APP_SCREEN.CHITIETTHONGBAO, { idNoti: data._id });
  else resetScreen(APP_SCREEN.THONGBAO);
  offerOtherChild(data, () => openNotification(data));
}

let opening: ReturnType<typeof setTimeout> | undefined;

/** Opens the screen that a tapped notification is about, unless a newer one is tapped before that. */
export function openNotification(data?: NotificationData) {
  if (!data) return;
  const isClass = data.notifType === TYPE_NOTIFICATION.LOP_HANH_CHINH;
  if (isClass) trackEvent(MixPanelEvent.XEM_LOP_HANH_CHINH);

  // A tap that starts the app has to wait for the screens, which are there once the session is restored.
  const delay = !AppGlobals.isOpened ? LONG_DELAY : isClass ? 0 : SHORT_DELAY;
  const open = () => openTarget(data);
  clearTimeout(opening);
  opening = setTimeout(() => (isAskingToLeave() ? open() : openWhenFree(open)), delay);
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
