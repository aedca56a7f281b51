import type { Page } from 'playwright-core';

/** A script that gives the engine which runs it the clock of the tests. */
export const testClock = `
  globalThis.clockAhead = ${process.env.CLOCK_AHEAD ?? 0};
  Date = class extends Date {
    constructor(...parts) {
      super(...(parts.length ? parts : [Date.now()]));
    }
    static now() {
      return super.now() + clockAhead;
    }
  };
`;

/** No time passes in the app from now on: what somebody sees again after a while would be loaded anew. */
export const stopClock = (page: Page) =>
  page.evaluate(() => {
    const now = Date.now();
    Date.now = () => now;
  });

/** Leaves the app for another one, and comes back so many hours later. */
export const comeBackAfter = (page: Page, hours: number) =>
  page.evaluate((later) => {
    (window as unknown as { clockAhead: number }).clockAhead += later;
    document.dispatchEvent(new Event('visibilitychange'));
  }, hours * 3_600_000);
