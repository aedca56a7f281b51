import type { Day } from '@/core/utils/days';
import type { CalendarItem } from '@/network/records/calendar';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    ADDEVENTCALENDAR: PersonalEventParams;
    ADDNEWCALENDAR: WeeklyEntryParams;
  }
}

type PersonalEventParams = {
  /** The event to edit; without one, a new one is written. */
  item?: CalendarItem;
  /** For a new one: the day that it is proposed for, today when left out. */
  day?: Day;
  /** Called once after the event was saved or deleted. */
  onRefresh?: () => void;
  /** The event can only be read and deleted. */
  xemChiTiet?: boolean;
};

type WeeklyEntryParams = {
  /** The entry to edit; without one, a new one is written. */
  dataDefault?: CalendarItem;
  onRefresh?: () => void;
};
