/*
 * Shows the academy's meetings in a calendar, narrowed by a type picked in the header, with a
 * button that opens the leave list. The picked type is the one piece of state kept here; it goes
 * into the loader and also to useCalendar beside it. For each range the calendar asks for,
 * loadMeetings fetches the meetings and turns them into calendar entries.
 */
import { useState } from 'react';

import { AddPlus } from '@/common/components/buttons/AddPlus';
import { CalendarView } from '@/common/components/calendar/CalendarView';
import { entriesOf, type Range } from '@/common/components/calendar/loadCalendar';
import { useCalendar } from '@/common/components/calendar/useCalendar';
import { HeaderFilter } from '@/common/components/filters/HeaderFilter';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { LOAI_SU_KIEN } from '@/core/constants/calendar';
import { colorLoaiDoiTuongChuTri, LoaiDoiTuongChuTri } from '@/core/constants/weeklySchedule';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { getStartAndEndOfMonth } from '@/core/utils/dateRanges';
import { VectorIcon } from '@/icons/VectorIcon';
import { rowsOf } from '@/network/calls/answers';
import { getLichTuanMany } from '@/network/calls/weeklySchedule';

const { TAT_CA } = LoaiDoiTuongChuTri;
/**
 * The choice for everything comes from the same constants as the real types, so it appears in the
 * filter without being added by hand.
 */
const choices = Object.values(LoaiDoiTuongChuTri).map((type) => ({
  label: type,
  value: type,
  color: colorLoaiDoiTuongChuTri[type],
}));

/** The academy's meetings of a week. */
export default function LichTuanHocVien() {
  const [type, setType] = useState<string>(TAT_CA);
  const calendar = useCalendar((range) => loadMeetings(type, range), type);

  const openLeave = () =>
    navigateScreen(APP_SCREEN.DANHSACHDONXINNGHI, { curDate: getStartAndEndOfMonth(false, calendar.day).start });
  return (
    <ScreenFrame
      title={translate('tavlo:Academy_weekly_calender')}
      right={<HeaderFilter choices={choices} value={type} onChange={setType} />}
    >
      <CalendarView of={calendar} />
      <AddPlus
        label="Lịch nghỉ"
        customIcon={<VectorIcon icon="calendar" size={22} color="white" />}
        onAdd={openLeave}
      />
    </ScreenFrame>
  );
}

async function loadMeetings(type: string, { start, end }: Range) {
  // For a range from the 21st to the 27th, a meeting from the 20th to the 22nd is found, as it
  // begins by the 27th and ends no earlier than the 21st. With TAT_CA the spread adds no
  // condition, so the type isn't restricted.
  const meetings = await rowsOf(
    getLichTuanMany({
      ...(type !== TAT_CA && { condition: { loaiDoiTuong: type } }),
      // Also those that began before or go on after it.
      filters: [
        { values: [end], field: 'thoiGianBatDau', operator: 'lte' },
        { values: [start], field: 'thoiGianKetThuc', operator: 'gte' },
      ],
    }),
  );
  // A missing answer stays missing instead of becoming an empty calendar.
  return meetings && { entries: entriesOf(meetings, LOAI_SU_KIEN.LICH_LAM_VIEC_TUAN) };
}
