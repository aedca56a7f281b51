import { DAYS_A_WEEK, inDays, weekday } from '../dates';

/** Every day lies in this week of the running semester. */
export const RUNNING_WEEK = 9;
export const TEACHING_WEEKS = 15;
/** Teaching, then exams. */
export const SEMESTER_WEEKS = 20;
const WEEKS_BETWEEN_STARTS = 26;

/** The day of that semester, counted from today, that has the place which today has in the running one. */
export const sameDayOf = (ago: number) => -ago * WEEKS_BETWEEN_STARTS * DAYS_A_WEEK;

/** The running semester (0), the one before (1) and so on. Two make a year, which starts in August. */
export function semester(ago: number) {
  const now = new Date(inDays(0, 12));
  const halves = now.getUTCFullYear() * 2 - (now.getUTCMonth() < 7 ? 1 : 0) - ago;
  const year = Math.floor(halves / 2);
  const half = (halves % 2) + 1;
  return {
    ago,
    year,
    half,
    /** As in "20261". */
    code: `${year}${half}`,
    name: `Học kỳ ${half} năm học ${year} - ${year + 1}`,
    /** The Monday of its first week, as days from today. */
    start: sameDayOf(ago) - weekday() - (RUNNING_WEEK - 1) * DAYS_A_WEEK,
  };
}

/** The first day of that school year, with which posts, contracts and raises begin. */
export const firstDayOf = (year: number) => `${year}-08-01T00:00:00.000Z`;

export type Semester = ReturnType<typeof semester>;
