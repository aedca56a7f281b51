/*
 * Puts a calendar above a schedule and owns the chosen day. The content is drawn by a function
 * that gets the day and its setter, so the calendar and the content can both move it.
 */
import { type ReactNode, useMemo, useState } from 'react';

import { Calendar } from '@/common/components/calendar/Calendar';
import type { DaySection } from '@/common/components/calendar/DayList';
import { marksOf } from '@/common/components/calendar/sections';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { type Day, today } from '@/core/utils/days';

import type { NamedSession } from './SessionLine';

type Props = {
  sections: DaySection<NamedSession>[];
  /** Draws the sessions below the calendar. */
  children: (day: Day, onDayChange: (day: Day) => void) => ReactNode;
};

/** The days on which classes meet, in a calendar that opens at the first of them. */
export function ScheduleFrame({ sections, children }: Props) {
  // Worked out again only for a new sections array, so callers should keep theirs between renders.
  const marks = useMemo(() => marksOf(sections), [sections]);
  // Read on the first render only: sections that change later don't move the day. Without sections
  // the calendar opens today.
  const [day, setDay] = useState(sections[0]?.title ?? today());
  const [isOpen, setIsOpen] = useState(true);
  return (
    <ScreenFrame title={translate('tavlo:Expected_class_schedule')}>
      <Calendar day={day} onDayChange={setDay} marks={marks} isOpen={isOpen} onOpenChange={setIsOpen} />
      {children(day, setDay)}
    </ScreenFrame>
  );
}
