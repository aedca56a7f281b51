import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { launchBrowser } from './browser';

/** Builds what the chosen tests open, if it is older than the app's sources, and sees to it that there is a browser. */
export default async function getReady({ testPathPattern }: { testPathPattern: string }) {
  const chosen = readdirSync('e2e').filter(
    (name) => name.endsWith('.test.ts') && new RegExp(testPathPattern, 'i').test(resolve('e2e', name)),
  );
  const isForPhones = (name: string) => name.startsWith('phone');
  if (chosen.some(isForPhones)) build('phone');
  if (chosen.every(isForPhones)) return;
  build('web');
  const browser = await launchBrowser().catch((error: unknown) => {
    if (!installChromium()) throw error;
    return launchBrowser();
  });
  await browser.close();
}

function build(name: string) {
  const { status } = spawnSync(process.execPath, ['scripts/builds.mjs', name], { stdio: ['ignore', 2, 2] });
  if (status !== 0) throw new Error(`The ${name} build failed.`);
}

/** Debian's package, where we may install it. */
function installChromium() {
  const command = 'apt-get update && apt-get install -y chromium';
  return process.getuid?.() === 0 && spawnSync(command, { shell: true, stdio: 'ignore' }).status === 0;
}
