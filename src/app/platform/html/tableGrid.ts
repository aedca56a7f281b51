import type { HtmlElement, HtmlNode } from './safeHtml';
import { type Around, within } from './tagStyles';

export type TableCell = {
  element: HtmlElement;
  column: number;
  span: number;
  /** How many rows it reaches down, its own included. */
  rows: number;
  /** The lower part of a cell that began in a row above. */
  continued: boolean;
};

export type TableRow = {
  cells: TableCell[];
  around: Around;
  /** Its own colour. */
  ground?: string;
  /** One of those at the top that say what stands below them. */
  isHead: boolean;
};

export function layCells(table: HtmlElement, around: Around): TableRow[] {
  let mayBeHead = true;
  let reachingDown: { cell: TableCell; rowsLeft: number }[] = [];
  return rowsOf(table.children, around).map(({ element: row, around: inRow }) => {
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
      const cell = { element, column, span, rows: rowspan, continued: false };
      cells.push(cell);
      if (rowspan > 1) reachingDown.push({ cell, rowsLeft: rowspan - 1 });
      column += span;
    }
    const isHead = mayBeHead && isHeadOf(cells);
    // A title can stand above the head. One of several rows has cells that reach over others.
    if (cells.length > 1) {
      mayBeHead = isHead && cells.some(({ span, rows, continued }) => !continued && (span > 1 || rows > 1));
    }
    return {
      isHead,
      cells: cells.sort((one, other) => one.column - other.column),
      around: inRow,
      ground: inRow.ground === around.ground ? undefined : inRow.ground,
    };
  });
}

/** Many authors don't mark the head: it is written in bold, or has a word for each of several columns. */
const isHeadOf = (cells: TableCell[]) =>
  cells.length > 1 &&
  (cells.every(({ element }) => isBold(element)) ||
    (cells.length > 2 && cells.every(({ element }) => hasLetters(element))));

const isBold = (node: HtmlNode): boolean =>
  typeof node === 'string'
    ? !node.trim()
    : /^(th|b|strong)$/.test(node.tag) || node.style.fontWeight === 'bold' || node.children.every(isBold);

const hasLetters = (node: HtmlNode): boolean =>
  typeof node === 'string' ? /[a-zà-ỹ]/i.test(node) : node.children.some(hasLetters);

/** Rows that a cell holds together stand in one part. */
export function partsOfTable(rows: TableRow[]): TableRow[][] {
  const parts: TableRow[][] = [];
  for (const row of rows) {
    if (row.cells.some(({ continued }) => continued)) parts.at(-1)?.push(row);
    else parts.push([row]);
  }
  return parts;
}

/** Mails and office programs also put things in their places with tables. Those have no lines. */
export function hasLines({ attributes, children }: HtmlElement) {
  const cells = rowsIn(children).flat();
  if (attributes.border || cells.some((cell) => cell.attributes.border)) return true;
  return attributes.border !== 0 && !cells.some((cell) => cell.children.some(holdsTable));
}

/** One that puts nothing beside anything else: its cells are read as paragraphs. */
export const isColumn = ({ attributes, children }: HtmlElement) =>
  !attributes.border &&
  rowsIn(children).every((cells) => cells.length < 2 && !cells.some((cell) => cell.attributes.border));

const rowsIn = (nodes: HtmlNode[]): HtmlElement[][] =>
  nodes.flatMap((node) => {
    if (typeof node === 'string') return [];
    return node.tag === 'tr' ? [node.children.filter(isCell)] : rowsIn(node.children);
  });

const holdsTable = (node: HtmlNode): boolean =>
  typeof node !== 'string' && !node.inline && (node.tag === 'table' || node.children.some(holdsTable));

/** No honest table is wider. */
const MOST_COLUMNS = 100;

/** Each column holds its longest word; what is left is shared by the length of the texts. Wider tables scroll. */
export function columnWidths(rows: TableRow[], width: number): number[] {
  const columns: { text: number; word: number }[] = [];
  for (const { element, column, span } of rows.flatMap((row) => row.cells)) {
    const { text, word } = needOf(element);
    for (let next = column; next < column + span; next += 1) {
      const known = (columns[next] ??= { text: 4 * LETTER, word: 2 * LETTER });
      known.text = Math.max(known.text, Math.min(text / span, LONGEST_TEXT));
      known.word = Math.max(known.word, word / span);
    }
  }
  const needed = columns.map(({ word }) => word + CELL_PADDING * 2 + 1);
  const left = width - sum(needed);
  // The table has to scroll anyway, so its columns can be wide enough for more than a word a line.
  if (left < 0) {
    return columns.map(
      ({ text, word }) => Math.max(word, Math.min(text, SHORT_TEXT), text * 0.6) + CELL_PADDING * 2 + 1,
    );
  }
  const whole = sum(columns.map(({ text }) => text));
  return columns.map(({ text }, column) => needed[column]! + (text / whole) * left);
}

/** The room for all of it in one line, and for what can't be broken. */
function needOf(node: HtmlNode): { text: number; word: number } {
  if (typeof node === 'string') {
    const word = Math.max(...node.split(/\s/).map(widthOf));
    return { text: node.length * LETTER, word: Math.min(word, LONGEST_WORD) };
  }
  const { tag, attributes, children } = node;
  if (tag === 'img' && !node.inline) {
    const width = Math.min(attributes.width ?? PICTURE, PICTURE);
    return { text: width, word: width };
  }
  const needs = children.map(needOf);
  return { text: sum(needs.map(({ text }) => text)), word: Math.max(0, ...needs.map(({ word }) => word)) };
}

/** A capital takes the room of more than one letter, and in long words the narrow ones make up for the wide. */
function widthOf(word: string) {
  const capitals = Array.from(word).filter((sign) => sign !== sign.toLowerCase()).length;
  return (Math.min(word.length, 10) + Math.max(word.length - 10, 0) * 0.85 + capitals / 3) * LETTER;
}

export const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

export const CELL_PADDING = 8;

/** As wide as most letters get. */
const LETTER = 9;
const SHORT_TEXT = 15 * LETTER;
/** Longer ones wrap or break. Mail addresses stay whole. */
const LONGEST_TEXT = 24 * LETTER;
const LONGEST_WORD = 26 * LETTER;
/** Wide enough to know a person by. */
const PICTURE = 120;

const rowsOf = (nodes: HtmlNode[], around: Around): { element: HtmlElement; around: Around }[] =>
  nodes.flatMap((node) => {
    if (typeof node === 'string' || node.tag === 'caption') return [];
    const inner = within(node, around);
    return node.tag === 'tr' ? [{ element: node, around: inner }] : rowsOf(node.children, inner);
  });

const isCell = (node: HtmlNode): node is HtmlElement => typeof node !== 'string' && /^t[dh]$/.test(node.tag);

function firstFree(cells: TableCell[], from: number): number {
  const taken = cells.find(({ column, span }) => column <= from && from < column + span);
  return taken ? firstFree(cells, taken.column + taken.span) : from;
}
