import type { HtmlElement, HtmlNode } from './safeHtml';

export type TableCell = {
  element: HtmlElement;
  column: number;
  span: number;
  /** The lower part of a cell that began in a row above. */
  continued: boolean;
};

export function layCells(table: HtmlElement): TableCell[][] {
  let reachingDown: { cell: TableCell; rowsLeft: number }[] = [];
  return rowsOf(table.children).map((row) => {
    const cells = reachingDown.map(({ cell }) => ({ ...cell, continued: true }));
    reachingDown = reachingDown.flatMap(({ cell, rowsLeft }) =>
      rowsLeft > 1 ? [{ cell, rowsLeft: rowsLeft - 1 }] : [],
    );
    let column = 0;
    for (const element of row.children) {
      if (!isCell(element)) continue;
      column = firstFree(cells, column);
      if (column >= MOST_COLUMNS) break;
      const { colspan = 1, rowspan = 1 } = element.attributes;
      const span = Math.min(colspan, MOST_COLUMNS - column);
      const cell = { element, column, span, continued: false };
      cells.push(cell);
      if (rowspan > 1) reachingDown.push({ cell, rowsLeft: rowspan - 1 });
      column += span;
    }
    return cells.sort((one, other) => one.column - other.column);
  });
}

const roomFor = (letters: number) => letters * LETTER + CELL_PADDING * 2 + 1;

/** How long a word is, in small letters: a capital takes the room of more than one. */
const lettersIn = (word: string) =>
  word.length + Array.from(word).filter((sign) => sign !== sign.toLowerCase()).length / 3;

/** No honest table is wider. */
const MOST_COLUMNS = 100;

/** Each column holds its longest word; what is left is shared by the length of the texts. Wider tables scroll. */
export function columnWidths(rows: TableCell[][], width: number): number[] {
  const columns: { text: number; word: number }[] = [];
  for (const { element, column, span } of rows.flat()) {
    const text = textOf(element);
    const word = Math.max(...text.split(/\s/).map(lettersIn));
    for (let next = column; next < column + span; next += 1) {
      const known = (columns[next] ??= { text: 4, word: 2 });
      known.text = Math.max(known.text, Math.min(text.length / span, LONGEST_TEXT));
      known.word = Math.max(known.word, Math.min(word / span, LONGEST_WORD));
    }
  }
  const needed = columns.map(({ word }) => roomFor(word));
  const left = width - sum(needed);
  // The table has to scroll anyway, so its columns can be wide enough for more than a word a line.
  if (left < 0) return columns.map(({ text, word }) => roomFor(Math.max(word, text / 2)));
  const whole = sum(columns.map(({ text }) => text));
  return columns.map(({ text }, column) => needed[column]! + (text / whole) * left);
}

export const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

export const CELL_PADDING = 8;

/** In letters: longer ones wrap or break. */
const LONGEST_TEXT = 24;
const LONGEST_WORD = 14;
/** As wide as most letters get. */
const LETTER = 9;

const rowsOf = (nodes: HtmlNode[]): HtmlElement[] =>
  nodes.flatMap((node) => {
    if (typeof node === 'string' || node.tag === 'caption') return [];
    return node.tag === 'tr' ? [node] : rowsOf(node.children);
  });

const isCell = (node: HtmlNode): node is HtmlElement => typeof node !== 'string' && /^t[dh]$/.test(node.tag);

function firstFree(cells: TableCell[], from: number): number {
  const taken = cells.find(({ column, span }) => column <= from && from < column + span);
  return taken ? firstFree(cells, taken.column + taken.span) : from;
}

const textOf = (node: HtmlNode): string => (typeof node === 'string' ? node : node.children.map(textOf).join(' '));
