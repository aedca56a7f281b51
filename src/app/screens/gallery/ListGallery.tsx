import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { SearchItem } from '@/common/components/search/SearchItem';
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import { TabbarLong } from '@/common/components/tabs/TabbarLong';
import { matchesSearch } from '@/core/utils/text';
import { Text } from '@/platform/kit/Text';

const topics = ['Tin nổi bật', 'Tuyển sinh đại học chính quy', 'Không có tin', 'Lỗi mạng', 'Hợp tác quốc tế'];
const news = Array.from({ length: 34 }, (_, i) => `Bản tin số ${i + 1} của Trường Đại học Kỹ thuật và Quản trị`);

/** A list that is searched, filtered by tabs and loaded by the page. */
export default function ListGallery() {
  const [typed, setTyped] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  return (
    <ScreenFrame
      title="Tin tức"
      right={<HeaderButton icon="search_normal" label="Tìm kiếm" onPress={() => setIsSearching(true)} />}
    >
      <TabbarCustome tabs={[{ title: 'Đang diễn ra' }, { title: 'Đã diễn ra' }]} />
      <TabbarLong tabs={topics.map((title, topic) => ({ title, page: <News topic={topic} typed={typed} /> }))} />
      <SearchItem
        visible={isSearching}
        placeholder="Tên bản tin"
        defaultValue={typed}
        onChangeValue={setTyped}
        onClose={() => setIsSearching(false)}
        onCancel={() => {
          setTyped('');
          setIsSearching(false);
        }}
      />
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
