import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

// Only works before the first screen is drawn, so it stands at the top of the module.
void preventAutoHideAsync();
setOptions({ fade: true, duration: 400 });

export const hideSplash = hide;
