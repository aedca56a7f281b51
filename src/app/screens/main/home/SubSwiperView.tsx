/*
 * Wraps one news card in a page as wide as the app. ShowSwiper works out the current page by
 * dividing the scroll offset by that same width, so the two must agree.
 */
import { StyleSheet, View } from 'react-native';

import { NewsCard } from '@/common/components/cards/NewsCard';
import type { News } from '@/common/components/cards/newsTexts';
import type { SavedItem } from '@/network/records/savedItems';
import { useAppWidth } from '@/platform/device';

export type SubSwiperViewProps = { news: News; listItemSaved: SavedItem[]; onRefresh: () => void };

export const SubSwiperView = ({ news, listItemSaved, onRefresh }: SubSwiperViewProps) => (
  <View style={[styles.page, { width: useAppWidth() }]}>
    <NewsCard news={news} saved={listItemSaved} onRefresh={onRefresh} />
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
});
