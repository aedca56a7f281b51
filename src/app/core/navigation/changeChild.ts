import { STORAGE_KEY_SSOID_CON } from '../storage/keys';
import { remove } from '../storage/storage';
import { navigationRef, resetScreen } from './navigation';
import { APP_SCREEN } from './screens';

/** Lets a parent choose a child anew. `onChosen` follows once the tabs are open. */
export function changeChild(onChosen?: () => void) {
  resetScreen(APP_SCREEN.SWITCHROLE, { isPhuHuynh: true, onChosen });
  // Somebody who stays with an unsaved form stays with its child, too.
  if (navigationRef.getCurrentRoute()?.name === APP_SCREEN.SWITCHROLE) remove(STORAGE_KEY_SSOID_CON);
}
