/*
 * Lays out a table from ready-made cells: a header row and, under it, the data rows in a vertical
 * scroll view nested in a horizontal one. The header lies outside the inner one, so it stays put
 * while rows move up and down but goes along sideways. Header, rows and widths are matched by
 * position alone.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Text } from '@/platform/kit/Text';

type Props = {
  tableHead?: ReactNode[];
  /** Of the columns, for the header and the rows alike. */
  widthArr?: number[];
  /**
   * Null or undefined leaves the header standing with no rows. All rows given are mounted at once,
   * in view or not.
   */
  tableData?: ReactNode[][] | null;
  /** Of every row. */
  customeStyleData?: StyleProp<ViewStyle>;
  /**
   * Goes to the inner scroll view, around the rows and not the header.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** Columns of fixed widths: all of it scrolls sideways together, and the rows scroll up and down under the header. */
export function BaseTableComponent(props: Props) {
  // A column without an entry in `widthArr` gets an undefined width, so its cells size themselves
  // by their content and no longer line up. Keys are positions too: state within a cell stays with
  // its place when rows are reordered.
  const { tableHead = [], widthArr = [], tableData, customeStyleData, contentContainerStyle } = props;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      <View>
        <View style={styles.header}>
          {tableHead.map((cell, column) => (
            <View key={column} style={[styles.headerCell, { width: widthArr[column] }]}>
              {isText(cell) ? <Text style={[styles.text, styles.headerText]}>{cell}</Text> : cell}
            </View>
          ))}
        </View>
        <ScrollView
          nestedScrollEnabled
          automaticallyAdjustKeyboardInsets
          bounces={false}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={contentContainerStyle}
        >
          {tableData?.map((row, index) => (
            <View key={index} style={[styles.row, customeStyleData]}>
              <View style={styles.cells}>
                {row.map((cell, column) => (
                  <View key={column} style={[styles.cell, { width: widthArr[column] }]}>
                    {isText(cell) ? <Text style={[styles.text, styles.cellText]}>{cell}</Text> : cell}
                  </View>
                ))}
              </View>
            </View>
          ))}
        </ScrollView>
      </View>
    </ScrollView>
  );
}

/**
 * React Native throws on bare text in a `View`, so strings and numbers get a `Text` around them.
 * Zero counts as text and is shown as 0; elements and null pass through unchanged.
 */
const isText = (cell: ReactNode) => typeof cell === 'string' || typeof cell === 'number';

const styles = StyleSheet.create({
  header: { flexDirection: 'row', borderRadius: WIDTH(8), overflow: 'hidden' },
  headerCell: {
    minHeight: HEIGHT(42),
    paddingVertical: HEIGHT(6),
    paddingHorizontal: WIDTH(4),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgb(236, 237, 244)',
  },
  row: { marginTop: HEIGHT(20) },
  cells: { flexDirection: 'row', overflow: 'hidden' },
  cell: { alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
  headerText: { color: ThemeResources.colors.colorPink },
  cellText: { color: ThemeResources.colors.black0, paddingVertical: HEIGHT(10) },
});
