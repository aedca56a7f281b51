import { useCallback } from 'react';
import type { ListRenderItem } from 'react-native';

import { NewsCard } from '@/common/components/cards/NewsCard';
import type { NewsArticle } from '@/network/records/news';

import { useSavedMarks } from '../savedItems/useSavedMarks';

/** Draws the app's own news in a list. Stays the same function when a page arrives, which spares the rows above. */
export function useArticleRow() {
  const marks = useSavedMarks('TIN_TUC');
  return useCallback<ListRenderItem<NewsArticle>>(
    ({ item }) => <NewsCard news={{ content: item }} {...marks} />,
    [marks],
  );
}
