import { type ReactNode, useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { HtmlElement } from './safeHtml';
import { CELL_PADDING, columnWidths, layCells, sum } from './tableGrid';

type Props = { table: HtmlElement; width: number; borders: boolean; drawCell: (cell: HtmlElement) => ReactNode };

/** A table as wide as the content; one that needs more room scrolls sideways. */
export function HtmlTable({ table, width, borders, drawCell }: Props) {
  const rows = useMemo(() => layCells(table), [table]);
  const widths = useMemo(() => columnWidths(rows, width - 1), [rows, width]);
  return (
    <ScrollView horizontal scrollsToTop={false} showsHorizontalScrollIndicator={false}>
      <View style={borders && styles.frame}>
        {rows.map((row, index) => (
          <View key={index} style={styles.row}>
            {row.map(({ element, column, span, continued }) => (
              <View
                key={column}
                style={[
                  styles.cell,
                  borders && styles.line,
                  continued && styles.continued,
                  {
                    width: sum(widths.slice(column, column + span)),
                    backgroundColor: element.style.backgroundColor,
                  },
                ]}
              >
                {!continued && drawCell(element)}
              </View>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const LINE = '#C4C4C4';

const styles = StyleSheet.create({
  frame: { borderColor: LINE, borderRightWidth: 1, borderBottomWidth: 1 },
  row: { flexDirection: 'row' },
  cell: { paddingHorizontal: CELL_PADDING, paddingVertical: 6 },
  line: { borderColor: LINE, borderLeftWidth: 1, borderTopWidth: 1 },
  continued: { borderTopWidth: 0 },
});
