import { registerRootComponent } from 'expo';

import { KEY_STORAGE } from '@/core/storage/keys';
import { onRemovedElsewhere } from '@/core/storage/storage';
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
  onRemovedElsewhere(KEY_STORAGE.RESPONSE_SSO, () => void updates.restart());
}
