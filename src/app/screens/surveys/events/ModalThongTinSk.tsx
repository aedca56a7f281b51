/*
 * Shows the details of one event in a modal, followed by a link for each survey that the event has
 * for this tab. The event itself decides visibility: the modal is open as long as `itemData` is
 * defined, so the parent closes it by clearing that value. `surveysOf` turns the event's survey
 * ids and the person's answered flags into links. Pressing one hands the survey to the parent,
 * which does the navigating.
 */
import { StyleSheet } from 'react-native';

import type { EventSurvey } from '@/common/components/events/sendEventCode';
import { ModalChiTietNhanSu } from '@/common/components/rows/ModalChiTietNhanSu';
import { translate } from '@/core/i18n/translate';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import type { EventAttendance, EventListKind } from '@/network/records/events';
import { Divider } from '@/platform/kit/Divider';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

/**
 * `disable` travels with the survey to its screen, where it means that the answers are only to be
 * read.
 */
type Survey = EventSurvey & { disable?: boolean };

type Props = {
  kind: EventListKind;
  /** Shown while there is one. */
  itemData?: EventAttendance;
  onClose: () => void;
  onSurvey: (survey: Survey) => void;
};

/** An event in full, with the surveys that it asks for. Those that are answered can be read. */
export function ModalThongTinSk({ kind, itemData, onClose, onSurvey }: Props) {
  // The empty object stands in while no event is chosen, because the component renders then too,
  // only hidden.
  const { suKien, thoiGian, thoiGianCheckIn, thoiGianCheckOut } = itemData ?? {};
  // Attendances take the check-in row from `thoiGianCheckIn` and add a checkout row; registrations
  // fill the check-in row from `thoiGian` and put false where the checkout row would be.
  const isAttended = kind === 'Tham gia';
  const time = (label: string, value?: string) => ({ label, value: formatDate(value, DATE_TIME) });
  const surveys = itemData ? surveysOf(itemData, isAttended) : [];
  return (
    <ModalChiTietNhanSu
      isVisible={itemData !== undefined}
      closeButton={onClose}
      missing={translate('tavlo:Chua_cap_nhat')}
      data={[
        { label: translate('tavlo:Event_name'), value: suKien?.tenSuKien },
        { label: translate('tavlo:Event_type'), value: suKien?.loaiSuKien },
        { label: translate('tavlo:Location'), value: suKien?.diaDiem },
        time('Thời gian checkin', isAttended ? thoiGianCheckIn : thoiGian),
        isAttended && time('Thời gian checkout', thoiGianCheckOut),
        time(translate('tavlo:Time_start'), suKien?.thoiGianBatDau),
        time(translate('tavlo:Time_end'), suKien?.thoiGianKetThuc),
      ]}
    >
      {surveys.length > 0 && <Divider />}
      {surveys.map(({ suffix, ...survey }) => (
        <Pressable
          key={survey.loaiKhaoSatSuKien}
          accessibilityRole="link"
          hitSlop={0}
          style={styles.link}
          onPress={() => onSurvey(survey)}
        >
          <Text fontWeight="500" color="pink.600">
            {`${survey.disable ? 'Chi tiết khảo sát' : 'Điền khảo sát'}${suffix}`}
          </Text>
        </Pressable>
      ))}
    </ModalChiTietNhanSu>
  );
}

/**
 * Takes the ids from the event and the answered flags from the attendance, so each link knows both
 * which form to open and whether it was filled in before.
 */
function surveysOf(attendance: EventAttendance, isAttended: boolean) {
  const { idSuKien, dataSuKien, ...answered } = attendance;
  const { idKhaoSatDangKy, idKhaoSatCheckIn, idKhaoSatCheckOut } = dataSuKien ?? {};
  const registration = [['DANG_KY', idKhaoSatDangKy, answered.isLamKhaoSatDangKy, '']] as const;
  const visit = [
    ['CHECK_IN', idKhaoSatCheckIn, answered.isLamKhaoSatCheckIn, ' (Check-in)'],
    ['CHECK_OUT', idKhaoSatCheckOut, answered.isLamKhaoSatCheckOut, ' (Check-out)'],
  ] as const;
  // A survey without an id is left out. An attended event that has only a checkout form gives one
  // link, ending in " (Check-out)"; an event with neither gives none, and the divider goes too. A
  // true flag becomes `disable`, which turns "Điền khảo sát" into "Chi tiết khảo sát".
  return (isAttended ? visit : registration).flatMap(([loaiKhaoSatSuKien, idKhaoSat, disable, suffix]) =>
    idKhaoSat ? [{ idKhaoSat, loaiKhaoSatSuKien, idSuKien, disable, suffix }] : [],
  );
}

const styles = StyleSheet.create({ link: { paddingVertical: 12 } });
