/*
 * Shows a sample news screen in which typed text, topic tabs and paged loading act together. The
 * screen holds the search state and passes the typed text down to a News list for each topic. News
 * answers page requests from an in-memory array after a delay, so no server is needed. A topic's
 * position in the array, not its title, decides whether its list has items, finds nothing or gets
 * no page.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { HeaderFilter } from '@/common/components/filters/HeaderFilter';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import { TabbarLong } from '@/common/components/tabs/TabbarLong';
import { matchesSearch } from '@/core/utils/text';
import { Text } from '@/platform/kit/Text';

const kinds = [
  { label: 'Tất cả', value: '' },
  { label: 'Lịch chung', value: 'chung', color: 'rgba(8, 140, 206, 0.7)' },
  { label: 'Lịch Ban Giám đốc', value: 'lanhDao', color: 'rgba(240, 49, 52, 0.7)' },
  { label: 'Lịch trưởng, phó, phụ trách đơn vị', value: 'donVi', color: 'rgba(187, 77, 221, 0.7)' },
];
/**
 * The order carries meaning: News tests for index 2 (no items) and index 3 (no page), so a topic
 * inserted before them would move those cases onto other titles.
 */
const topics = ['Tin nổi bật', 'Tuyển sinh đại học chính quy', 'Không có tin', 'Lỗi mạng', 'Hợp tác quốc tế'];
const news = Array.from({ length: 70 }, (_, i) => `Bản tin số ${i + 1} của Trường Đại học Kỹ thuật và Quản trị`);

/** A list that is searched, filtered by tabs and loaded by the page. */
export default function ListGallery() {
  const search = useListSearch('Tên bản tin');
  const [kind, setKind] = useState('');
  return (
    <ScreenFrame
      title="Tin tức"
      search={search}
      right={<HeaderFilter choices={kinds} value={kind} onChange={setKind} />}
    >
      <TabbarCustome tabs={[{ title: 'Đang diễn ra' }, { title: 'Đã diễn ra' }]} />
      <TabbarLong tabs={topics.map((title, topic) => ({ title, page: <News topic={topic} typed={search.typed} /> }))} />
    </ScreenFrame>
  );
}

function News({ topic, typed }: { topic: number; typed: string }) {
  // The loader closes over topic and typed, which is why both are also passed as the dependency
  // list.
  const list = usePagedList(
    async (page, limit) => {
      await new Promise((resolve) => {
        setTimeout(resolve, 600);
      });
      const found = topic === 2 ? [] : news.filter((title) => matchesSearch(title, typed));
      // Pages count from 1: with a limit of 20, page 2 is slice(20, 40) and page 4 holds the last
      // 10 of the 70 items. A page past the end is an empty array, which differs from the
      // undefined of topic 3.
      return topic === 3 ? undefined : found.slice((page - 1) * limit, page * limit);
    },
    [topic, typed],
  );
  return (
    <PagedList list={list} keyExtractor={String} renderItem={({ item }) => <Text style={styles.news}>{item}</Text>} />
  );
}

const styles = StyleSheet.create({
  news: { padding: 16, borderRadius: 8, backgroundColor: 'white' },
});
