import { StyleSheet, View } from 'react-native';

import type { News } from '@/common/components/cards/newsTexts';
import { TypeNew } from '@/common/components/cards/TypeNew';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { getWidth } from '@/core/utils/sizing';
import type { SavedItem } from '@/network/records/savedItems';

export type SubSwiperViewProps = { news: News; listItemSaved: SavedItem[]; onRefresh: () => void };

export function SubSwiperView({ news, listItemSaved, onRefresh }: SubSwiperViewProps) {
  const { content, newsWP } = news;
  const saved = listItemSaved.find(({ sourceId }) => sourceId === String(content.id));
  const open = () =>
    news.newsWP
      ? navigateScreen(APP_SCREEN.CHITIETTINTUCV2, { content: news.content })
      : navigateScreen(APP_SCREEN.CHITIETTINTUC, { content: news.content });
  return (
    <View style={styles.page}>
      <TypeNew
        {...news}
        title={newsWP ? news.content.title?.rendered : news.content.tieuDe}
        isSaved={Boolean(saved)}
        idSaved={saved?._id}
        onRefresh={onRefresh}
        onPress={open}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: getWidth(), alignItems: 'center' },
});
