/*
 * Lists the notices of one class page by page. The kind of class picks the call, and only the one
 * for `LOP_HC` is given a filter by sender and class name; the other gets just the class id and
 * the page.
 */
import { ListCard } from '@/common/components/cards/ListCard';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { LOAI_LOP } from '@/core/constants/classes';
import { formatDate } from '@/core/utils/dateText';
import { rowsOf } from '@/network/calls/answers';
import { apiGetThongBaoGui, apiGetThongBaoGuiTC } from '@/network/calls/classNotices';

import type { OlderClass } from './ThongBaoSVNhan';

/** What a lecturer sent to a class. */
export function ThongBaoDaGui({ itemLopHC, loaiLop, senderId = '' }: OlderClass & { senderId?: string }) {
  const { id, tenLop = '' } = itemLopHC;
  const notices = usePagedList(
    (page, limit) =>
      rowsOf(
        loaiLop === LOAI_LOP.LOP_HC
          ? apiGetThongBaoGui({ limit, page, cond: { senderID: senderId, danhSachMaLopHanhChinh: tenLop } }, id)
          : apiGetThongBaoGuiTC({ id, limit, page }, id),
      ),
    [id, tenLop, loaiLop, senderId],
    { endsAtEmptyPage: true },
  );
  // `formatDate` may give nothing, and '--' then stands in for the date, as in 'VUXA, ngày --'.
  return (
    <PagedList
      list={notices}
      emptyText="Không có thông báo"
      contentContainerStyle={{ paddingTop: 0 }}
      renderItem={({ item: { title, content, createdAt } }) => (
        <ListCard title={title} lines={[content, `VUXA, ngày ${formatDate(createdAt) ?? '--'}`]} />
      )}
    />
  );
}
