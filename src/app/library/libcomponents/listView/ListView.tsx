/*
 * Wraps FlatList, adding a refresh control and a guard that lets onLoadMore through only while
 * canLoadMore is true.
 */
import { FlatList, type FlatListProps } from 'react-native';

import { RefreshControl } from '@/platform/RefreshControl';

export type ListViewProps<Row> = Omit<FlatListProps<Row>, 'onRefresh' | 'refreshing'> & {
  canRefresh?: boolean;
  refreshing?: boolean;
  onRefresh?: () => void;
  canLoadMore?: boolean;
  onLoadMore?: () => void;
};

/** A list with pull to refresh and a call for more rows at its end. */
export function ListView<Row>(props: ListViewProps<Row>) {
  // What remains in list is spread last, so a caller's own refreshControl, onEndReached or
  // onEndReachedThreshold replaces the one set here.
  const { canRefresh = true, refreshing = false, onRefresh, canLoadMore = false, onLoadMore, ...list } = props;
  return (
    <FlatList
      refreshControl={canRefresh ? <RefreshControl refreshing={refreshing} onRefresh={onRefresh} /> : undefined}
      onEndReached={() => canLoadMore && onLoadMore?.()}
      onEndReachedThreshold={0.001}
      {...list}
    />
  );
}
