import { useEffect } from 'react';

import { defaultColors, loadCalendarColors } from '@/common/components/calendar/loadCalendarColors';
import { useLoad } from '@/common/components/load/useLoad';
import { useRenewal } from '@/common/components/load/useRenewal';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { AppGlobals } from '@/core/globals';
import { replaceScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { isChildMissing } from '@/core/storage/childChoice';
import { getState } from '@/core/store/RXStore';
import { khoiTaoOneSignal } from '@/network/calls/user';
import { getVaiTroByToken } from '@/network/session';
import { push } from '@/platform/push';

const REGISTER_AFTER = 1000;

/** Does what waits until somebody is in. True while the account is being brought up to date. */
export function useSessionStart() {
  const account = useLoad(refreshAccount, []);
  // Who has moved to another unit acts for that one from then on.
  useRenewal(account);

  useEffect(() => {
    AppGlobals.isOpened = true;
    trackEvent(MixPanelEvent.BUTTON_TRANG_CHU);
    if (isChildMissing()) {
      replaceScreen(APP_SCREEN.SWITCHROLE, { isPhuHuynh: true });
      return;
    }
    setTimeout(() => void registerDevice(), REGISTER_AFTER);
    const { account, colorCalendar } = getState('app');
    if (!colorCalendar?.length) void loadCalendarColors(defaultColors(account?.isGiaoVien));
  }, []);

  return account.isLoading;
}

/** Without an answer, the account stays as it was. */
async function refreshAccount() {
  if (isChildMissing()) return null;
  const { account } = getState('app');
  return (await getVaiTroByToken(account)) ?? account;
}

/** Lets notifications for the person reach this phone. A parent's is registered, and forgotten, for each child alone. */
async function registerDevice() {
  const playerId = await push.deviceId();
  if (playerId) await khoiTaoOneSignal({ playerId });
}
