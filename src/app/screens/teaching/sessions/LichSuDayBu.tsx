import { useState } from 'react';

import { ListCard } from '@/common/components/cards/ListCard';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ModalChiTietNhanSu } from '@/common/components/rows/ModalChiTietNhanSu';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { DATE_TIME, type DateValue, formatDate } from '@/core/utils/dateText';
import { infoDoiLichHoc } from '@/core/utils/status';
import { rowsOf } from '@/network/calls/answers';
import { getLichSuDangKyDayBu } from '@/network/calls/sessions';
import type { MakeUpRegistration } from '@/network/records/classes';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    LICHSUDAYBU: { /** The class's code; without one, all classes. */ tenDayBu?: string };
  }
}

const PAGE_SIZE = 20;

/** The make-up sessions that a lecturer has asked for, and what became of them. */
export default function LichSuDayBu({ route: { params } }: ScreenProps<'LICHSUDAYBU'>) {
  const { tenDayBu } = params;
  const list = usePagedList(
    (page, limit) => rowsOf(getLichSuDangKyDayBu({ page, limit, condition: { tenLopHocPhan: tenDayBu } })),
    [tenDayBu],
    { limit: PAGE_SIZE },
  );
  const [chosen, setChosen] = useState<MakeUpRegistration>();
  return (
    <ScreenFrame title={translate('tavlo:Lich_su_dang_ky_day_bu')}>
      <PagedList list={list} renderItem={({ item }) => <ItemThongTinDayBu item={item} onPress={setChosen} />} />
      <ModalChiTietNhanSu
        isVisible={!!chosen}
        closeButton={() => setChosen(undefined)}
        missing="--"
        data={chosen ? detailsOf(chosen) : []}
      />
    </ScreenFrame>
  );
}

type ItemProps = { item: MakeUpRegistration; onPress: (item: MakeUpRegistration) => void };

function ItemThongTinDayBu({ item, onPress }: ItemProps) {
  const { label, type } = infoDoiLichHoc(item.trangThai);
  return (
    <ListCard
      status={{ text: label, scheme: type }}
      title={heldAt(item)}
      lines={[
        [translate('tavlo:Replace_lesson'), madeUpAt(item)],
        [translate('tavlo:Reason'), item.lyDoDuyet || '--'],
        [translate('tavlo:Classroom'), roomOf(item)],
      ]}
      onPress={() => onPress(item)}
    />
  );
}

const timeText = (day: DateValue, first = 0, last = 0) =>
  `Ngày ${formatDate(day) ?? '--'}, tiết ${first || '--'} - ${last || '--'}`;

const heldAt = ({ tkb }: MakeUpRegistration) => timeText(tkb?.ngay, tkb?.tietBatDau, tkb?.tietKetThuc);
const madeUpAt = ({ ngayMoi, tietBatDauMoi, tietKetThucMoi }: MakeUpRegistration) =>
  timeText(ngayMoi, tietBatDauMoi, tietKetThucMoi);
const roomOf = ({ maPhongHocMoi, tkb }: MakeUpRegistration) => maPhongHocMoi || tkb?.phongHoc || '--';

function detailsOf(item: MakeUpRegistration) {
  const { label, type } = infoDoiLichHoc(item.trangThai);
  return [
    { label: translate('tavlo:Lesson'), value: heldAt(item) },
    { label: translate('tavlo:Replace_lesson'), value: madeUpAt(item) },
    { label: translate('tavlo:Classroom'), value: roomOf(item) },
    { label: translate('tavlo:Teacher'), value: item.tenNhanSu },
    { label: translate('tavlo:Status'), value: label, scheme: type },
    { label: translate('tavlo:Reason'), value: item.lyDoDuyet },
    { label: translate('tavlo:Update'), value: formatDate(item.updatedAt, DATE_TIME) },
    { label: translate('tavlo:Note'), value: item.ghiChuDuyet },
  ];
}
