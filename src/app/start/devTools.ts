import { pushScreen } from '@/core/navigation/navigation';
import type { ScreenKey } from '@/core/navigation/screens';
import { isWeb } from '@/platform/device';
import { settings } from '@/platform/settings';

/** Lets developers and browser tests open any screen by its key. */
export function provideDevTools() {
  if (!isWeb || !(__DEV__ || settings.gallery)) return;
  Object.assign(window, { tavlo: { open: (key: ScreenKey, params?: object) => pushScreen(key, params) } });
}
