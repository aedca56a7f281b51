/*
 * Answers list requests from rows in memory, much as a database would. A query string becomes an
 * object of parsed values; rows are then chosen by its condition and filters, sorted and cut into
 * a page. Both ways of choosing end in the same comparison helpers, which work on values turned
 * into text. A row that lacks the field asked for is kept, and when all rows lack it, a note is
 * logged once.
 */
import type { DayPeriod } from '@/network/records/common';
import type { Call, Fields } from './routes';

type Filter = { field: string; operator: string; values: unknown[]; active?: boolean };

/** Reads a query as the gateway does: JSON values are parsed, "name[0]" entries become a list. */
export function readQuery(search: URLSearchParams): Fields {
  const query: Fields = {};
  for (const [key, text] of search) {
    // The number in the brackets is dropped: entries join the list in the order they are sent. A
    // plain key that is repeated keeps its last value.
    const list = /^(.+)\[\d+\]$/.exec(key)?.[1];
    if (list) query[list] = [...((query[list] as unknown[]) ?? []), parsed(text)];
    else query[key] = parsed(text);
  }
  return query;
}

function parsed(text: string): unknown {
  // Only text that looks like a list or an object is parsed, so "20241" remains a string. Broken
  // JSON is kept as text too.
  if (!/^[[{]/.test(text)) return text;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** One page of the rows that fit the call's condition and filters, in the order that it asks for. */
export function pageOf<Row extends object>(rows: Row[], { query }: Call) {
  // Missing, zero or non-numeric values fall back to page 1 and 10 rows.
  const page = Number(query.page) || 1;
  const limit = Number(query.limit) || 10;
  const fitting = sorted(selected(rows, query), query.sort as Record<string, 1 | -1> | undefined);
  // `total` counts all fitting rows, not just those of this page.
  return { result: fitting.slice((page - 1) * limit, page * limit), total: fitting.length, page, limit };
}

export function selected<Row extends object>(rows: Row[], query: Fields): Row[] {
  const condition = (query.condition ?? {}) as Fields;
  // An empty one stands where nothing is chosen.
  const filters = ((query.filters ?? []) as Filter[]).filter(({ field, active }) => field && active !== false);
  // Names starting with "$" are operators such as $or, not fields, so they aren't looked up in the
  // rows.
  const asked = [
    ...Object.keys(condition).filter((field) => !field.startsWith('$')),
    ...filters.map(({ field }) => field),
  ];
  for (const field of asked) sayOnceIfMissing(rows, field);
  return rows.filter((row) => fits(row, condition) && filters.every((filter) => passes(row, filter)));
}

/**
 * Lives as long as the process, so a repeated request doesn't log the same text again.
 */
const missing = new Set<string>();

/** Rows here hold only what the app shows. A field that all of them lack hides nothing, which may be a mistake. */
function sayOnceIfMissing<Row extends object>(rows: Row[], field: string) {
  if (!rows.length || rows.some((row) => valueAt(row, field) !== undefined)) return;
  const text = `A list is narrowed by "${field}", which its rows lack: ${Object.keys(rows[0] ?? {}).join(', ')}`;
  if (!missing.has(text)) console.log(text);
  missing.add(text);
}

/** The entries that touch the range of the path. */
export const within = <Entry extends DayPeriod>(entries: Entry[], { params: { from = '', to = '' } }: Call) =>
  entries.filter(
    ({ tuNgay = '', denNgay = '', thoiGianBatDau = tuNgay, thoiGianKetThuc = denNgay }) =>
      thoiGianKetThuc >= from && thoiGianBatDau <= to,
  );

/**
 * Only the first entry of the order counts. `toSorted` leaves the caller's list as it was, though
 * without an order that very list is returned. Numeric comparison puts "K9" before "K10", and a
 * direction of -1 turns the result round.
 */
function sorted<Row extends object>(rows: Row[], order: Record<string, 1 | -1> = {}): Row[] {
  const [field, direction] = Object.entries(order)[0] ?? [];
  if (!field) return rows;
  const text = (row: Row) => textOf(valueAt(row, field) ?? '');
  return rows.toSorted((a, b) => text(a).localeCompare(text(b), 'vi', { numeric: true }) * Number(direction));
}

/**
 * All entries must hold, and $or and $and recurse into their parts. Since a lacking field passes,
 * a part of $or that names one makes the whole $or true.
 */
function fits(row: object, condition: Fields): boolean {
  return Object.entries(condition).every(([field, wanted]) => {
    if (field === '$or') return (wanted as Fields[]).some((part) => fits(row, part));
    if (field === '$and') return (wanted as Fields[]).every((part) => fits(row, part));
    const value = valueAt(row, field);
    return value === undefined || meets(value, wanted);
  });
}

/**
 * Ranges compare text character by character, which orders dates written as 2024-05-09 correctly.
 */
const operators: Record<string, (value: unknown, wanted: unknown, all: Fields) => boolean> = {
  $eq: same,
  $ne: (value, wanted) => !same(value, wanted),
  $in: (value, wanted) => (wanted as unknown[]).some((one) => same(value, one)),
  $nin: (value, wanted) => !(wanted as unknown[]).some((one) => same(value, one)),
  $gte: (value, wanted) => textOf(value) >= textOf(wanted),
  $gt: (value, wanted) => textOf(value) > textOf(wanted),
  $lte: (value, wanted) => textOf(value) <= textOf(wanted),
  $lt: (value, wanted) => textOf(value) < textOf(wanted),
  $not: (value, wanted) => !meets(value, wanted),
  // The flags stand beside the pattern as $options, hence the third argument with the whole
  // condition.
  $regex: (value, wanted, all) => new RegExp(textOf(wanted), textOf(all.$options ?? '')).test(textOf(value)),
  $options: () => true,
};

/**
 * A plain value or null means equality. An object's operators must all hold, and a name that isn't
 * in the table passes.
 */
function meets(value: unknown, wanted: unknown): boolean {
  if (wanted === null || typeof wanted !== 'object') return same(value, wanted);
  return Object.entries(wanted).every(([name, part]) => operators[name]?.(value, part, wanted as Fields) ?? true);
}

function passes(row: object, { field, operator, values }: Filter): boolean {
  const value = valueAt(row, field);
  if (value === undefined) return true;
  const [first, last] = values;
  if (operator === 'in') return values.some((one) => same(value, one));
  if (operator === 'contain') return textOf(value).toLowerCase().includes(textOf(first).toLowerCase());
  // Both ends belong to the range: from 2024-05-02 on, 2024-05-01 fails and 2024-05-09 passes.
  if (operator === 'between') return textOf(value) >= textOf(first) && textOf(value) <= textOf(last);
  // Other operators borrow the table above, so "eq" becomes {$eq: first}; further values are
  // ignored.
  return meets(value, { [`$${operator}`]: first });
}

/**
 * A list matches when one of its entries does, so $ne holds only if none does.
 */
function same(value: unknown, wanted: unknown): boolean {
  return Array.isArray(value) ? value.some((one) => same(one, wanted)) : textOf(value) === textOf(wanted);
}

/** Of a list, the values of all its entries. */
const valueAt = (row: object, path: string) =>
  path
    .split('.')
    .reduce<unknown>(
      (value, name) =>
        Array.isArray(value) ? value.map((entry: Fields) => entry[name]) : (value as Fields | undefined)?.[name],
      row,
    );

/**
 * Strings stay unquoted and the rest becomes JSON, so the number 1 equals the text "1".
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value ?? ''));
