import { registerRootComponent } from 'expo';

import { crashReports } from '@/platform/crashReports';
import { provideFonts } from '@/platform/fonts';
import { takeSignInAnswer } from '@/platform/signInReturn';
import { holdSplash } from '@/platform/splash';

import { provideDevTools } from './devTools';
import { MyApp } from './MyApp';

// The sign-in popup of a browser comes back to this page only to hand over its answer.
if (!takeSignInAnswer()) {
  holdSplash();
  crashReports.start();
  provideFonts();
  provideDevTools();
  registerRootComponent(MyApp);
}
