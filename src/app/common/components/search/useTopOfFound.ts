import { createContext, type RefObject, use, useLayoutEffect } from 'react';
import type { FlatList } from 'react-native';

/** What the screen's lists and tables are searched for. */
export const SearchedText = createContext('');

/** Another one when something else was asked for, such as another semester. */
export const LoadedSubject = createContext<object | undefined>(undefined);

/** Starts a list at its top when the search changes, or what was asked for: its first rows would be out of sight. */
export function useTopOfFound<Row>(list: RefObject<FlatList<Row> | null>, ownSubject?: object) {
  const typed = use(SearchedText);
  const outerSubject = use(LoadedSubject);
  const subject = ownSubject ?? outerSubject;
  useLayoutEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [list, typed, subject]);
}
