import { collection } from './collections';
import type { Person } from './data/people';
import { pageOf } from './query';
import type { Call, Routes } from './routes';
import { add, change, drop } from './rows';

/** A table that people keep themselves: its list by the page, additions, changes and deletions. */
export function table<Row extends { _id: string }>(
  path: `/${string}`,
  start: (owner: Person) => Row[],
  /** How a row is told, when that is more than what is kept. */
  told: (row: Row, call: Call) => Row = (row) => row,
): Routes {
  const rows = collection(start);
  return {
    [`GET ${path}/page`]: (call: Call) =>
      pageOf(
        rows.of(call).map((row) => told(row, call)),
        call,
      ),
    [`POST ${path}`]: (call: Call) => add(rows.of(call), call),
    [`PUT ${path}/:id`]: (call: Call) => change(rows.of(call), call),
    [`DELETE ${path}/:id`]: (call: Call) => drop(rows.of(call), call),
  };
}
