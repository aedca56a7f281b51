import { deepEqual } from '@/core/store/deepEqual';

import { isEmpty } from '../fields/rules';

type AnyRecord = Record<string, unknown>;

/**
 * The stored record of now with what a form changed: `before` is what the form would have sent untouched, `after` what
 * it holds. The rest stays as it is stored, whoever saved it. Lists of texts, and those whose rows have an id, are put
 * together row by row.
 */
export const withChanges = <Stored>(stored: Stored, before: unknown, after: unknown): Stored =>
  merged(stored, before, after) as Stored;

/** A letter that was typed and removed leaves an empty text where there was nothing. */
const isUntouched = (before: unknown, after: unknown) =>
  deepEqual(before, after) || (isEmpty(before) && isEmpty(after));

function merged(stored: unknown, before: unknown, after: unknown): unknown {
  if (isUntouched(before, after)) return stored;
  if (isRecord(stored) && isRecord(before) && isRecord(after)) {
    // Emptied values go as null: the gateway keeps what isn't named.
    const changed = Object.keys({ ...before, ...after }).filter((name) => !isUntouched(before[name], after[name]));
    return {
      ...stored,
      ...Object.fromEntries(changed.map((name) => [name, merged(stored[name], before[name], after[name] ?? null)])),
    };
  }
  const canMerge = hasIds(stored) && hasIds(before) && Array.isArray(after);
  return canMerge && [stored, before, after].every(areDistinct) ? mergedRows(stored, before, after) : after;
}

function mergedRows(stored: unknown[], before: unknown[], after: unknown[]) {
  const isSame = (row: unknown) => (other: unknown) => isKnown(other) && idOf(other) === idOf(row);
  const find = (rows: unknown[], row: unknown) => rows.find(isSame(row));
  const kept = stored.filter((row) => after.some(isSame(row)) || !before.some(isSame(row)));
  // What was taken away elsewhere comes back only where it was changed here.
  const added = after.filter((row) => !stored.some(isSame(row)) && !deepEqual(row, find(before, row)));
  return [...kept.map((row) => merged(row, find(before, row), find(after, row) ?? find(before, row))), ...added];
}

const isRecord = (value: unknown): value is AnyRecord =>
  typeof value === 'object' && !!value && !Array.isArray(value) && !(value instanceof Date);

/** Answers on a form are known by their field's code, files by their address. */
const idOf = (row: unknown) => (isRecord(row) ? (row._id ?? row.id ?? row.ssoId ?? row.ma ?? row.url) : row);
const isKnown = (row: unknown) => !isEmpty(idOf(row));
const hasIds = (value: unknown): value is unknown[] => Array.isArray(value) && value.every(isKnown);

/** The same person may stand in two rows, each with a role. */
function areDistinct(rows: unknown[]) {
  const ids = rows.filter(isKnown).map(idOf);
  return new Set(ids).size === ids.length;
}
