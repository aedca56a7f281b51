import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** Keeps the splash screen until it is hidden. The phone itself would take it away as soon as something is drawn. */
export function holdSplash() {
  void preventAutoHideAsync();
  setOptions({ fade: true, duration: 400 });
}

export const hideSplash = hide;
