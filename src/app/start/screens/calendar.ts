/*
 * Maps the calendar keys to screens that are loaded on demand, for `screenRegistry` to spread into
 * its own table. `satisfies` checks the entries but keeps their exact keys, which the registry's
 * check for screens with parameters relies on.
 */
import { APP_SCREEN } from '@/core/navigation/screens';

import { lazyScreen, type Screens } from '../lazyScreen';

/**
 * Made once and exported, so that other users share this very component: a second `lazyScreen`
 * call would make a different one.
 */
export const Timetable = lazyScreen(() => import('@/screens/calendar/timetable/ThoiKhoaBieuV2'));

/** Calendars and schedules. */
export const calendarScreens = {
  [APP_SCREEN.THOIKHOABIEUV2]: Timetable,
  [APP_SCREEN.ADDEVENTCALENDAR]: lazyScreen(() => import('@/screens/calendar/ownEvents/AddEventCalendar')),
  [APP_SCREEN.THIETLAPMAULICH]: lazyScreen(() => import('@/screens/calendar/colors/ChangeColorCalendar')),
  [APP_SCREEN.LICHTHI]: lazyScreen(() => import('@/screens/calendar/exams/LichThi')),
  [APP_SCREEN.LICHTUANHOCVIEN]: lazyScreen(() => import('@/screens/calendar/weeklySchedule/LichTuanHocVien')),
  [APP_SCREEN.DANHSACHDONXINNGHI]: lazyScreen(() => import('@/screens/calendar/weeklySchedule/DanhSachDonXinNghi')),
  [APP_SCREEN.ADDNEWCALENDAR]: lazyScreen(() => import('@/screens/calendar/weeklySchedule/AddNewCalendar')),
  [APP_SCREEN.LICHSINHNHAT]: lazyScreen(() => import('@/screens/calendar/birthdays/LichSinhNhat')),
} satisfies Screens;
