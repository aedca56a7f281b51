import { ThemeResources } from '@/core/theme/resources';
import type { Day } from '@/core/utils/days';

import type { Marks } from './CalendarPage';
import type { DaySection } from './DayList';

/** The rows by day, the days in their order. A row without a day is left out. */
export function sectionsOf<Row>(rows: readonly Row[], dayOfRow: (row: Row) => Day | undefined): DaySection<Row>[] {
  const days = new Map<Day, Row[]>();
  for (const row of rows) {
    const day = dayOfRow(row);
    if (day) days.set(day, [...(days.get(day) ?? []), row]);
  }
  return [...days].sort(([a], [b]) => (a < b ? -1 : 1)).map(([title, data]) => ({ title, data }));
}

const DOT = [ThemeResources.colors.primaryColor];

/** A dot under each day that holds something. */
export const marksOf = (sections: readonly DaySection<unknown>[]): Marks =>
  Object.fromEntries(sections.map(({ title }) => [title, DOT]));
