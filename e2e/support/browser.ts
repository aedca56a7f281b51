import { execFileSync } from 'node:child_process';
import { type Browser, chromium } from 'playwright-core';

/** The frame that the app is drawn for. */
export const phone = { width: 375, height: 812 };

export function launchBrowser(): Promise<Browser> {
  return chromium.launch({ executablePath: chromiumPath(), args: ['--no-sandbox'] });
}

function chromiumPath(): string {
  for (const name of ['chromium', 'chromium-browser', 'google-chrome']) {
    try {
      return execFileSync('which', [name], { encoding: 'utf8' }).trim();
    } catch {
      // Not this one.
    }
  }
  throw new Error('No Chromium on the PATH. On Debian: apt-get install chromium');
}
