import { ThemeResources } from '@/core/theme/resources';
import type { Day } from '@/core/utils/days';
import { groupBy } from '@/core/utils/records';

import type { Marks } from './CalendarPage';
import type { DaySection } from './DayList';

/** The rows by day, the days in their order. A row without a day is left out. */
export function sectionsOf<Row>(rows: readonly Row[], dayOfRow: (row: Row) => Day | undefined): DaySection<Row>[] {
  return [...groupBy(rows, dayOfRow)]
    .flatMap(([title, data]) => (title ? [{ title, data }] : []))
    .sort((a, b) => (a.title < b.title ? -1 : 1));
}

const DOT = [ThemeResources.colors.primaryColor];

/** A dot under each day that holds something. */
export const marksOf = (sections: readonly DaySection<unknown>[]): Marks =>
  Object.fromEntries(sections.map(({ title }) => [title, DOT]));
