/*
 * Pages through the contracts whose `loaiDanhMucHopDong` is 'Hợp đồng cơ hữu' and draws a card for
 * each. A press hands the whole row to the detail screen as `data`, so that screen receives the
 * record as this list got it.
 */
import { ListCard } from '@/common/components/cards/ListCard';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { DATE } from '@/core/utils/dateText';
import { rowsOf } from '@/network/calls/answers';
import { getDanhSachHopDong } from '@/network/calls/contracts';
import type { LabourContract } from '@/network/records/contracts';

/** The own labour contracts. */
export default function HopDong() {
  // The condition is fixed and the fetcher reads nothing from the component but the page and limit
  // it is given, hence the empty dependency list.
  const contracts = usePagedList(
    (page, limit) => rowsOf(getDanhSachHopDong({ page, limit, condition: { loaiDanhMucHopDong: 'Hợp đồng cơ hữu' } })),
    [],
  );
  return (
    <ScreenFrame title={translate('tavlo:Contract')}>
      <PagedList list={contracts} renderItem={({ item }) => <ItemHopDong item={item} />} />
    </ScreenFrame>
  );
}

/**
 * `loaiHopDong` may be missing, and then the title is undefined.
 */
const ItemHopDong = ({ item }: { item: LabourContract }) => (
  <ListCard
    status={{ text: item.trangThaiHopDong, scheme: 'orange' }}
    title={item.loaiHopDong?.ten}
    lines={[['Số hợp đồng', item.soHopDong]]}
    period={{ thoiGianBatDau: item.tuNgay, thoiGianKetThuc: item.denNgay }}
    periodFormat={DATE}
    onPress={() => navigateScreen(APP_SCREEN.CHITIETHOPDONG, { data: item })}
  />
);
