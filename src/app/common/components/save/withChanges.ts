import { deepEqual } from '@/core/store/deepEqual';

type AnyRecord = Record<string, unknown>;

/**
 * The stored record of now with what a form changed: `before` is what the form would have sent untouched, `after` what
 * it holds. The rest stays as it is stored, whoever saved it. Lists whose rows have an id are put together row by row.
 */
export const withChanges = <Stored>(stored: Stored, before: unknown, after: unknown): Stored =>
  merged(stored, before, after) as Stored;

function merged(stored: unknown, before: unknown, after: unknown): unknown {
  if (deepEqual(before, after)) return stored;
  if (isRecord(stored) && isRecord(before) && isRecord(after)) {
    // Emptied values go as null: the gateway keeps what isn't named.
    const changed = Object.keys({ ...before, ...after }).filter((name) => !deepEqual(before[name], after[name]));
    return {
      ...stored,
      ...Object.fromEntries(changed.map((name) => [name, merged(stored[name], before[name], after[name] ?? null)])),
    };
  }
  return hasIds(stored) && hasIds(before) && Array.isArray(after) ? mergedRows(stored, before, after) : after;
}

function mergedRows(stored: AnyRecord[], before: AnyRecord[], after: AnyRecord[]) {
  const find = (rows: AnyRecord[], row: AnyRecord) => rows.find((other) => idOf(other) && idOf(other) === idOf(row));
  const kept = stored.filter((row) => find(after, row) || !find(before, row));
  // What was taken away elsewhere comes back only where it was changed here.
  const added = after.filter((row) => !find(stored, row) && !deepEqual(row, find(before, row)));
  return [...kept.map((row) => merged(row, find(before, row), find(after, row) ?? find(before, row))), ...added];
}

const isRecord = (value: unknown): value is AnyRecord =>
  typeof value === 'object' && !!value && !Array.isArray(value) && !(value instanceof Date);

/** Answers on a form are known by their field's code. */
const idOf = ({ _id, id, ssoId, ma }: AnyRecord) => _id ?? id ?? ssoId ?? ma;
const hasIds = (value: unknown): value is AnyRecord[] =>
  Array.isArray(value) && value.every((row) => isRecord(row) && !!idOf(row));
