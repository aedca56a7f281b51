import { type Day, mondayOf, weekNumber } from '@/core/utils/days';

/** The year and the month by which the gateway is asked for a timesheet. */
export type Month = { nam: number; thang: number };

export function monthOf(day: Day): Month {
  const [nam = 0, thang = 0] = day.split('-').map(Number);
  return { nam, thang };
}

/**
 * A week belongs to the month of its Monday. Its number counts weeks from Sunday to Saturday, the one with 1 January
 * first.
 */
export function weekOf(day: Day) {
  const monday = mondayOf(day);
  const { nam, thang } = monthOf(monday);
  return { thang, nam, tuan: weekNumber(monday).week };
}
