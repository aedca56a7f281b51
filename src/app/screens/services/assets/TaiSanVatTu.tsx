/*
 * Lists the assets page by page and opens the details of the one that is pressed. Each card gets a
 * single record, and that same record travels on as `data`, so the details start from what the
 * list has loaded.
 */
import { ListCard } from '@/common/components/cards/ListCard';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { rowsOf } from '@/network/calls/answers';
import { getListTaiSanVatTu } from '@/network/calls/assets';
import type { AssetRecord } from '@/network/records/assets';

/** The university's things. */
export default function TaiSanVatTu() {
  const assets = usePagedList((page, limit) => rowsOf(getListTaiSanVatTu({ page, limit })), []);
  return (
    <ScreenFrame title={translate('tavlo:Assets_and_supplies')}>
      <PagedList list={assets} renderItem={({ item }) => <ItemTaiSanVatTu item={item} />} />
    </ScreenFrame>
  );
}

/**
 * The type of an asset may be absent from its record; its line then has no value, while the card
 * is still drawn.
 */
const ItemTaiSanVatTu = ({ item }: { item: AssetRecord }) => (
  <ListCard
    title={item.ten}
    lines={[
      ['Mã tài sản', item.ma],
      ['Số hiệu', item.soHieuTSCD],
      ['Loại tài sản', item.loaiTaiSan?.ten],
    ]}
    onPress={() => navigateScreen(APP_SCREEN.CHITIETTAISANVATTU, { data: item })}
  />
);
