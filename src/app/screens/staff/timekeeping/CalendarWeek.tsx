import { CalendarView } from '@/common/components/calendar/CalendarView';
import { entriesOf, type Range } from '@/common/components/calendar/loadCalendar';
import { useCalendar } from '@/common/components/calendar/useCalendar';
import { LOAI_SU_KIEN } from '@/core/constants/calendar';
import { dayOf, mondayOf } from '@/core/utils/days';

import { loadOvertime } from './loadOvertime';
import { weekOf } from './periods';

/** The overtime that is planned, a week at a time. */
export function CalendarWeek() {
  const calendar = useCalendar(loadPlanned);
  return <CalendarView isPlain of={calendar} />;
}

async function loadPlanned({ end }: Range) {
  const monday = mondayOf(dayOf(end)!);
  const sheet = await loadOvertime({ ...weekOf(monday), loai: 'lam-ngoai-gio-du-kien' });
  return sheet && { entries: entriesOf(sheet.entries, LOAI_SU_KIEN.LICH_LAM_THEM) };
}
