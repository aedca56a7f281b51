/*
 * Loads the current graduation review and shows its name and closing date, followed by the
 * student's standing in it. There may be no review, or a review without a result for this student,
 * and both lead to the same sentence. With a result, TextSub lists the first check, the student's
 * answer and the approval, and a further sentence appears if the student's type in this review is
 * 'Hoãn'.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadedPage } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { valueTable } from '@/core/constants/valueTable';
import { translate } from '@/core/i18n/translate';
import { dayText } from '@/core/utils/days';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { recordIfAny } from '@/network/calls/answers';
import { getDotXetTN } from '@/network/calls/results';
import type { GraduationPeriod } from '@/network/records/results';
import { Badge } from '@/platform/kit/Badge';
import { Text } from '@/platform/kit/Text';

/**
 * Serves twice: as the page's text when there is no review to show, and in TextSub when the review
 * holds no result for the student.
 */
const NOT_LISTED = 'Bạn không có trong đợt xét tốt nghiệp này.';

/** The graduation review that is under way, and what became of the student in it. */
export function DotXetTotNghiep() {
  // A missing review is an expected answer here, hence recordIfAny together with the `emptyText`
  // below.
  const period = useLoad(() => recordIfAny(getDotXetTN()), []);
  return (
    <LoadedPage of={period} emptyText={NOT_LISTED}>
      {({ ten, ngayChotDanhSach, ketQuaXetTotNghiep }) => (
        <>
          <ViewDot name={ten} ngayChot={ngayChotDanhSach} />
          <TextSub result={ketQuaXetTotNghiep} />
          {ketQuaXetTotNghiep?.loaiDoiTuong === 'Hoãn' && <Text>Bạn đã đăng ký hoãn xét tốt nghiệp đợt này</Text>}
        </>
      )}
    </LoadedPage>
  );
}

/**
 * A missing name shows as '--', whereas a missing closing date drops its whole clause, so that the
 * sentence still reads well.
 */
const ViewDot = ({ name, ngayChot }: { name?: string; ngayChot?: string }) => (
  <View style={styles.period}>
    <Text>
      Đợt xét tốt nghiệp <Text fontWeight="600">{name || '--'}</Text> đang diễn ra
      {!!ngayChot && (
        <>
          {' , ngày chốt danh sách sinh viên '}
          <Text fontWeight="600">{dayText(ngayChot)}</Text>
        </>
      )}
    </Text>
  </View>
);

/**
 * The type is taken from GraduationPeriod, so it follows the record if that changes.
 */
function TextSub({ result }: { result: GraduationPeriod['ketQuaXetTotNghiep'] }) {
  // Returning here keeps the sentence about being on the list, and the lines below it, for
  // students who do have a result.
  if (!result) return <Text>{NOT_LISTED}</Text>;
  // The defaults give the colour lookups a string even when a field is absent; the badge then
  // shows '--'.
  const { ketQua = '', yKienSinhVien, trangThaiDuyet = '' } = result;
  return (
    <>
      <Text>Bạn có trong danh sách xét tốt nghiệp đợt này.</Text>
      <Line label="Kết quả rà soát sơ bộ">
        <Badge scheme={colorKetQua[ketQua]}>{ketQua || '--'}</Badge>
      </Line>
      <Line label="Ý kiến phản hồi">
        <Text style={styles.answer}>{yKienSinhVien || '--'}</Text>
      </Line>
      <Line label={translate('tavlo:Status')}>
        <Badge scheme={colorTrangThaiDuyet[trangThaiDuyet]}>{trangThaiDuyet || '--'}</Badge>
      </Line>
    </>
  );
}

/**
 * Lays the label and its value side by side; the value may be a badge or plain text.
 */
const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.line}>
    <Text fontWeight="600">{label}: </Text>
    {children}
  </View>
);

/**
 * Looked up with the very string that the badge shows, so a new wording of the result needs an
 * entry here to get its colour.
 */
const colorKetQua = valueTable({
  DU_DK: { value: 'Đủ điều kiện', color: 'green' },
  KHONG_DU_DK: { value: 'Không đủ điều kiện', color: 'red' },
}).column('color');

/**
 * Approval has a third state besides yes and no: 'Chờ duyệt', still waiting, is orange.
 */
const colorTrangThaiDuyet = valueTable({
  DUYET: { value: 'Duyệt', color: 'green' },
  CHO_DUYET: { value: 'Chờ duyệt', color: 'orange' },
  KHONG_DUYET: { value: 'Không duyệt', color: 'red' },
}).column('color');

/**
 * `answer` takes the width that its label leaves, so a long reply wraps within the row.
 */
const styles = StyleSheet.create({
  period: { padding: WIDTH(16), borderRadius: WIDTH(8), backgroundColor: '#d9e3fe' },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: HEIGHT(24) },
  answer: { flex: 1 },
});
