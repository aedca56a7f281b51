import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium, type LaunchOptions } from 'playwright-core';

/** The frame that the app is drawn for. */
export const phone = { width: 375, height: 812 };

/** Chromium or Chrome by name, Chrome and Edge where their installers put them, and what Playwright has installed. */
const places = (): LaunchOptions[] => [
  ...['chromium', 'chromium-browser', 'google-chrome'].flatMap(onPath).map((executablePath) => ({ executablePath })),
  { channel: 'chrome' },
  { channel: 'msedge' },
  {},
];

const folders = process.env.PATH?.split(delimiter) ?? [];
const onPath = (name: string) => folders.map((folder: string) => join(folder, name)).filter(existsSync);

/** The first browser that starts. */
export async function launchBrowser(): Promise<Browser> {
  const refusals: unknown[] = [];
  for (const place of places()) {
    try {
      return await chromium.launch(place);
    } catch (error) {
      refusals.push(error);
    }
  }
  throw new Error(`No Chromium, Chrome or Edge starts here.\n${refusals.join('\n')}`);
}
