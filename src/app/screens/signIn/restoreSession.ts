import { loadCalendarColors } from '@/common/components/calendar/loadCalendarColors';
import { APP_SCREEN, type ScreenKey } from '@/core/navigation/screens';
import { KEY_STORAGE, STORAGE_KEY_LEFT_SESSION } from '@/core/storage/keys';
import { load } from '@/core/storage/storage';
import { appActions } from '@/core/store/appSlice';
import { dispatch, getState } from '@/core/store/RXStore';
import type { Account } from '@/core/store/types';
import { logout } from '@/network/http/tokens';

/**
 * Puts the stored person into the store, and only then asks the gateway for anything: a call without the token
 * would be refused and would refresh it for nothing.
 */
export function restoreSession() {
  // The app was closed while it signed somebody out.
  if (load(STORAGE_KEY_LEFT_SESSION)) logout();
  const account = load<Account>(KEY_STORAGE.ACCOUNT);
  if (!account) return;
  if (Object.keys(account).length === 0) {
    dispatch(appActions.setAppAccount(null));
    return;
  }
  dispatch(appActions.setAppAccount(account));
  dispatch(appActions.setToken(account.token ?? ''));
  void loadCalendarColors();
}

/** Asked when the intro ends: the gateway may have ended the session in the meantime. */
export const nextScreen = (): ScreenKey =>
  getState('app').token === undefined ? APP_SCREEN.SIGNIN : APP_SCREEN.WELCOME;
