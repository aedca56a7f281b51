/*
 * Builds the web app and the empty app, then runs the measurements in one shared browser and
 * prints what they return as aligned columns. The builds come first because inApp serves the app
 * from dist/web.
 */
import { execSync } from 'node:child_process';

import { launchBrowser } from '../e2e/support/browser';
import { calendar } from './calendar';
import { longForm } from './longForm';
import { longTable } from './longTable';
import { newsList } from './newsList';
import { results } from './results';
import { screens } from './screens';
import { startUp } from './startUp';
import { teaching } from './teaching';

const parts = [startUp, screens, calendar, newsList, longForm, longTable, results, teaching];

async function main() {
  execSync('node scripts/builds.mjs web', { stdio: 'ignore' });
  execSync('npx expo export --platform web --output-dir ../../dist/empty', {
    cwd: 'bench/emptyApp',
    stdio: 'ignore',
    // As the app itself is built.
    env: { ...process.env, EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' },
  });
  const browser = await launchBrowser();
  // One after the other, so that no part takes processor time from another while it is being
  // timed. Rows appear as soon as their part is done.
  for (const part of parts) {
    for (const { what, value, aim = '' } of await part(browser)) {
      console.log(`${what.padEnd(64)} ${value.padStart(12)}   ${aim}`);
    }
  }
  await browser.close();
}

void main();
