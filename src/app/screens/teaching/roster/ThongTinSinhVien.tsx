import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AddPlus, endsAboveAddPlus } from '@/common/components/buttons/AddPlus';
import { Loaded } from '@/common/components/load/Loaded';
import { PullToReload } from '@/common/components/load/PullToReload';
import { useLoad } from '@/common/components/load/useLoad';
import { memberOf } from '@/common/components/people/memberOf';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { type Column, Table } from '@/common/components/table/Table';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import { HEIGHT } from '@/core/utils/sizing';
import { rowsOf } from '@/network/calls/answers';
import { fetchDiemLHP } from '@/network/calls/bonusPoints';
import type { BonusPoint } from '@/network/records/bonusPoints';
import type { KnownMember } from '@/network/records/classes';

import { ModalBonusPoint } from './ModalBonusPoint';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THONGTINSINHVIEN: {
      idLHP: string;
      sinhVien: KnownMember;
      /** Called after each change. */
      onRefresh?: () => void;
    };
  }
}

/** The bonus points of one student in a class. */
export default function ThongTinSinhVien({ route: { params } }: ScreenProps<'THONGTINSINHVIEN'>) {
  const { idLHP, sinhVien, onRefresh } = params;
  const { sinhVienSsoId } = sinhVien;
  const points = useLoad(
    () => rowsOf(fetchDiemLHP(idLHP, { page: 1, limit: 100, condition: { sinhVienSsoId } })),
    [idLHP, sinhVienSsoId],
  );
  const [edited, setEdited] = useState<BonusPoint | 'new'>();
  return (
    <ScreenFrame title={memberOf(sinhVien).ten ?? translate('tavlo:Student')}>
      <Loaded of={points} style={styles.table}>
        {(rows) => (
          <Table
            fillsScreen
            columns={columns}
            rows={rows}
            onPress={setEdited}
            refreshControl={<PullToReload of={points} />}
            contentContainerStyle={endsAboveAddPlus}
          />
        )}
      </Loaded>
      <AddPlus onAdd={() => setEdited('new')} />
      {edited && (
        <ModalBonusPoint
          sinhVien={sinhVien}
          idLHP={idLHP}
          objPoint={edited === 'new' ? undefined : edited}
          hideDetail
          closeButton={() => setEdited(undefined)}
          onRefresh={() => {
            points.renew();
            onRefresh?.();
          }}
        />
      )}
    </ScreenFrame>
  );
}

const columns: Column<BonusPoint>[] = [
  { title: translate('tavlo:Diem_cong'), width: 75, cell: ({ diemCong }) => diemCong },
  { title: translate('tavlo:Note'), width: 110, cell: ({ chuThich }) => chuThich },
  { title: translate('tavlo:time'), width: 115, cell: ({ updatedAt }) => formatDate(updatedAt, DATE_TIME) },
];

const styles = StyleSheet.create({ table: { paddingTop: HEIGHT(16) } });
