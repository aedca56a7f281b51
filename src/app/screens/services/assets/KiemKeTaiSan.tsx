/*
 * Lists the inventory rounds page by page and leads from each of them to its rooms. The screen
 * hands the loaded pages to the list, which draws one card for each round. Pressing a card passes
 * the whole round on, so the next screen has its id and dates without asking for them again.
 */
import { ListCard } from '@/common/components/cards/ListCard';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { formatDate } from '@/core/utils/dateText';
import { rowsOf } from '@/network/calls/answers';
import { getListDotKiemKeTaiSan } from '@/network/calls/assets';
import type { InventoryRound } from '@/network/records/assets';

/** The rounds in which the university's things are counted. */
export default function KiemKeTaiSan() {
  const rounds = usePagedList((page, limit) => rowsOf(getListDotKiemKeTaiSan({ page, limit })), []);
  return (
    <ScreenFrame title={translate('tavlo:Asset_inventory')}>
      <PagedList list={rounds} renderItem={({ item }) => <ItemDotKiemKeTaiSan item={item} />} />
    </ScreenFrame>
  );
}

/**
 * The param must be called `dotKiemKe`, since the screen of the rooms reads its round under that
 * name.
 */
const ItemDotKiemKeTaiSan = ({ item }: { item: InventoryRound }) => (
  <ListCard
    title={item.ten}
    lines={[
      ['Năm', item.nam],
      ['Thời gian bắt đầu', formatDate(item.thoiGianBatDau)],
      ['Thời gian kết thúc', formatDate(item.thoiGianKetThuc)],
    ]}
    onPress={() => navigateScreen(APP_SCREEN.PHONGKIEMKETAISAN, { dotKiemKe: item })}
  />
);
