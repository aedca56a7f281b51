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
