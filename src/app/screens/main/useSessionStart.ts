import { useCallback, useEffect, useRef } from 'react';

import { defaultColors, loadCalendarColors } from '@/common/components/calendar/loadCalendarColors';
import { useLoad } from '@/common/components/load/useLoad';
import { useRenewal } from '@/common/components/load/useRenewal';
import { useRetryOnline } from '@/common/components/load/useRetryOnline';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { AppGlobals } from '@/core/globals';
import { replaceScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { isChildMissing } from '@/core/storage/childChoice';
import { STORAGE_KEY_LEFT_SESSION, STORAGE_KEY_NO_NOTIFICATIONS } from '@/core/storage/keys';
import { load } from '@/core/storage/storage';
import { getState } from '@/core/store/RXStore';
import { isMuted } from '@/core/utils/muting';
import { khoiTaoOneSignal } from '@/network/calls/user';
import { getVaiTroByToken } from '@/network/session';
import { onAppReturn } from '@/platform/appReturns';
import { push } from '@/platform/push';

const REGISTER_AFTER = 1000;

/** Does what waits until somebody is in. True while the account is being brought up to date. */
export function useSessionStart() {
  const account = useLoad(refreshAccount, []);
  // Who has moved to another unit acts for that one from then on.
  useRenewal(account);
  const register = useRegistration();

  useEffect(() => {
    AppGlobals.isOpened = true;
    trackEvent(MixPanelEvent.BUTTON_TRANG_CHU);
    if (isChildMissing()) {
      replaceScreen(APP_SCREEN.SWITCHROLE, { isPhuHuynh: true });
      return;
    }
    setTimeout(() => void register(), REGISTER_AFTER);
    const { account, colorCalendar } = getState('app');
    if (!colorCalendar?.length) void loadCalendarColors(defaultColors(account?.isGiaoVien));
  }, [register]);

  return account.isLoading;
}

/** Without an answer, the account stays as it was. */
async function refreshAccount() {
  if (isChildMissing()) return null;
  const { account } = getState('app');
  return (await getVaiTroByToken(account)) ?? account;
}

/** Registers the phone when it is called, and by itself again until that has worked. */
function useRegistration() {
  // No state: the person and the connection may be back at the same moment, before anything is drawn anew.
  const hasFailed = useRef(false);
  const register = useCallback(async () => {
    // Whoever signs out may still choose a child, or come back from the provider's page. The phone is forgotten by then.
    if (load(STORAGE_KEY_LEFT_SESSION)) return;
    hasFailed.current = false;
    hasFailed.current = !(await registerDevice());
  }, []);
  const retry = useCallback(() => {
    if (hasFailed.current && !isMuted() && !load(STORAGE_KEY_NO_NOTIFICATIONS)) void register();
  }, [register]);
  useRetryOnline(true, retry);
  useEffect(() => onAppReturn(retry), [retry]);
  return register;
}

/**
 * Lets notifications for the person reach this phone, and tells whether they will: the push service may have given it no
 * id yet. A parent's is registered, and forgotten, for each child alone.
 */
async function registerDevice() {
  const playerId = await push.deviceId();
  return !!playerId && !!(await khoiTaoOneSignal({ playerId }))?.status;
}
