import { StyleSheet } from 'react-native';

import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import { TabbarLong } from '@/common/components/tabs/TabbarLong';
import { matchesSearch } from '@/core/utils/text';
import { Text } from '@/platform/kit/Text';

const topics = ['Tin nổi bật', 'Tuyển sinh đại học chính quy', 'Không có tin', 'Lỗi mạng', 'Hợp tác quốc tế'];
const news = Array.from({ length: 34 }, (_, i) => `Bản tin số ${i + 1} của Trường Đại học Kỹ thuật và Quản trị`);

/** A list that is searched, filtered by tabs and loaded by the page. */
export default function ListGallery() {
  const search = useListSearch('Tên bản tin');
  return (
    <ScreenFrame title="Tin tức" search={search}>
      <TabbarCustome tabs={[{ title: 'Đang diễn ra' }, { title: 'Đã diễn ra' }]} />
      <TabbarLong tabs={topics.map((title, topic) => ({ title, page: <News topic={topic} typed={search.typed} /> }))} />
    </ScreenFrame>
  );
}

function News({ topic, typed }: { topic: number; typed: string }) {
  const list = usePagedList({
    fetchPage: async (page, limit) => {
      await new Promise((resolve) => {
        setTimeout(resolve, 600);
      });
      const found = topic === 2 ? [] : news.filter((title) => matchesSearch(title, typed));
      return topic === 3 ? undefined : found.slice((page - 1) * limit, page * limit);
    },
    deps: [topic, typed],
  });
  return (
    <PagedList list={list} keyExtractor={String} renderItem={({ item }) => <Text style={styles.news}>{item}</Text>} />
  );
}

const styles = StyleSheet.create({
  news: { padding: 16, marginBottom: 12, borderRadius: 8, backgroundColor: 'white' },
});
