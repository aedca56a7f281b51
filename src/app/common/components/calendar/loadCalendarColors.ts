import { LIST_LICH_GV, LIST_LICH_SV, MapColorMauLichDefault } from '@/core/constants/calendar';
import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import type { CalendarColorSetting } from '@/core/store/types';
import { getSettingLich } from '@/network/calls/calendar';
import { markPerson } from '@/network/session';

/** For whoever has saved none. */
export const defaultColors = (isStaff = false): CalendarColorSetting[] =>
  (isStaff ? LIST_LICH_GV : LIST_LICH_SV).map((loaiLich) => ({
    loaiLich,
    maMau: MapColorMauLichDefault[loaiLich] ?? '',
  }));

/** The colours that the person gave the calendar kinds, or the given ones for somebody who has saved none. */
export async function loadCalendarColors(unsaved?: CalendarColorSetting[]) {
  const isSamePerson = markPerson();
  const answer = await getSettingLich();
  const saved = answer?.data?.data?.result?.[0];
  const colors = saved?._id ? saved.danhSachSettingLich : unsaved;
  if (colors && isSamePerson()) dispatch(appActions.setColorCalendar(colors));
}
