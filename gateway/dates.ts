const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/** The university's clock: Vietnam has one time zone and no summer time. */
const ZONE = 7 * HOUR;

/** Data stays fresh: every date is told from today, at a time of the university's clock. */
export function inDays(days: number, hour = 0, minute = 0): string {
  const midnight = Math.floor((Date.now() + ZONE) / DAY) * DAY - ZONE;
  return new Date(midnight + days * DAY + hour * HOUR + minute * 60_000).toISOString();
}

export const today = (hour = 0, minute = 0) => inDays(0, hour, minute);
