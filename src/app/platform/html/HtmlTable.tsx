import { type ReactNode, useMemo, useState } from 'react';
import { type Role, ScrollView, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { readAs } from '../kit/readAs';
import { type Block, wordsOf } from './blocks';
import { gradually } from './gradually';
import type { HtmlElement, HtmlNode } from './safeHtml';
import {
  CELL_PADDING,
  columnWidths,
  hasLines,
  layCells,
  partsOfTable,
  sum,
  type TableCell,
  type TableRow,
} from './tableGrid';
import { type Around, textStyleOf, within } from './tagStyles';

type Drawing = { layOut: (nodes: HtmlNode[], around: Around) => Block[]; draw: (blocks: Block[]) => ReactNode };
type Props = Drawing & { table: HtmlElement; around: Around; borders: boolean };
type Grid = Drawing & {
  widths: number[];
  lines: boolean;
  /** What stands above each column; nothing where a table only puts things in their places. */
  heads?: string[];
};

/** A table as wide as the content; one that needs more room scrolls sideways. */
export function HtmlTable({ table, around, borders, layOut, draw }: Props) {
  const rows = useMemo(() => layCells(table, around), [table, around]);
  const heads = useMemo(() => (hasLines(table) ? headsOf(rows, layOut) : undefined), [table, rows, layOut]);
  const lines = borders && !!heads;
  // Larger letters need wider columns, or words break.
  const fontScale = Math.max(useWindowDimensions().fontScale, 1);
  const widths = useMemo(
    () =>
      columnWidths(rows, (around.width - 1) / fontScale).map((width) =>
        Math.max(width, Math.min(width * fontScale, around.width)),
      ),
    [rows, around, fontScale],
  );
  const parts = useMemo(() => {
    const grid = { widths, lines, heads, layOut, draw };
    return partsOfTable(rows).map((part, index) =>
      part.length > 1 ? <Part key={index} rows={part} grid={grid} /> : <Row key={index} row={part[0]!} grid={grid} />,
    );
  }, [rows, widths, lines, heads, layOut, draw]);
  const caption = table.children.find((node) => typeof node !== 'string' && node.tag === 'caption') as HtmlElement;
  return (
    <>
      {caption && <View style={styles.caption}>{draw(layOut(caption.children, within(caption, around)))}</View>}
      {/* The edge of the page may be that of a column: nothing else would tell that there are more. */}
      {sum(widths) > around.width && <Text style={[textStyleOf(around), styles.hint]}>Vuốt ngang để xem cả bảng</Text>}
      <ScrollView horizontal scrollsToTop={false} persistentScrollbar>
        <View role={heads && 'table'} style={[{ backgroundColor: table.style.backgroundColor }, lines && styles.frame]}>
          {gradually(parts)}
        </View>
      </ScrollView>
    </>
  );
}

function headsOf(rows: TableRow[], layOut: Drawing['layOut']) {
  const heads: string[] = [];
  for (const { cells, around } of rows.filter(({ isHead }) => isHead)) {
    for (const { element, column, span } of cells) {
      const words = wordsOf(layOut(element.children, within(element, around, true)));
      for (let next = column; words && next < column + span; next += 1) heads[next] = words;
    }
  }
  return heads;
}

/** Rows that hold together by cells which reach down. */
function Part({ rows, grid }: { rows: TableRow[]; grid: Grid }) {
  const [heights, setHeights] = useState<number[]>([]);
  const [reaches, setReaches] = useState<Record<string, number>>({});
  const least = leastHeights(rows, heights, reaches);
  return rows.map((row, index) => (
    <View
      key={index}
      // What reaches down from a row stands above the rows below.
      style={{ minHeight: least[index], zIndex: rows.length - index }}
      onLayout={({ nativeEvent }) => {
        const { height } = nativeEvent.layout;
        // One that is only as high as it was made doesn't tell what it needs by itself.
        if (height > (least[index] ?? 0) + 1) setHeights((before) => Object.assign([...before], { [index]: height }));
      }}
    >
      <Row
        row={row}
        grid={grid}
        onReach={(column, height) => setReaches((before) => ({ ...before, [`${index} ${column}`]: height }))}
      />
    </View>
  ));
}

/** The last row that a cell reaches gets what the cell needs and the others don't give. */
function leastHeights(rows: TableRow[], heights: number[], reaches: Record<string, number>) {
  const least: number[] = [];
  rows.forEach(({ cells }, index) => {
    for (const { column, rows: count } of cells) {
      const last = Math.min(index + count, rows.length) - 1;
      const between = heights.slice(index, last + 1).map((height, i) => Math.max(height, least[index + i] ?? 0));
      const missing = (reaches[`${index} ${column}`] ?? 0) - sum(between);
      if (missing > 0 && between.length === last + 1 - index) least[last] = between.at(-1)! + missing;
    }
  });
  return least;
}

type RowProps = { row: TableRow; grid: Grid; onReach?: (column: number, height: number) => void };

function Row({ row: { cells, around, ground, isHead }, grid, onReach }: RowProps) {
  const { widths, lines, heads, layOut, draw } = grid;
  return (
    <View role={heads && 'row'} style={[styles.row, { backgroundColor: ground }]}>
      {cells.map((cell) => {
        const { element, column, span, rows, continued } = cell;
        const width = sum(widths.slice(column, column + span));
        const inner = within(element, around, true);
        const box: ViewStyle = { width, backgroundColor: element.style.backgroundColor };
        const blocks = layOut(element.children, { ...inner, width: width - CELL_PADDING * 2 - 1 });
        const content = !continued && draw(blocks);
        return (
          <View
            key={column}
            {...(heads && (isHead ? roleOf(cell, 'columnheader') : spoken(cell, heads, wordsOf(blocks))))}
            style={[styles.cell, lines && styles.line, continued && styles.continued, box]}
          >
            {onReach && rows > 1 && !continued ? (
              <View style={styles.reaching} onLayout={({ nativeEvent }) => onReach(column, nativeEvent.layout.height)}>
                {content}
              </View>
            ) : (
              content
            )}
          </View>
        );
      })}
    </View>
  );
}

/** Browsers tell by the roles what stands above a cell. Phones have to be told, also where it began in a row above. */
function spoken(cell: TableCell, heads: string[], words?: string) {
  const { element, column, span } = cell;
  const above = heads
    .slice(column, column + span)
    .filter(Boolean)
    .join(', ');
  // A heading within the table reaches over all of it.
  const hasHead = above && span < heads.length;
  return {
    ...roleOf(cell, element.tag === 'th' ? 'rowheader' : 'cell'),
    ...(words && hasHead && readAs(`${above}: ${words}`)),
  };
}

const roleOf = ({ span, rows, continued }: TableCell, role: Role) =>
  continued ? undefined : { role, 'aria-colspan': span, 'aria-rowspan': rows };

const LINE = '#C4C4C4';
const padding = { paddingHorizontal: CELL_PADDING, paddingVertical: 6 };

const styles = StyleSheet.create({
  caption: { marginBottom: 6 },
  hint: { marginBottom: 4, fontSize: 12, lineHeight: 18, color: '#6E7683' },
  frame: { borderColor: LINE, borderRightWidth: 1, borderBottomWidth: 1 },
  row: { flexGrow: 1, flexDirection: 'row' },
  cell: padding,
  line: { borderColor: LINE, borderLeftWidth: 1, borderTopWidth: 1 },
  continued: { borderTopWidth: 0 },
  reaching: { position: 'absolute', top: 0, left: 0, right: 0, ...padding },
});
