/*
 * Shows two histories of an asset, its transfers between units and its uses by people, through one
 * shared list. Each exported component supplies the call to ask and the lines to draw for an
 * entry; `History` adds the paging and restricts the question to the asset's code.
 */
import { ListCard, type ListCardProps } from '@/common/components/cards/ListCard';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { formatDate } from '@/core/utils/dateText';
import { rowsOf } from '@/network/calls/answers';
import { getListLichSuDieuChuyenTaiSan, getListLichSuSuDungTaiSan } from '@/network/calls/assets';
import type { PageQuery } from '@/network/http/types';
import type { AssetRecord, AssetTransferEntry, AssetUsageEntry } from '@/network/records/assets';

type Props = { item: AssetRecord };

/**
 * Both askers are defined outside the components because `ask` is a dependency of the paged list.
 * Written inline, they would be new functions at each drawing, and so a changed dependency each
 * time.
 */
const askTransfers = (query: PageQuery) => rowsOf(getListLichSuDieuChuyenTaiSan(query));
const askUses = (query: PageQuery) => rowsOf(getListLichSuSuDungTaiSan(query));

/** The units that had an asset. */
export const LichSuDieuChuyenTaiSan = ({ item }: Props) => (
  <History<AssetTransferEntry>
    item={item}
    ask={askTransfers}
    linesOf={(entry) => [
      ['Đơn vị đến', entry.tenDonViChuyenDen],
      ['Thời gian chuyển đến', formatDate(entry.thoiGianChuyenDen)],
      ['Thời gian chuyển đi', formatDate(entry.thoiGianChuyenDi)],
      ['Ghi chú', entry.ghiChu, 'whole'],
    ]}
  />
);

/** The people who used it. */
export const LichSuSuDungTaiSan = ({ item }: Props) => (
  <History<AssetUsageEntry>
    item={item}
    ask={askUses}
    linesOf={(entry) => [
      ['Người sử dụng', entry.tenNguoiSuDung],
      ['Thời gian bắt đầu sử dụng', formatDate(entry.thoiGianBatDauSuDung)],
      ['Thời gian kế thúc sử dụng', formatDate(entry.thoiGianKetThucSuDung)],
      ['Ghi chú', entry.ghiChu, 'whole'],
    ]}
  />
);

type HistoryProps<Entry> = Props & {
  ask: (query: PageQuery) => Promise<Entry[] | undefined>;
  /**
   * Used only for drawing and not a dependency of the loading, so the callers may pass it inline.
   */
  linesOf: (entry: Entry) => ListCardProps['lines'];
};

function History<Entry extends { _id?: string }>({ item: { ma }, ask, linesOf }: HistoryProps<Entry>) {
  // Being `async`, the function gives a promise in both cases, also for the empty list of an asset
  // without a code.
  const entries = usePagedList<Entry>(
    // Without a code, the question would be about all assets.
    async (page, limit) => (ma ? ask({ page, limit, condition: { maTaiSan: ma } }) : []),
    [ask, ma],
  );
  return (
    <PagedList
      list={entries}
      contentContainerStyle={{ paddingTop: 0 }}
      renderItem={({ item }) => <ListCard lines={linesOf(item)} />}
    />
  );
}
