import { memo, type ReactElement, type ReactNode, useMemo, useRef, useState } from 'react';
import {
  FlatList,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type RefreshControlProps,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { isWeb } from '@/platform/device';
import { Pressable } from '@/platform/kit/Pressable';
import { readAs } from '@/platform/kit/readAs';
import { Text } from '@/platform/kit/Text';

import { EdgeShade } from '../screen/EdgeShade';
import { EndRoom } from '../screen/EndRoom';
import { ItemTrong } from '../screen/ItemTrong';
import { RowBoundary } from '../screen/RowBoundary';
import { useTopOfFound } from '../search/useTopOfFound';
import { ItemInfor } from './ItemInfor';

export type Column<Row> = {
  title?: ReactNode;
  /** In design units. */
  width: number;
  /** A text or a number stands in the table's own type, "--" where there is none; anything else is drawn as it is. */
  cell: (row: Row, index: number) => ReactNode;
};

type Props<Row> = {
  columns: readonly Column<Row>[];
  rows: readonly Row[];
  /** The first column counts the rows. */
  isNumbered?: boolean;
  /** Of a row. Buttons and links within it keep their own. */
  onPress?: (row: Row, index: number) => void;
  /** For tables in which some rows have nothing to open. */
  canPress?: (row: Row) => boolean;
  /**
   * For long tables: it takes the room that is left on the screen, its rows scroll under the header, and only those in
   * view are drawn. Otherwise it is as high as its rows, for a page that scrolls.
   */
  fillsScreen?: boolean;
  /** Of a table that fills the screen. */
  refreshControl?: ReactElement<RefreshControlProps>;
  /** Of a table that fills the screen, around its rows. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Needed where cells hold a state of their own, such as a text field, and rows can come, go or change places. */
  keyExtractor?: (row: Row, index: number) => string;
};

/** Columns of given widths, which scroll sideways together. Without rows it says so. */
export function Table<Row>(props: Props<Row>) {
  const { rows, isNumbered = true, onPress, canPress, fillsScreen = false, refreshControl } = props;
  const { keyExtractor = byIndex, contentContainerStyle } = props;
  // Larger letters need wider columns, or numbers and words break.
  const { fontScale } = useWindowDimensions();
  const columns = useMemo(() => {
    const all = (isNumbered ? [numbers, ...props.columns] : props.columns) as readonly Column<unknown>[];
    const widthOf = ({ width }: Column<unknown>) => Math.max(width, Math.min(width * fontScale, SCREEN));
    return all.map((column) => ({ ...column, width: widthOf(column) }));
  }, [isNumbered, props.columns, fontScale]);
  const { isWider, hasMore, ...measure } = useWidths();
  const list = useRef<FlatList<Row>>(null);
  useTopOfFound(list);
  const renderRow = (row: Row, index: number) => (
    <RowBoundary of={row}>
      <TableRow
        row={row}
        index={index}
        columns={columns}
        onPress={canPress?.(row) === false ? undefined : (onPress as RowProps['onPress'])}
      />
    </RowBoundary>
  );

  if (!rows.length) {
    if (!fillsScreen) return <ItemTrong isSmall />;
    return (
      <ScrollView refreshControl={refreshControl}>
        <ItemTrong />
      </ScrollView>
    );
  }
  return (
    <View style={[styles.table, fillsScreen && styles.tall]}>
      <ScrollView
        horizontal
        scrollsToTop={false}
        keyboardShouldPersistTaps="handled"
        {...measure}
        // On phones, a table that fits would keep sideways swipes from the tabs around it. In browsers, one that can't
        // scroll would keep the page below it from scrolling.
        scrollEnabled={isWeb || isWider}
        scrollEventThrottle={50}
        showsHorizontalScrollIndicator={false}
        style={!fillsScreen && styles.short}
        contentContainerStyle={fillsScreen && styles.sides}
      >
        <View role="table">
          <Header columns={columns} />
          {fillsScreen ? (
            <FlatList
              ref={list}
              data={rows}
              keyExtractor={keyExtractor}
              renderItem={({ item, index }) => renderRow(item, index)}
              refreshControl={refreshControl}
              initialNumToRender={12}
              windowSize={5}
              automaticallyAdjustKeyboardInsets
              keyboardShouldPersistTaps="handled"
              showsVerticalScrollIndicator={false}
              ListFooterComponent={EndRoom}
              style={styles.fill}
              contentContainerStyle={[styles.end, contentContainerStyle]}
            />
          ) : (
            rows.map((row, index) => <View key={keyExtractor(row, index)}>{renderRow(row, index)}</View>)
          )}
        </View>
      </ScrollView>
      {hasMore && <EdgeShade at="right" />}
    </View>
  );
}

/** Whether what scrolls sideways is wider than its place, and whether more of it follows at the right. */
function useWidths() {
  const [isWider, setIsWider] = useState(false);
  const [hasMore, setHasMore] = useState(false);
  const known = useRef({ content: 0, place: 0, x: 0 });
  const learn = (change: Partial<typeof known.current>) => {
    const { content, place, x } = Object.assign(known.current, change);
    setIsWider(content > place + 1);
    setHasMore(content > x + place + 1);
  };
  return {
    isWider,
    hasMore,
    onContentSizeChange: (content: number) => learn({ content }),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => learn({ place: nativeEvent.layout.width }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => learn({ x: nativeEvent.contentOffset.x }),
  };
}

const numbers: Column<unknown> = { title: translate('tavlo:No'), width: 43, cell: (_, index) => index + 1 };

/** In design units. */
const SCREEN = 343;

const byIndex = (_: unknown, index: number) => String(index);

const Header = ({ columns }: { columns: readonly Column<unknown>[] }) => (
  <View role="row" style={styles.header}>
    {columns.map(({ title, width }, column) => (
      <View key={column} role="columnheader" style={[styles.headerCell, { width: WIDTH(width) }]}>
        {isText(title) ? <Text style={styles.title}>{title}</Text> : title}
      </View>
    ))}
  </View>
);

type RowProps = {
  row: unknown;
  index: number;
  columns: readonly Column<unknown>[];
  onPress?: (row: unknown, index: number) => void;
};

const TableRow = memo(function TableRow({ row, index, columns, onPress }: RowProps) {
  const contents = columns.map(({ cell }) => {
    const content = cell(row, index) ?? '';
    return content === '' ? '--' : content;
  });
  // Read as a whole, a row would keep what else can be pressed within it from screen readers.
  const isPlain = contents.every(isText);
  const reading = (content: string | number, at: number) => {
    const { title } = columns[at]!;
    return isText(title) ? `${title}: ${content}` : String(content);
  };
  const opener =
    isWeb && onPress ? contents.findIndex((content, at) => isText(content) && columns[at]!.cell !== numbers.cell) : -1;

  const cells = contents.map((content, at) => {
    const drawn = isText(content) ? <ItemInfor content={content} /> : content;
    return (
      <View
        key={at}
        role="cell"
        {...(isText(content) && !isPlain && readAs(reading(content, at)))}
        style={[styles.cell, { width: WIDTH(columns[at]!.width) }]}
      >
        {at === opener ? <View role="button">{drawn}</View> : drawn}
      </View>
    );
  });
  const rowProps = { ...(isPlain && readAs(contents.map(reading).join(', '))), style: styles.row, children: cells };
  if (!onPress) return <View role="row" {...rowProps} />;
  return (
    <Pressable
      accessible={false}
      // A browser's row can't be a button as well, but the first text in it can.
      {...(isWeb && { role: 'row', tabIndex: opener < 0 ? 0 : -1 })}
      hitSlop={0}
      onPress={() => onPress(row, index)}
      {...rowProps}
    />
  );
});

const isText = (content: ReactNode): content is string | number =>
  typeof content === 'string' || typeof content === 'number';

const styles = StyleSheet.create({
  table: { flexShrink: 1 },
  tall: { flexGrow: 1 },
  short: { flexGrow: 0 },
  sides: { paddingHorizontal: WIDTH(16) },
  fill: { flex: 1 },
  end: { paddingBottom: HEIGHT(20) },
  header: { flexDirection: 'row', marginBottom: HEIGHT(4), borderRadius: WIDTH(8), overflow: 'hidden' },
  headerCell: {
    minHeight: HEIGHT(42),
    paddingVertical: HEIGHT(6),
    paddingHorizontal: WIDTH(4),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgb(236, 237, 244)',
  },
  title: { textAlign: 'center', color: ThemeResources.colors.colorPink },
  row: {
    flexDirection: 'row',
    paddingVertical: HEIGHT(10),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'rgb(216, 218, 228)',
  },
  cell: { alignItems: 'center', justifyContent: 'center' },
});
