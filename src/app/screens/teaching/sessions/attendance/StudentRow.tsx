import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { PersonRow } from '@/common/components/people/PersonRow';
import type { AttendanceEntry } from '@/network/records/classes';

import type { MarkedEntry } from './useAttendance';
import { ViewDiemDanhSV } from './ViewDiemDanhSV';

type Props = MarkedEntry & { number: number; onMark: (entry: AttendanceEntry) => void };

/** A student with the buttons to mark them. Given single values, it is drawn anew only when one of them changes. */
export const StudentRow = memo(function StudentRow(props: Props) {
  const { number, hoTenUser, idUser, maUser, trangThai, sending, refused, onMark } = props;
  return (
    <Card style={styles.row}>
      <View style={styles.person}>
        <PersonRow number={number} name={hoTenUser} code={maUser} />
      </View>
      <ViewDiemDanhSV
        label={hoTenUser}
        value={trangThai}
        sending={sending}
        refused={refused}
        onChange={(state) => onMark({ hoTenUser, idUser, maUser, trangThai: state })}
      />
    </Card>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  // Where the name would break into more than two lines, the buttons stand below it.
  person: { flexGrow: 1, flexShrink: 1, flexBasis: 140 },
});
