import { useMemo, useState } from 'react';

import { LOAI_SU_KIEN } from '@/core/constants/calendar';
import { DAY_BY_MILLISECONDS } from '@/core/constants/dates';
import { type DateValue, formatDate, readDate, TIME } from '@/core/utils/dateText';
import { type Day, dayOf, today } from '@/core/utils/days';
import type { CalendarItem } from '@/network/records/calendar';

import type { Range } from './loadCalendar';
import type { DaySection } from './DayList';
import { marksOf, sectionsOf } from './sections';
import { useChosenDay } from './useChosenDay';
import { useRange } from './useRange';

const NONE: DaySection<CalendarItem>[] = [];

const midnightOf = (day: Day) => new Date(`${day}T00:00`);

/** Ranges start at midnight UTC, which is 7:00 at the university: what begins earlier belongs to that day, too. */
function fromMidnight({ start, end }: Range): Range {
  const midnight = midnightOf(start.slice(0, 10)).toISOString();
  return { start: midnight < start ? midnight : start, end };
}

const isMidnight = (moment: DateValue) => formatDate(moment, TIME) === '00:00';

/** When an entry is over, in milliseconds; NaN without an end. What has days and no hours lasts all of its last day. */
function endOf({ thoiGianBatDau, thoiGianKetThuc, denNgay }: CalendarItem) {
  const end = readDate(thoiGianKetThuc)?.getTime() ?? NaN;
  const hasHours = thoiGianKetThuc !== denNgay || ![thoiGianBatDau, denNgay].every(isMidnight);
  return hasHours ? end : end + DAY_BY_MILLISECONDS;
}

type Answer = { entries: CalendarItem[]; missing?: string[] };

/**
 * An entry that goes on from before the range stands under its first day, and one that begins later waits for its own
 * week or month: the list would lead the calendar away to them.
 */
function sectionsIn({ start, end }: Range, entries: readonly CalendarItem[]) {
  const first = start.slice(0, 10);
  const last = dayOf(end)!;
  return sectionsOf(entries, (entry) => {
    const { loaiSuKien, tuNgay, thoiGianBatDau } = entry;
    // The hours of overtime needn't lie on the day that it counts for.
    const begins = dayOf((loaiSuKien === LOAI_SU_KIEN.LICH_LAM_THEM && tuNgay) || thoiGianBatDau);
    // One without a day stands under today, and in no other week.
    const day = begins ?? today();
    if (day >= first) return day > last ? undefined : day;
    const isOver = endOf(entry) <= midnightOf(first).getTime();
    return begins && !isOver ? first : undefined;
  });
}

/**
 * What `CalendarView` shows: a selected day, and the entries of its week or month. `filter` names whatever else the
 * answer depends on.
 */
export function useCalendar(load: (range: Range) => Promise<Answer | undefined>, filter?: string) {
  const [day, setDay] = useChosenDay();
  const [isOpen, setIsOpen] = useState(false);
  const loaded = useRange({ day, isMonth: isOpen, filter }, async (range) => {
    const answer = await load(fromMidnight(range));
    return answer && { missing: answer.missing, filter, sections: sectionsIn(range, answer.entries) };
  });
  const sections = loaded.data?.sections ?? NONE;
  const marks = useMemo(() => marksOf(sections), [sections]);
  // A week that opens into its month stays in view until the rest has come; what another filter left doesn't.
  const isWaiting = loaded.isLoading && (!marks[day] || loaded.data?.filter !== filter);
  return { ...loaded, isWaiting, day, setDay, isOpen, setIsOpen, sections, marks };
}
