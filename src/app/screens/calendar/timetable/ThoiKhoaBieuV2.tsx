/*
 * Shows the person's calendar with lessons, exams, and personal, general and class events, and a
 * button to add an event. The calendar state supplies both the view and the day proposed for a new
 * event. One refresh function serves the view and the event form, so a saved event shows up here
 * on return.
 */
import { useCallback } from 'react';

import { AddPlus } from '@/common/components/buttons/AddPlus';
import { CalendarView } from '@/common/components/calendar/CalendarView';
import { CALENDAR_CHANGED, loadCalendar } from '@/common/components/calendar/loadCalendar';
import { useCalendar } from '@/common/components/calendar/useCalendar';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { LOAI_SU_KIEN } from '@/core/constants/calendar';
import { emitEvent } from '@/core/eventBus';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';

const { LICH_HOC, LICH_THI, CA_NHAN, CHUNG, HOP_LOP } = LOAI_SU_KIEN;
/**
 * The same kinds are asked for whether the person is staff or not; the role is passed to the
 * loader separately.
 */
const types = [LICH_HOC, LICH_THI, CA_NHAN, CHUNG, HOP_LOP];

/** All that the gateway knows of the person's days, in one calendar. */
export default function ThoiKhoaBieuV2() {
  const { isStaff } = useAccount();
  const calendar = useCalendar((range) => loadCalendar(isStaff, range, { types }));

  const { day, renew } = calendar;
  // Renews this calendar and then announces the change on the event bus, for listeners elsewhere
  // that show the same entries. It stays the same function as long as renew does.
  const refresh = useCallback(() => {
    renew();
    emitEvent(CALENDAR_CHANGED);
  }, [renew]);
  return (
    <ScreenFrame title={translate(isStaff ? 'tavlo:Calendar' : 'tavlo:TimeTable')}>
      <CalendarView of={calendar} onRefresh={refresh} />
      <AddPlus onAdd={() => navigateScreen(APP_SCREEN.ADDEVENTCALENDAR, { day, onRefresh: refresh })} />
    </ScreenFrame>
  );
}
