import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Button } from '@/platform/kit/Button';
import { RefreshControl } from '@/platform/RefreshControl';

import { FailedView } from '../screen/FailedView';
import { ItemTrong } from '../screen/ItemTrong';
import { LoadMore } from '../screen/LoadMore';
import type { PagedRows } from './usePagedList';

type Props<Row> = Omit<FlatListProps<Row>, 'data' | 'refreshing' | 'onRefresh' | 'refreshControl' | 'onEndReached'> & {
  list: PagedRows<Row>;
  emptyText?: string;
};

/** Draws what `usePagedList` holds: pull to refresh, the next page near the end, and what stands in for rows. */
export function PagedList<Row>({ list, emptyText, contentContainerStyle, ...props }: Props<Row>) {
  const isOutdated = list.isLoading && list.rows.length > 0;
  return (
    <FlatList
      style={[styles.list, isOutdated && styles.outdated]}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onEndReachedThreshold={0.5}
      ListEmptyComponent={<NoRows list={list} emptyText={emptyText} />}
      ListFooterComponent={<Foot list={list} />}
      {...props}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      data={list.rows}
      onEndReached={() => void list.loadMore()}
      refreshControl={<RefreshControl refreshing={list.isRefreshing} onRefresh={() => void list.refresh()} />}
    />
  );
}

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
