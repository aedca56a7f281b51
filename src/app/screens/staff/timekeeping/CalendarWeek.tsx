import { useMemo, useState } from 'react';

import { Agenda } from '@/common/components/calendar/Agenda';
import { Calendar } from '@/common/components/calendar/Calendar';
import { marksOf, sectionsOf } from '@/common/components/calendar/sections';
import { SkeletonCalendarWeek } from '@/common/components/calendar/SkeletonCalendarWeek';
import { useRange } from '@/common/components/calendar/useRange';
import { FailedView } from '@/common/components/screen/FailedView';
import { LOAI_SU_KIEN } from '@/core/constants/calendar';
import { dayOf, today } from '@/core/utils/days';
import type { OvertimeEntry } from '@/network/records/staff';

import { loadOvertime } from './loadOvertime';
import { weekOf } from './periods';

/** The overtime that is planned, a week at a time. */
export function CalendarWeek() {
  const [day, setDay] = useState(today);
  const { data, isLoading, reload } = useRange({ day }, () =>
    loadOvertime({ ...weekOf(day), loai: 'lam-ngoai-gio-du-kien' }),
  );
  const sections = useMemo(() => daysOf(data?.entries ?? []), [data]);
  const marks = useMemo(() => marksOf(sections), [sections]);
  return (
    <>
      <Calendar day={day} onDayChange={setDay} marks={marks} isLoading={isLoading} />
      {isLoading ? (
        <SkeletonCalendarWeek />
      ) : data ? (
        <Agenda isPlain sections={sections} day={day} onDayInView={setDay} />
      ) : (
        <FailedView onRetry={reload} />
      )}
    </>
  );
}

const daysOf = (entries: OvertimeEntry[]) =>
  sectionsOf(
    entries.map((entry) => ({ ...entry, loaiSuKien: LOAI_SU_KIEN.LICH_LAM_THEM })),
    ({ tuNgay }) => dayOf(tuNgay),
  );
