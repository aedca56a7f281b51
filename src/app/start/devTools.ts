import { navigationRef, pushScreen } from '@/core/navigation/navigation';
import type { ScreenKey } from '@/core/navigation/screens';
import { settings } from '@/platform/settings';

/** Lets developers and tests open any screen by its key. */
export function provideDevTools() {
  if (!(__DEV__ || settings.gallery)) return;
  const tavlo = {
    open: (key: ScreenKey, params?: object) => pushScreen(key, params),
    keys: () => navigationRef.getRootState()?.routeNames,
  };
  Object.assign(globalThis, { tavlo });
}
