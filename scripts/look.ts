/**
 * Shows a screen of the running app as a picture:
 *   npx tsx scripts/look.ts --as sv001 --path "Cá nhân > Thông tin cá nhân" --out /tmp/account.png
 *   npx tsx scripts/look.ts --open THONGBAO --params '{}' --width 320
 * A path is a list of texts to press; "Tìm kiếm = lịch" types into a field.
 */
import { spawn } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import type { Page } from 'playwright-core';
import { launchBrowser } from '../e2e/support/browser';
import { userOf } from '../e2e/support/user';

const { values: options } = parseArgs({
  options: {
    as: { type: 'string' },
    open: { type: 'string' },
    params: { type: 'string', default: '{}' },
    path: { type: 'string', default: '' },
    out: { type: 'string', default: '/tmp/look.png' },
    width: { type: 'string', default: '375' },
    height: { type: 'string', default: '812' },
    /** Milliseconds for the last screen to come to rest. */
    wait: { type: 'string', default: '1500' },
    app: { type: 'string', default: 'http://localhost:8081' },
  },
});

/** Signing in takes a while, so each person's browser state is kept for the next look. */
const SESSION_LIFE = 45 * 60_000;

async function look() {
  await ensureApp();
  const browser = await launchBrowser();
  const session = join(tmpdir(), `tavlo-look-${new URL(options.app).port}-${options.as}.json`);
  const known = options.as && existsSync(session) && Date.now() - statSync(session).mtimeMs < SESSION_LIFE;
  const context = await browser.newContext({
    viewport: { width: Number(options.width), height: Number(options.height) },
    locale: 'vi-VN',
    timezoneId: 'Asia/Ho_Chi_Minh',
    storageState: known ? session : undefined,
  });
  const page = await context.newPage();
  page.on('console', (message) => message.type() === 'error' && console.log(`console: ${message.text()}`));
  page.on('pageerror', (error) => console.log(`error: ${error.message}`));

  try {
    await page.goto(options.app);
    const { enter, open, see } = userOf(page);
    await see(/^(Đăng nhập với VUXA Tavlo|Trang chủ)$/);
    if (options.as) await enter(options.as);
    if (options.open) {
      await open(options.open, JSON.parse(options.params) as object);
      await page.waitForTimeout(500);
    }
    await follow(page, options.path);
    // The first look at a screen waits for the app server to put its code together.
    await page.getByTestId('loading').filter({ visible: true }).first().waitFor({ state: 'hidden' });
    await page.waitForTimeout(Number(options.wait));
    if (options.as) await context.storageState({ path: session });
  } finally {
    await page.screenshot({ path: options.out });
    await browser.close();
    console.log(options.out);
  }
}

async function follow(page: Page, path: string) {
  const { press, fill } = userOf(page);
  for (const step of path
    .split('>')
    .map((text) => text.trim())
    .filter(Boolean)) {
    const [label = '', value] = step.split(/\s*=\s*/);
    await (value === undefined ? press(label) : fill(label, value));
    await page.waitForTimeout(700);
  }
}

/** Uses the app that runs already; else starts one for this look only, which takes much longer. */
async function ensureApp() {
  if (await fetch(options.app).catch(() => undefined)) return;
  console.log('No app is running: starting one for this look. "npm start" in another window makes looks quick.');
  const child = spawn(process.execPath, ['scripts/start.mjs', '--port', new URL(options.app).port], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  process.on('exit', () => child.kill());
  await new Promise<void>((resolve) => child.stdout.on('data', (text) => String(text).includes('Ctrl+C') && resolve()));
}

look().then(
  () => process.exit(),
  (error: unknown) => {
    console.error(error);
    process.exit(1);
  },
);
