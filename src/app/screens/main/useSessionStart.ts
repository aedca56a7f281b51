import { useEffect, useState } from 'react';

import { defaultColors, loadCalendarColors } from '@/common/components/calendar/loadCalendarColors';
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
  const [loading, setLoading] = useState(true);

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
    void getVaiTroByToken(account).finally(() => setLoading(false));
  }, []);

  return loading;
}

/** Lets notifications for the person reach this phone. A parent's is registered, and forgotten, for each child alone. */
async function registerDevice() {
  const playerId = await push.deviceId();
  if (playerId) await khoiTaoOneSignal({ playerId });
}
