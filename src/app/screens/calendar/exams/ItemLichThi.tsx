/*
 * Draws one exam as a card: the course as title, day, time, room and number of students as plain
 * facts, and two conditions and the exam's state as coloured badges. Two small components do the
 * drawing, and both show '--' for a missing value.
 */
import { StyleSheet, View } from 'react-native';

import { ListCard } from '@/common/components/cards/ListCard';
import { colorSchemeCongNoKey, colorSchemeKQHTKey, colorTrangThaiThi } from '@/core/constants/exams';
import { type TextKey, translate } from '@/core/i18n/translate';
import { withCode } from '@/core/utils/text';
import type { ExamScheduleEntry } from '@/network/records/calendar';
import { Badge, type BadgeScheme } from '@/platform/kit/Badge';
import { Text } from '@/platform/kit/Text';

/** One exam, with what decides whether the student may sit it. */
export function ItemLichThi({ data }: { data: ExamScheduleEntry }) {
  const { tenHocPhan, maHocPhan, ngayThi, gioThi, phong, soLuong } = data;
  const { dieuKienKetQuaHocTap, dieuKienCongNo, trangThai } = data;
  return (
    <ListCard title={withCode(tenHocPhan, maHocPhan)}>
      <View style={styles.row}>
        <Fact label="tavlo:Ngay" value={ngayThi} />
        <Fact label="tavlo:Gio" value={gioThi} />
      </View>
      <View style={styles.row}>
        <Fact label="tavlo:Phong_thi" value={phong} />
        <Fact label="tavlo:So_SV" value={soLuong} />
      </View>
      <View style={styles.row}>
        <State label="tavlo:KQHT" value={dieuKienKetQuaHocTap} schemes={colorSchemeKQHTKey} />
        <State label="tavlo:Debt" value={dieuKienCongNo} schemes={colorSchemeCongNoKey} />
      </View>
      <State label="tavlo:Trang_thai_thi" value={trangThai} schemes={colorTrangThaiThi} />
    </ListCard>
  );
}

/**
 * The fallback uses ||, so null, an empty text and the number 0 all appear as '--'.
 */
const Fact = ({ label, value }: { label: TextKey; value?: string | number }) => (
  <Text fontSize="xs" color="gray.500" style={styles.cell}>
    {translate(label)}: <Text color="black">{value || '--'}</Text>
  </Text>
);

/**
 * The schemes table is keyed by the very text that is shown, so a changed wording in the data also
 * needs a new key there.
 */
type StateProps = { label: TextKey; value?: string; schemes: Readonly<Record<string, BadgeScheme>> };

/**
 * A null value is looked up as ''. For a text that the table lacks, the scheme is undefined, and
 * the badge still shows the text.
 */
const State = ({ label, value, schemes }: StateProps) => (
  <View style={[styles.cell, styles.state]}>
    <Text fontSize="xs" color="gray.500">
      {translate(label)}:
    </Text>
    <Badge scheme={schemes[value ?? '']}>{value || '--'}</Badge>
  </View>
);

/**
 * Two cells share a row in equal halves, however long their texts are.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  cell: { flex: 1 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
