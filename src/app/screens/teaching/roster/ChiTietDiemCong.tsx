/*
 * Shows one student's name and code above a table of bonus point entries. It fetches nothing: what
 * it shows comes from the route's diemInfor.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { type Column, Table } from '@/common/components/table/Table';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { Heading } from '@/platform/kit/Text';

import { ItemIconTitle } from '../classes/ItemIconTitle';

type Entry = { thoiGian?: string; soDiemCong?: number; ghiChu?: string };

/**
 * Merges this screen's params into the shared ScreenParams interface, which is what lets
 * ScreenProps<'CHITIETDIEMCONG'> type the route here.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    CHITIETDIEMCONG: {
      diemInfor: { name?: string; ma_dinh_danh?: string; diemCong?: { lichSuDiem?: Entry[] }[] };
    };
  }
}

/** When and for what a student got bonus points. */
export default function ChiTietDiemCong({ route: { params } }: ScreenProps<'CHITIETDIEMCONG'>) {
  // diemCong is a list, but only its first element is read for the table. If the list is missing
  // or empty, or that element has no lichSuDiem, the table gets no rows.
  const { name, ma_dinh_danh: code, diemCong } = params.diemInfor;
  return (
    <ScreenFrame title={translate('tavlo:Detail_t')}>
      <PageScroll>
        <Card style={styles.card}>
          <Heading fontSize="md">{name}</Heading>
          <ItemIconTitle label="Lớp-TTSV" content={code} />
        </Card>
        <Table columns={columns} rows={diemCong?.[0]?.lichSuDiem ?? []} />
      </PageScroll>
    </ScreenFrame>
  );
}

/**
 * An entry without soDiemCong shows 0, whereas a missing time or note is passed on as undefined.
 */
const columns: Column<Entry>[] = [
  { title: translate('tavlo:time'), width: 115, cell: ({ thoiGian }) => thoiGian },
  { title: translate('tavlo:Diem_cong'), width: 75, cell: ({ soDiemCong }) => soDiemCong ?? 0 },
  { title: translate('tavlo:Note'), width: 110, cell: ({ ghiChu }) => ghiChu },
];

const styles = StyleSheet.create({ card: { gap: 12 } });
