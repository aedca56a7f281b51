/*
 * Lists the app's own articles page by page, with rows drawn by useArticleRow.
 */
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { rowsOf } from '@/network/calls/answers';
import { getTinTucByPage } from '@/network/calls/news';

import { useArticleRow } from './useArticleRow';

/** The app's own news: those of one topic, or all. */
export function DanhSachTinTucTavlo({ idTopic }: { idTopic?: string }) {
  const renderArticle = useArticleRow();
  // Another idTopic makes it a different list, hence the dependency. Without a topic no condition
  // is sent, and the articles of all topics come.
  const news = usePagedList(
    (page, limit) =>
      rowsOf(getTinTucByPage({ limit, page, sort: { ngayDang: -1 }, condition: idTopic ? { idTopic } : undefined })),
    [idTopic],
  );
  return <PagedList list={news} contentContainerStyle={{ paddingTop: 0 }} renderItem={renderArticle} />;
}
