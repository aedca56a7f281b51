/*
 * Counts a list of class sessions by attendance state and shows the result as a ring with a list
 * of the numbers beside it. The exported component only chooses where this stands: in a sheet or
 * directly on the page. The counting is done anew on each render, once for each state, and the
 * same parts feed both the ring and the list, so the two agree.
 */
import { StyleSheet, View } from 'react-native';

import type { ETrangThaiDiemDanh } from '@/core/constants/classes';
import type { ValueOf } from '@/core/constants/valueTable';
import { translate } from '@/core/i18n/translate';
import { WIDTH } from '@/core/utils/sizing';
import type { ClassSession } from '@/network/records/classes';
import { ActionSheet } from '@/platform/kit/ActionSheet';
import { Text } from '@/platform/kit/Text';

import { RingChart } from './RingChart';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  listBuoiHoc?: readonly ClassSession[];
  /** Stands in its place on the page, in place of a sheet from below. */
  notActionSheet?: boolean;
};

/** How attendance was in a list of sessions. */
export function ThongKeBuoiHoc({ isOpen, onClose, listBuoiHoc = [], notActionSheet = false }: Props) {
  // Here the parent alone decides when the statistics go away, as onClose is called only by way of
  // the sheet. While isOpen is false, nothing is drawn.
  if (notActionSheet) return isOpen && <Statistics sessions={listBuoiHoc} />;
  return (
    <ActionSheet isOpen={isOpen} onClose={onClose}>
      <Statistics sessions={listBuoiHoc} />
    </ActionSheet>
  );
}

type State = ValueOf<typeof ETrangThaiDiemDanh>;

/** A session counts by the student's own attendance, or by whether it was taken at all. */
export const demSoPhanTu = (sessions: readonly ClassSession[] = [], state: State) =>
  sessions.filter((session) => session.trangThaiDiemDanhCaNhan === state || session.trangThaiDiemDanh === state).length;

function Statistics({ sessions }: { sessions: readonly ClassSession[] }) {
  const part = (label: string, state: State, color: string) => ({ label, value: demSoPhanTu(sessions, state), color });
  // The order here is that of the slices, the list and the spoken label. DA_DIEM_DANH has no part,
  // so a session with VANG_CO_PHEP of its own and DA_DIEM_DANH beside it counts once, as
  // VANG_CO_PHEP.
  const parts = [
    part(translate('tavlo:Attendance'), 'CO_MAT', '#50f252'),
    part(translate('tavlo:Back_early'), 'MUON_VE_SOM', '#3972ed'),
    part(translate('tavlo:Absence_with_permission'), 'VANG_CO_PHEP', '#cff03c'),
    part(translate('tavlo:Absence_without_permission'), 'VANG_KHONG_PHEP', '#edaf42'),
    part(translate('tavlo:No_attendance_yet'), 'CHUA_DIEM_DANH', '#eb4664'),
  ];
  // Kept out of the parts, or the ring would draw it as a slice. It is the length of the list and
  // not the sum of the counts, so a session whose state has no part is still in it.
  const total = { label: translate('tavlo:Sum'), value: sessions.length, color: '#007eb9' };
  return (
    <View style={styles.statistics}>
      <RingChart hidesShares label={translate('tavlo:Diem_danh')} parts={parts}>
        {`${sessions.length || '--'}\nTỔNG`}
      </RingChart>
      <View style={styles.list}>
        {[total, ...parts].map(({ label, value, color }) => (
          <View key={label} style={styles.row}>
            <Text fontSize="xs" fontWeight="600" style={styles.count}>
              {value}
            </Text>
            <View style={[styles.square, { backgroundColor: color }]} />
            <Text fontSize="xs" style={styles.label}>
              {label}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  statistics: { width: WIDTH(343), flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4 },
  list: { flex: 1, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  count: { minWidth: 16, textAlign: 'right' },
  square: { width: 8, height: 8 },
  label: { flexShrink: 1 },
});
