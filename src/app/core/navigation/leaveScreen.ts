import { goBack, navigationRef, resetScreen } from './navigation';
import { APP_SCREEN } from './screens';

// Nobody goes back from these: they are the first screen, or lead on by themselves.
export const firstScreens: string[] = [
  APP_SCREEN.INTRO,
  APP_SCREEN.SIGNIN,
  APP_SCREEN.WELCOME,
  APP_SCREEN.SWITCHROLE,
  APP_SCREEN.TABMAIN,
];

/** What a screen's back arrow and the back key do. A screen that a notification opened is alone: it leads to the tabs. */
export function leaveScreen() {
  if (!navigationRef.isReady()) return;
  if (navigationRef.canGoBack()) goBack();
  else if (!firstScreens.includes(navigationRef.getCurrentRoute()?.name ?? '')) resetScreen(APP_SCREEN.TABMAIN);
}
