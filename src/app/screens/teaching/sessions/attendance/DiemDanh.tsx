import { useCallback, useState } from 'react';
import { type ListRenderItem, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PagedList } from '@/common/components/list/PagedList';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { translate } from '@/core/i18n/translate';
import { popupCancel, showToastWarn } from '@/core/utils/interaction';
import { matchesSearch } from '@/core/utils/text';
import { checkAllDiemDanh, ketThucDiemDanh } from '@/network/calls/sessions';
import type { AttendanceState, ClassSession } from '@/network/records/classes';
import { AlertBar } from '@/platform/kit/AlertBar';
import { Text } from '@/platform/kit/Text';

import { HeaderBuoiHoc } from '../HeaderBuoiHoc';
import { studentOf } from './marks';
import { ModalKetThucDiemDanh } from './ModalKetThucDiemDanh';
import { StudentRow } from './StudentRow';
import type { Attendance, MarkedEntry } from './useAttendance';
import { ViewStagger } from './ViewStagger';

type Props = {
  session: ClassSession;
  title: string;
  tenHocPhan?: string;
  attendance: Attendance;
  /** Narrows the rows by name. Counts and "all present" hold for everybody. */
  typed: string;
  onEnded?: () => void;
};

const settled: AttendanceState[] = ['CO_MAT', 'VANG_CO_PHEP', 'VANG_KHONG_PHEP'];

/** Everybody in a session, to be marked one by one or all at once until attendance ends. */
export function DiemDanh({ session, title, tenHocPhan, attendance, typed, onEnded }: Props) {
  const { list, marks, lateCount, isAllOutdated, isBehind } = attendance;
  const { bottom } = useSafeAreaInsets();
  const entries = list.data ?? [];
  // Nobody can end what they don't see: whoever isn't marked would count as absent.
  const isOpen = session.trangThaiDiemDanh === 'CHUA_DIEM_DANH' && !!list.data;
  const [isAsking, setIsAsking] = useState(false);
  const askToEnd = () => {
    attendance.readToCount();
    setIsAsking(true);
  };

  const refusedCount = entries.filter(({ refused }) => refused).length;
  const missing = [
    refusedCount && `Điểm danh của ${refusedCount} sinh viên bị từ chối.`,
    lateCount && `Điểm danh của ${lateCount} sinh viên chưa gửi được và vẫn đang được gửi lại.`,
  ].filter(Boolean);

  const { save: checkAll, isSaving: isCheckingAll } = useSaveForm({
    // Who is absent may be marked while the question closes. That stays as it is.
    send: async () => {
      const answer = await marks.runAlone(() => checkAllDiemDanh(session._id));
      // Whoever asked to end meanwhile takes everybody for present.
      if (!answer?.status) setIsAsking(false);
      return answer;
    },
    next: () => {},
  });
  const askToCheckAll = () => {
    const question = [...missing, translate('tavlo:Danh_dau_all')].join('\n');
    if (marks.checkFree()) popupCancel(translate('tavlo:Notice_t'), question, () => void checkAll(undefined));
  };

  const { save: end, isSaving: isEnding } = useSaveForm({
    check: marks.checkFree,
    send: () => marks.runAlone(() => ketThucDiemDanh(session._id)),
    refresh: onEnded,
    onSaved: () => setIsAsking(false),
    pause: 300,
  });
  const closeQuestion = () => {
    setIsAsking(false);
    if (isEnding) showToastWarn('Yêu cầu kết thúc điểm danh đang được gửi, không thể huỷ nữa');
  };

  const renderRow: ListRenderItem<MarkedEntry> = useCallback(
    ({ item, index }) => <StudentRow {...item} number={index + 1} onMark={marks.mark} />,
    [marks],
  );

  return (
    <>
      <PagedList
        list={list}
        data={entries.filter(({ hoTenUser }) => matchesSearch(hoTenUser, typed))}
        keyExtractor={studentOf}
        renderItem={renderRow}
        ListHeaderComponent={<HeaderBuoiHoc infoCard={session} title={title} tenHocPhan={tenHocPhan} />}
        ListHeaderComponentStyle={styles.header}
        contentContainerStyle={styles.list}
      />
      {!!lateCount && (
        // Neither the rows nor the menu's button may move under the finger.
        <AlertBar status="warning" style={[styles.late, { bottom: 32 + bottom }]}>
          <Text fontSize="sm" style={styles.text}>
            Chưa gửi được điểm danh của {lateCount} sinh viên. Đang gửi lại…
          </Text>
        </AlertBar>
      )}
      {isOpen && (
        <ViewStagger
          enableCheckAll={entries.some(({ trangThai }) => !settled.includes(trangThai))}
          // Not above the rows, which would move under the finger that marks who is absent.
          isCheckingAll={isCheckingAll || (isAllOutdated && !isEnding)}
          onCheckAll={askToCheckAll}
          onOpen={askToEnd}
        />
      )}
      <ModalKetThucDiemDanh
        session={session}
        entries={attendance.isUncounted ? undefined : entries}
        missing={missing.join('\n')}
        isVisible={isAsking}
        isBehind={isBehind || isCheckingAll}
        isEnding={isEnding}
        onRetry={attendance.readToCount}
        onClose={closeQuestion}
        onConfirm={() => void end(undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // Ends above the menu's button and the note beside it.
  list: { paddingHorizontal: 12, paddingBottom: 128 },
  header: { marginBottom: 12 },
  // Leaves room for the menu's button.
  late: { position: 'absolute', left: 16, right: 84, boxShadow: '0 4px 12px rgba(0, 0, 0, 0.2)' },
  text: { flex: 1 },
});
