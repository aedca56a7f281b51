import { registerRootComponent } from 'expo';

import { KEY_STORAGE, STORAGE_KEY_SSOID_CON } from '@/core/storage/keys';
import { onChangedElsewhere } from '@/core/storage/storage';
import { crashReports } from '@/platform/crashReports';
import { provideFonts } from '@/platform/fonts';
import { takeSignInAnswer } from '@/platform/signInReturn';
import { holdSplash } from '@/platform/splash';
import { updates } from '@/platform/updates';

import { provideDevTools } from './devTools';
import { MyApp } from './MyApp';

// The sign-in popup of a browser comes back to this page only to hand over its answer.
if (!takeSignInAnswer()) {
  holdSplash();
  crashReports.start();
  provideFonts();
  provideDevTools();
  registerRootComponent(MyApp);
  // Whoever signs in there next would share the storage, and so the session, with this tab's person.
  onChangedElsewhere(KEY_STORAGE.RESPONSE_SSO, (isThere) => !isThere && void updates.restart());
  // What a parent sees here, and sends from here, would be another child's.
  onChangedElsewhere(STORAGE_KEY_SSOID_CON, () => void updates.restart());
}
