import { memo } from 'react';
import { FlatList, type FlatListProps, type ListRenderItem, StyleSheet, View } from 'react-native';
import { LayoutAnimationConfig } from 'react-native-reanimated';

import { translate } from '@/core/i18n/translate';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Button } from '@/platform/kit/Button';
import { RefreshControl } from '@/platform/RefreshControl';

import { FailedView } from '../screen/FailedView';
import { ItemTrong } from '../screen/ItemTrong';
import { LoadMore } from '../screen/LoadMore';
import type { PagedRows } from './usePagedList';

type Props<Row> = Omit<
  FlatListProps<Row>,
  'data' | 'renderItem' | 'refreshing' | 'onRefresh' | 'refreshControl' | 'onEndReached'
> & {
  list: PagedRows<Row>;
  /** One that stays the same function spares all other rows when a page arrives. */
  renderItem: ListRenderItem<Row>;
  emptyText?: string;
};

/** Draws what `usePagedList` holds: pull to refresh, the next page near the end, and what stands in for rows. */
export function PagedList<Row>({ list, renderItem, emptyText, contentContainerStyle, ...props }: Props<Row>) {
  const isOutdated = list.isLoading && list.rows.length > 0;
  return (
    <FlatList
      style={[styles.list, isOutdated && styles.outdated]}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onEndReachedThreshold={0.5}
      windowSize={7}
      maxToRenderPerBatch={3}
      ListEmptyComponent={<NoRows list={list} emptyText={emptyText} />}
      ListFooterComponent={<Foot list={list} />}
      {...props}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      data={list.rows}
      renderItem={(row) => <RowView {...row} renderItem={renderItem as ListRenderItem<unknown>} />}
      onEndReached={() => void list.loadMore()}
      refreshControl={<RefreshControl refreshing={list.isRefreshing} onRefresh={() => void list.refresh()} />}
    />
  );
}

type RowProps = Parameters<ListRenderItem<unknown>>[0] & { renderItem: ListRenderItem<unknown> };

/** Rows further down come into view by scrolling. There they just stand: an entrance each would make the list stutter. */
const RowView = memo(function RowView({ renderItem, ...row }: RowProps) {
  return <LayoutAnimationConfig skipEntering={row.index >= FIRST_SCREEN}>{renderItem(row)}</LayoutAnimationConfig>;
});

const FIRST_SCREEN = 10;

type PartProps = { list: PagedRows<unknown>; emptyText?: string };

function NoRows({ list, emptyText }: PartProps) {
  if (list.isLoading) return <LoadMore padding={HEIGHT(56)} />;
  if (list.hasFailed) return <FailedView onRetry={() => void list.refresh()} />;
  return <ItemTrong content={emptyText} />;
}

function Foot({ list }: PartProps) {
  if (list.isLoadingMore) return <LoadMore />;
  if (!list.hasMoreFailed) return null;
  return (
    <View style={styles.foot}>
      <Button variant="ghost" onPress={() => void list.loadMore()}>
        {translate('tavlo:Try_again')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  outdated: { opacity: 0.5, pointerEvents: 'none' },
  content: { paddingHorizontal: WIDTH(16), paddingVertical: HEIGHT(16) },
  foot: { alignItems: 'center', paddingVertical: HEIGHT(8) },
});
