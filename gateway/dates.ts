const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
/** The university's clock: Vietnam has one time zone and no summer time. */
const ZONE = 7 * HOUR;

export const DAYS_A_WEEK = 7;

/** Browser tests bring a clock of their own. */
const AHEAD_AT_START = Number(process.env.CLOCK_AHEAD ?? 0);
let ahead = AHEAD_AT_START;

/** Offices have no accounts, so time does their work. Tests let it pass at once. */
export const passTime = (minutes: number) => void (ahead += minutes * MINUTE);
export const backToNow = () => void (ahead = AHEAD_AT_START);

const clock = () => Date.now() + ahead;

/** This moment, for what is written now. */
export const now = () => new Date(clock()).toISOString();

/** Whether so many minutes have gone by since. */
export const isOver = (since: string, minutes: number) => clock() >= Date.parse(since) + minutes * MINUTE;

/** Whole days since 1970 by the university's clock. */
const dayNumber = () => Math.floor((clock() + ZONE) / DAY);

/** Data stays fresh: every date is told from today, at a time of the university's clock. */
export const inDays = (days: number, hour = 0, minute = 0): string =>
  new Date((dayNumber() + days) * DAY - ZONE + hour * HOUR + minute * MINUTE).toISOString();

/** A day without a time: midnight UTC, so that its text starts with the right date. */
export const onDay = (days: number): string => new Date((dayNumber() + days) * DAY).toISOString();

/** How many days from today that moment lies. */
export const daysTo = (moment: string) => Math.floor((Date.parse(moment) + ZONE) / DAY) - dayNumber();

/** The Monday of a numbered week, counted from today. Weeks run from Sunday, and the first one holds 1 January. */
export function mondayOfWeek(week: number, year: number) {
  const newYear = new Date(Date.UTC(year, 0, 1));
  return daysTo(newYear.toISOString()) - newYear.getUTCDay() + (week - 1) * DAYS_A_WEEK + 1;
}

/** As in "05/01/2027". */
export const dateText = (days: number) => onDay(days).slice(0, 10).split('-').reverse().join('/');

/** The place in its week of today, or of the day so many days later; 0 is Monday. */
export const weekday = (days = 0) => (dayNumber() + days + 3) % DAYS_A_WEEK;

export const FRIDAY = 4;
export const SUNDAY = 6;

/** How many days from today the next such day lies; 0 when it is today. */
export const daysUntil = (day: typeof FRIDAY | typeof SUNDAY) => (day - weekday() + DAYS_A_WEEK) % DAYS_A_WEEK;

/** What dates decide is worked out once a day. */
export function daily<Facts>(work: () => Facts): () => Facts {
  let kept: { facts: Facts; day: number } | undefined;
  return () => {
    if (kept?.day !== dayNumber()) kept = { facts: work(), day: dayNumber() };
    return kept.facts;
  };
}
