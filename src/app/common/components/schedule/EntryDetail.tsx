import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';
import { deleteSuKien } from '@/network/calls/calendar';
import { deleteLichTuan } from '@/network/calls/weeklySchedule';
import type { CalendarItem } from '@/network/records/calendar';
import type { ClassSession } from '@/network/records/classes';

import { askToDelete } from '../save/askToDelete';
import { isLesson, isWeekly, ModalLichHoc } from './ModalLichHoc';
import { sessionTitle } from './sessionTitle';

type Props = {
  /** The modal is open while there is one. */
  entry?: CalendarItem;
  onClose: () => void;
  /** Asked to load the calendar again after a change. */
  onRefresh?: () => void;
  /** Weekly duties can be changed and deleted too. */
  visibleButtonLT?: boolean;
};

/** The details of a calendar's entry, and where its buttons lead. */
export function EntryDetail({ entry, onClose, onRefresh, visibleButtonLT }: Props) {
  const { isStaff } = useAccount();

  const closeAnd = (act: (entry: CalendarItem) => void) => () => {
    onClose();
    if (entry) act(entry);
  };

  const remove = (item: CalendarItem) =>
    askToDelete(() => (isWeekly(item) ? deleteLichTuan : deleteSuKien)(item._id ?? ''), onRefresh);

  const openSession = (session: ClassSession) =>
    session.lopHocPhan?.loai === 'TH'
      ? navigateScreen(APP_SCREEN.THONGTINCHUNGLTC, { nhomTH: true, infoClass: session.lopHocPhan })
      : navigateScreen(isStaff ? APP_SCREEN.BUOIHOCGIANGVIEN : APP_SCREEN.CHITIETBUOIHOC, {
          infoCard: session,
          title: sessionTitle(session),
          funGoBack: onRefresh,
        });

  const edit = (item: CalendarItem) =>
    isWeekly(item)
      ? navigateScreen(APP_SCREEN.ADDNEWCALENDAR, { dataDefault: item, onRefresh })
      : navigateScreen(APP_SCREEN.ADDEVENTCALENDAR, { item, onRefresh });

  return (
    <ModalLichHoc
      isVisible={Boolean(entry)}
      itemData={entry}
      closeButton={onClose}
      onPress={closeAnd((item) => (isLesson(item) ? openSession(item) : remove(item)))}
      onPressEdit={closeAnd(edit)}
      visibleButtonLT={visibleButtonLT}
    />
  );
}
