import { createContext, type RefObject, use, useLayoutEffect } from 'react';
import type { FlatList } from 'react-native';

/** What the screen's lists and tables are searched for. */
export const SearchedText = createContext('');

/** Starts a list at its top with each change of the search, or of `subject`: the first hits would be out of sight. */
export function useTopOfFound<Row>(list: RefObject<FlatList<Row> | null>, subject?: object) {
  const typed = use(SearchedText);
  useLayoutEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [list, typed, subject]);
}
