import type { Page } from 'playwright-core';

/** What a part of the measurements found. */
export type Row = { what: string; value: string; aim?: string };

/** Phones are slower than this machine: the browser gets a quarter of its speed. */
export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

export const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;
