import { LOAI_SU_KIEN } from '@/core/constants/calendar';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';
import { popupCancel } from '@/core/utils/interaction';
import { deleteSuKien } from '@/network/calls/calendar';
import { deleteLichTuan } from '@/network/calls/weeklySchedule';
import type { CalendarItem } from '@/network/records/calendar';
import type { ClassSession } from '@/network/records/classes';

import { ModalLichHoc } from './ModalLichHoc';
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

/** Time for the modal to go before something else opens. */
const CLOSING = 500;

const weeklyKinds: string[] = [LOAI_SU_KIEN.LICH_TUAN, LOAI_SU_KIEN.LICH_LAM_VIEC_TUAN];

/** The details of a calendar's entry, and where its buttons lead. */
export function EntryDetail({ entry, onClose, onRefresh, visibleButtonLT }: Props) {
  const { isStaff } = useAccount();
  const isWeekly = weeklyKinds.includes(entry?.loaiSuKien ?? '');

  const afterClosing = (act: (entry: CalendarItem) => void) => () => {
    onClose();
    if (entry) setTimeout(() => act(entry), CLOSING);
  };

  const askToDelete = ({ _id = '' }: CalendarItem) =>
    popupCancel(translate('tavlo:Notice_t'), translate('tavlo:Confirm_delete'), async () => {
      const answer = await (isWeekly ? deleteLichTuan : deleteSuKien)(_id);
      if (answer?.status) onRefresh?.();
    });

  const openSession = (session: CalendarItem) =>
    session.lopHocPhan?.loai === 'TH'
      ? navigateScreen(APP_SCREEN.THONGTINCHUNGLTC, { nhomTH: true, infoClass: session.lopHocPhan })
      : navigateScreen(isStaff ? APP_SCREEN.BUOIHOCGIANGVIEN : APP_SCREEN.CHITIETBUOIHOC, {
          infoCard: session as ClassSession,
          title: sessionTitle(session),
          funGoBack: onRefresh,
        });

  const edit = (item: CalendarItem) =>
    isWeekly
      ? navigateScreen(APP_SCREEN.ADDNEWCALENDAR, { dataDefault: item, onRefresh })
      : navigateScreen(APP_SCREEN.ADDEVENTCALENDAR, { item, onRefresh });

  const canBeDeleted = isWeekly || entry?.loaiSuKien === LOAI_SU_KIEN.CA_NHAN;
  return (
    <ModalLichHoc
      isVisible={Boolean(entry)}
      itemData={entry}
      closeButton={onClose}
      onPress={afterClosing(canBeDeleted ? askToDelete : openSession)}
      onPressEdit={afterClosing(edit)}
      visibleButtonLT={visibleButtonLT}
    />
  );
}
