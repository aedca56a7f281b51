/*
 * Measures how long a page takes from its navigation until a given text is on screen, for two
 * builds that are each served by a gateway of their own. Every start gets a fresh browser context,
 * so no cache carries over from the one before. The page notes the moment by itself, and the sizes
 * of its scripts are then read from its resource timings. The medians become rows for a report, in
 * which the empty build sets the aim of the other.
 */
import type { Browser } from 'playwright-core';

import { phone } from '../e2e/support/browser';
import { startGateway } from '../gateway/client';
import { median, type Row, slowDown } from './measure';

const ROUNDS = 9;
/** The intro shows for this long whatever the machine does. */
const INTRO = 1600;
/** Those for errors come early, too: later there may be no connection. */
const FIRST_SCREENS = /\/(Intro|SignIn|Overlays|FallBack|Failed|index|__common|__expo)/;

type Start = { time: number; scripts: { path: string; size: number }[] };

/** Compares the start of the app with that of an empty app of the same framework, in turn. */
export async function startUp(browser: Browser): Promise<Row[]> {
  const [app, empty] = await Promise.all([startGateway({ app: 'dist/web' }), startGateway({ app: 'dist/empty' })]);
  const appStarts: Start[] = [];
  const emptyStarts: Start[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    emptyStarts.push(await start(browser, empty.address, 'Xin chào'));
    appStarts.push(await start(browser, app.address, 'Đăng nhập với VUXA Tavlo'));
  }
  app.close();
  empty.close();

  // The intro is taken off each start before the median: a start of 2500 ms counts as 900. With a
  // median of 500 ms for the empty app, the aim below reads "at most 750 ms".
  const appTime = median(appStarts.map(({ time }) => time - INTRO));
  const emptyTime = median(emptyStarts.map(({ time }) => time));
  // The first round stands for the others here: sizes and paths are not averaged.
  const scripts = appStarts[0]?.scripts ?? [];
  const first = scripts.filter(({ path }) => path.includes('/index-'))[0];
  const all = scripts.reduce((sum, { size }) => sum + size, 0);
  const others = scripts.filter(({ path }) => !FIRST_SCREENS.test(path));
  return [
    { what: 'empty app: until its text shows', value: `${emptyTime} ms` },
    {
      what: `app: until one can sign in, less the intro's ${INTRO} ms`,
      value: `${appTime} ms`,
      aim: `at most ${Math.round(1.5 * emptyTime)} ms`,
    },
    { what: 'app: first script', value: megabytes(first?.size ?? 0), aim: 'under 1.2 MB' },
    { what: 'app: all scripts until then', value: megabytes(all) },
    { what: 'app: scripts of other screens until then', value: String(others.length), aim: '0' },
  ];
}

const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;

async function start(browser: Browser, address: string, text: string): Promise<Start> {
  const context = await browser.newContext({ viewport: phone });
  const page = await context.newPage();
  await slowDown(page);
  // The page takes the time itself: watching it from outside would slow it down.
  await page.addInitScript(noteWhenShown(text));
  // The script above has to be added before this, since it runs only in documents that are created
  // later. With 'commit' the call returns once the answer begins to arrive, not when everything
  // has loaded.
  await page.goto(address, { waitUntil: 'commit' });
  // Polling twice a second is rare enough to disturb little, and doesn't blur the result: the
  // value was noted in the page, not at the poll.
  const shownAt = await page.waitForFunction('window.shownAt', undefined, { polling: 500 });
  const time = Math.round((await shownAt.jsonValue()) as number);
  const scripts = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ initiatorType }) => initiatorType === 'script')
      .map(({ name, decodedBodySize }) => ({ path: new URL(name).pathname, size: decodedBodySize })),
  );
  await context.close();
  return { time, scripts };
}

/**
 * The document is observed because there may be no body yet when this runs. Disconnecting first
 * makes sure that the time is noted once. It counts from the start of the navigation, and
 * JSON.stringify turns the text into a literal with its quotes escaped.
 */
const noteWhenShown = (text: string) => `
  new MutationObserver((_, observer) => {
    if (!document.body?.textContent.includes(${JSON.stringify(text)})) return;
    observer.disconnect();
    requestAnimationFrame(() => { window.shownAt = performance.now(); });
  }).observe(document, { childList: true, subtree: true });`;
