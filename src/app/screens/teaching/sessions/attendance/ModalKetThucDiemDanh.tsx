/*
 * Draws the question that comes before attendance ends, with the number of students in each state.
 * It keeps no state: what is visible, counted or busy comes from its owner, and presses go back
 * through the callbacks. The middle shows one of three things: a note while the entries lag
 * behind, a retry when there are none to count, or the counts. Confirming is held back while
 * entries lag or the ending is being sent, but not by a list that failed to load.
 */
import { StyleSheet, View } from 'react-native';

import { ViewTwoButton } from '@/common/components/buttons/ViewTwoButton';
import { ModalCustome } from '@/common/components/modal/ModalCustome';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import { infoDiemDanh } from '@/core/utils/status';
import type { AttendanceEntry, AttendanceState, ClassSession } from '@/network/records/classes';
import { Text } from '@/platform/kit/Text';

/**
 * The order in which the counts appear. The comparison is strict, so an entry without a state
 * would be in none of them: it must have become CHUA_DIEM_DANH before it gets here.
 */
const counted: AttendanceState[] = ['CO_MAT', 'MUON_VE_SOM', 'VANG_CO_PHEP', 'VANG_KHONG_PHEP', 'CHUA_DIEM_DANH'];

type Props = {
  session: ClassSession;
  /** All of the session's students, unless that list can't be read. */
  entries?: AttendanceEntry[];
  /** What the gateway doesn't have of what was marked. */
  missing: string;
  /** The entries don't show yet all that was marked. */
  isBehind: boolean;
  isVisible: boolean;
  /**
   * Keeps the confirm button busy, while cancelling still calls onClose. The owner decides what
   * that can still achieve.
   */
  isEnding: boolean;
  /**
   * Offered only when entries are missing and no reading is under way.
   */
  onRetry: () => void;
  onClose: () => void;
  onConfirm: () => void;
};

/** Asks before attendance ends, for whoever isn't marked then counts as absent. */
export function ModalKetThucDiemDanh(props: Props) {
  const { session, entries, missing, isBehind, isVisible, isEnding, onRetry, onClose, onConfirm } = props;
  // Being behind goes before the entries: older ones may well be there, but their counts stay
  // hidden. An empty list still counts as read and shows five zeros.
  return (
    <ModalCustome
      isVisible={isVisible}
      closeButton={onClose}
      foot={
        <ViewTwoButton
          leftButtonTitle={translate('tavlo:Cancel')}
          rigthButtonTitle={translate('tavlo:Confirm')}
          leftButton={onClose}
          isLoading={isEnding || isBehind}
          rightButton={onConfirm}
        />
      }
    >
      <Text fontSize="md" fontWeight="600" style={styles.centred}>
        {`Xác nhận kết thúc điểm danh buổi học\nngày ${formatDate(session.thoiGianBatDau) ?? '--'}`}
      </Text>
      <Text fontSize="sm" color="gray.500" style={styles.centred}>
        {translate('tavlo:Lop_tin_chi')}: {session.tenLopHocPhan || '--'}
      </Text>
      <View style={styles.counts}>
        {isBehind && <Text fontSize="sm">Đang đọc lại danh sách điểm danh…</Text>}
        {!isBehind && !entries && <NotLoaded what="Số liệu điểm danh" onRetry={onRetry} />}
        {!isBehind &&
          entries &&
          counted.map((state) => (
            <Text key={state} fontSize="sm" style={styles.count}>
              {infoDiemDanh(state).label}:{' '}
              <Text fontWeight="600">{entries.filter(({ trangThai }) => trangThai === state).length}</Text>
            </Text>
          ))}
      </View>
      {!!missing && (
        <Text fontSize="sm" color="red.600" style={styles.missing}>
          {missing}
        </Text>
      )}
      <Text fontSize="xs" color="red.600" italic style={styles.caution}>
        {translate('tavlo:Notes_attendance')}
      </Text>
    </ModalCustome>
  );
}

/**
 * At half the width each, the five counts stand in three lines, two to a line and the last alone.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  counts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, marginVertical: 20 },
  count: { width: '50%' },
  missing: { marginBottom: 12 },
  caution: { marginBottom: 20 },
});
