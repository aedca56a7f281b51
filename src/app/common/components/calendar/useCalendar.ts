import { useMemo, useState } from 'react';

import { dayOf, today } from '@/core/utils/days';
import type { CalendarItem } from '@/network/records/calendar';

import type { Range } from './loadCalendar';
import { marksOf, sectionsOf } from './sections';
import { useRange } from './useRange';

type Answer = { entries: CalendarItem[]; missing?: string[] };

/**
 * What `CalendarView` shows: a selected day, and the entries of its week or month. `filter` names whatever else the
 * answer depends on.
 */
export function useCalendar(load: (range: Range) => Promise<Answer | undefined>, filter?: string) {
  const [day, setDay] = useState(today);
  const [isOpen, setIsOpen] = useState(false);
  const loaded = useRange({ day, isMonth: isOpen, filter }, load);
  const entries = loaded.data?.entries;
  const sections = useMemo(
    () => sectionsOf(entries ?? [], ({ thoiGianBatDau }) => dayOf(thoiGianBatDau) ?? today()),
    [entries],
  );
  const marks = useMemo(() => marksOf(sections), [sections]);
  // A week that opens into its month stays in view until the rest has come.
  const isWaiting = loaded.isLoading && !marks[day];
  return { ...loaded, isWaiting, day, setDay, isOpen, setIsOpen, sections, marks };
}
