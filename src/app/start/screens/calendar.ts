import { APP_SCREEN } from '@/core/navigation/screens';

import { comingSoon, lazyScreen, type Screens } from '../lazyScreen';

/** Calendars and schedules. */
export const calendarScreens: Screens = {
  [APP_SCREEN.THOIKHOABIEUV2]: comingSoon('tavlo:Calendar_general'),
  [APP_SCREEN.ADDEVENTCALENDAR]: comingSoon('tavlo:Calendar'),
  [APP_SCREEN.THIETLAPMAULICH]: comingSoon('tavlo:Calendar_general'),
  [APP_SCREEN.LICHTHI]: lazyScreen(() => import('@/screens/calendar/exams/LichThi')),
  [APP_SCREEN.LICHTUANHOCVIEN]: comingSoon('tavlo:Academy_weekly_calender'),
  [APP_SCREEN.DANHSACHDONXINNGHI]: comingSoon('tavlo:Calendar'),
  [APP_SCREEN.ADDNEWCALENDAR]: comingSoon('tavlo:Academy_weekly_calender'),
  [APP_SCREEN.LICHSINHNHAT]: comingSoon('tavlo:BirthDayCal'),
};
