import { type Day, mondayOf, weekNumber } from '@/core/utils/days';

/** As timesheets are asked for. */
export type Month = { nam: number; thang: number };

export function monthOf(day: Day): Month {
  const [nam = 0, thang = 0] = day.split('-').map(Number);
  return { nam, thang };
}

/** A week goes by its Monday, yet is counted from Sundays: the one that holds 1 January is the first. */
export function weekOf(day: Day) {
  const monday = mondayOf(day);
  const { nam, thang } = monthOf(monday);
  return { thang, nam, tuan: weekNumber(monday).week };
}
