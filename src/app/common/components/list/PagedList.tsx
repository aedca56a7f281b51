import { memo, type Ref, useImperativeHandle, useRef } from 'react';
import {
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';
import { LayoutAnimationConfig } from 'react-native-reanimated';

import { translate } from '@/core/i18n/translate';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Button } from '@/platform/kit/Button';
import { outOfReach } from '@/platform/kit/outOfReach';
import { ScrollView } from '@/platform/ScrollView';

import { PullToReload } from '../load/PullToReload';
import { StandIn } from '../load/StandIn';
import type { Load } from '../load/useLoad';
import { EndRoom } from '../screen/EndRoom';
import { LoadMore } from '../screen/LoadMore';
import { RowBoundary } from '../screen/RowBoundary';
import { useTopOfFound } from '../search/useTopOfFound';
import { idOf } from './repeats';
import type { PagedRows } from './usePagedList';

type Listed<Row> = Load<Row[]> & Partial<PagedRows<Row>>;

type Props<Row> = Omit<
  FlatListProps<Row>,
  | 'data'
  | 'renderItem'
  | 'onLayout'
  | 'onContentSizeChange'
  | 'refreshing'
  | 'onRefresh'
  | 'refreshControl'
  | 'onEndReached'
  | 'keyExtractor'
  | 'ListFooterComponent'
> & {
  ref?: Ref<FlatList<Row>>;
  /** From `usePagedList`, or from `useLoad` when the rows come all at once. */
  list: Listed<Row>;
  /** The rows to show when they aren't all, such as those that a search leaves. */
  data?: Row[];
  /** Tells rows apart: by their `_id` when left out. Those without a key are told apart by their place. */
  keyExtractor?: (row: Row, index: number) => string | undefined;
  /** One that stays the same function spares all other rows when a page arrives. */
  renderItem: ListRenderItem<Row>;
  emptyText?: string;
  /** Something is chosen that leaves only some rows: where it leaves none, the list says so. */
  isFiltered?: boolean;
};

/** Draws a loaded list: pull to refresh, the next page near the end, and what stands in for rows. */
export function PagedList<Row>(props: Props<Row>) {
  const {
    ref,
    list,
    data = list.data ?? list.earlier,
    keyExtractor = idOf,
    renderItem,
    emptyText,
    isFiltered,
    contentContainerStyle,
    ...others
  } = props;
  const isOutdated = !!list.earlier?.length;
  const view = useRef<FlatList<Row>>(null);
  useImperativeHandle(ref, () => view.current!, []);
  // Left at the end of longer rows, it would stand at the end of these and ask for page after page.
  useTopOfFound(view, list.subject);

  // The list tells its end anew whenever its foot changes, as it does with each failure.
  const goOn = () => {
    if (!list.hasMoreFailed) void list.loadMore?.();
  };
  const room = useRef(0);
  // Where there is nothing to scroll, the list doesn't notice that its end has come into view. Browsers take all height
  // from what another screen covers.
  const fillRoom = (height: number) => {
    if (height > 0 && height <= room.current) goOn();
  };
  return (
    <FlatList
      ref={view}
      {...outOfReach(isOutdated)}
      style={styles.list}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onEndReachedThreshold={0.5}
      windowSize={7}
      maxToRenderPerBatch={3}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={<StandIn for={list} emptyText={isFiltered ? NOTHING_FITS : emptyText} />}
      ListFooterComponent={
        <>
          <Foot list={list} />
          <EndRoom />
        </>
      }
      {...others}
      contentContainerStyle={[styles.content, isOutdated && styles.outdated, contentContainerStyle]}
      data={data}
      keyExtractor={(row, index) => keyExtractor(row, index) ?? String(index)}
      renderItem={(row) => <RowView {...row} renderItem={renderItem as ListRenderItem<unknown>} />}
      onLayout={({ nativeEvent }) => (room.current = nativeEvent.layout.height)}
      onContentSizeChange={(_, height) => fillRoom(height)}
      onEndReached={goOn}
      renderScrollComponent={renderScroll}
      refreshControl={<PullToReload of={list} />}
    />
  );
}

/**
 * Browsers tell the end of a scroll a moment late. A list that another screen covers by then would seem to stand at its
 * top, and come back with the rows from there.
 */
const renderScroll = ({ onScroll, ...props }: ScrollViewProps) => (
  <ScrollView {...props} onScroll={(event) => event.nativeEvent.layoutMeasurement.height > 0 && onScroll?.(event)} />
);

const NOTHING_FITS = 'Không có dữ liệu phù hợp với bộ lọc';

const Gap = () => <View style={styles.gap} />;

type RowProps = Parameters<ListRenderItem<unknown>>[0] & { renderItem: ListRenderItem<unknown> };

/** Rows further down come into view by scrolling. There they just stand: an entrance each would make the list stutter. */
const RowView = memo(function RowView(row: RowProps) {
  return (
    <RowBoundary of={row.item}>
      <LayoutAnimationConfig skipEntering={row.index >= FIRST_SCREEN}>
        <RowContent {...row} />
      </LayoutAnimationConfig>
    </RowBoundary>
  );
});

const RowContent = ({ renderItem, ...row }: RowProps) => renderItem(row);

const FIRST_SCREEN = 10;

function Foot({ list }: { list: Listed<unknown> }) {
  if (list.isLoadingMore) return <LoadMore />;
  if (!list.hasMoreFailed) return null;
  return (
    <View style={styles.foot}>
      <Button variant="ghost" onPress={() => void list.loadMore?.()}>
        {translate('tavlo:Try_again')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  outdated: { opacity: 0.5, pointerEvents: 'none' },
  content: { paddingHorizontal: WIDTH(16), paddingVertical: HEIGHT(16) },
  gap: { height: HEIGHT(12) },
  foot: { alignItems: 'center', paddingVertical: HEIGHT(8) },
});
