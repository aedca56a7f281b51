import { useLoad } from '@/common/components/load/useLoad';
import { StandIn } from '@/common/components/load/StandIn';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarLong } from '@/common/components/tabs/TabbarLong';
import { translate } from '@/core/i18n/translate';
import { loadNewsTopics, websiteCategoriesOf } from '@/network/calls/news';
import type { NewsTopic } from '@/network/records/news';

import { DanhSachTinTucTavlo } from './DanhSachTinTucTavlo';
import { WebsitePosts } from './DanhSachTinTucV2';

/** The news by topic. Some topics are categories of the public web site; then "all" are those of the web site. */
export default function TinTucSKV2() {
  const topics = useLoad(loadNewsTopics, []);
  return (
    <ScreenFrame title={translate('tavlo:News')}>
      {topics.hasFailed && <NotLoaded atEdge what="Chủ đề tin tức" onRetry={topics.reload} />}
      {topics.isLoading ? <StandIn for={topics} /> : <TabbarLong tabs={tabsOf(topics.data ?? [])} />}
    </ScreenFrame>
  );
}

/**
 * A web site topic without `idCategoryWp` falls back on its `_id`, so its tab still has one
 * category to ask for.
 */
function tabsOf(topics: NewsTopic[]) {
  const categories = websiteCategoriesOf(topics);
  return [
    { title: 'Tất cả', page: categories.length ? <WebsitePosts categories={categories} /> : <DanhSachTinTucTavlo /> },
    ...topics.map((topic) => ({
      title: topic.name || '--',
      page: topic.isTinTucWP ? (
        <WebsitePosts categories={[topic.idCategoryWp || topic._id]} />
      ) : (
        <DanhSachTinTucTavlo idTopic={topic._id} />
      ),
    })),
  ];
}
