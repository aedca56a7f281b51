/*
 * Ties a calendar to an agenda through one shared day: picking in the calendar and scrolling the
 * agenda both set it. The day and the open state are what useRange loads by; the loaded entries
 * are grouped into sections, and the sections yield the calendar's marks.
 */
import { useMemo, useState } from 'react';

import { Agenda } from '@/common/components/calendar/Agenda';
import { Calendar } from '@/common/components/calendar/Calendar';
import { loadCalendar } from '@/common/components/calendar/loadCalendar';
import { marksOf, sectionsOf } from '@/common/components/calendar/sections';
import { SkeletonCalendarWeek } from '@/common/components/calendar/SkeletonCalendarWeek';
import { useRange } from '@/common/components/calendar/useRange';
import { FailedView } from '@/common/components/screen/FailedView';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { useAccount } from '@/core/store/useAccount';
import { dayOf, today } from '@/core/utils/days';

/** The calendar of whoever is signed in. */
export default function CalendarGallery() {
  const { isStaff } = useAccount();
  const [day, setDay] = useState(today());
  const [isOpen, setOpen] = useState(false);
  // The open state is also passed as isMonth, so opening the calendar changes what is asked for
  // and not just the look.
  const { data, isLoading, hasFailed, reload } = useRange({ day, isMonth: isOpen }, (range) =>
    loadCalendar(isStaff, range),
  );
  // Depends on data alone, so moving to another day within the same data hands Agenda and marksOf
  // the same sections again.
  const sections = useMemo(() => sectionsOf(data?.entries ?? [], (entry) => dayOf(entry.thoiGianBatDau)), [data]);
  const marks = useMemo(() => marksOf(sections), [sections]);
  return (
    <>
      <Calendar
        day={day}
        onDayChange={setDay}
        marks={marks}
        isOpen={isOpen}
        onOpenChange={setOpen}
        isLoading={isLoading}
      />
      {!!data?.missing.length && <NotLoaded what={data.missing.join(', ')} onRetry={reload} />}
      {isLoading && <SkeletonCalendarWeek />}
      {hasFailed && <FailedView onRetry={reload} />}
      {data && !isLoading && <Agenda sections={sections} day={day} onDayInView={setDay} onRefresh={reload} />}
    </>
  );
}
