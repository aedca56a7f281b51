import { deepEqual } from '@/core/store/deepEqual';

import { isEmpty } from '../fields/rules';

type AnyRecord = Record<string, unknown>;

/** Names of values that mean something only together, such as the parts of an address. */
export type Together = readonly (readonly string[])[];

/**
 * What an edit sends: the record as it is stored by now, with what the person changed from `before` to `after`. The rest
 * stays, whoever saved it. Emptied values go as null, since the gateway keeps what isn't named.
 *
 * Values that belong together go together, and lists as they were left. Only where somebody else has changed a list, too,
 * the two are put together row by row, if the rows can be told apart.
 */
export const withChanges = <Body>(stored: Body, before: Body, after: Body, together: Together = []): Body =>
  merged(stored, before, after, together) as Body;

/** A letter that was typed and removed leaves an empty text where there was nothing. */
const isSame = (one: unknown, other: unknown) => deepEqual(one, other) || (isEmpty(one) && isEmpty(other));

function merged(stored: unknown, before: unknown, after: unknown, together: Together): unknown {
  if (isSame(before, after)) return stored;
  if (isRecord(stored) && isRecord(before) && isRecord(after)) return mergedRecord(stored, before, after, together);
  const lists = [stored, before, after];
  if (isSame(stored, before) || !lists.every(Array.isArray)) return after;
  return lists.every(hasIds) ? mergedRows(lists.map(byId) as Rows, together) : withAdded(lists as unknown[][]);
}

/** Of rows without ids, only those can be told that somebody has added to all that there were. */
function withAdded([stored = [], before = [], after = []]: unknown[][]) {
  const isIn = (rows: unknown[]) => (row: unknown) => rows.some((one) => deepEqual(one, row));
  const added = stored.filter((row) => !isIn(before)(row));
  // One of two equal rows may have been changed, too.
  return added.length === stored.length - before.length
    ? [...after, ...added.filter((row) => !isIn(after)(row))]
    : after;
}

function mergedRecord(stored: AnyRecord, before: AnyRecord, after: AnyRecord, together: Together) {
  const isTouched = (name: string) => !isSame(before[name], after[name]);
  const isOther = (name: string) => !isSame(stored[name], after[name]);
  const groups = joined(together, isOther);
  const changed = Object.keys({ ...stored, ...before, ...after }).flatMap((name) => {
    const group = groups.find((names) => names.includes(name)) ?? [name];
    const value = after[name] ?? null;
    // With one that was changed here, all of its group go as they were seen.
    if (!isTouched(name)) return group.some(isTouched) && isOther(name) ? [[name, value]] : [];
    const isWhole = isAnswer(name, value) || group.some((each) => each !== name && isOther(each));
    return [[name, isWhole ? value : merged(stored[name], before[name], value, together)]];
  });
  return { ...stored, ...Object.fromEntries(changed) };
}

/** What one field of a server's form holds, such as a person or an address. */
const isAnswer = (name: string, value: unknown) => name === 'value' && isRecord(value);

type Rows = [stored: Map<unknown, unknown>, before: Map<unknown, unknown>, after: Map<unknown, unknown>];

function mergedRows([stored, before, after]: Rows, together: Together) {
  const known = (rows: Map<unknown, unknown>) => [...rows.keys()].filter((id) => before.has(id) && after.has(id));
  const isMoved = !deepEqual(known(before), known(after));
  const order = isMoved ? [...after.keys(), ...stored.keys()] : [...stored.keys(), ...after.keys()];
  const isTouched = (id: unknown) => !isSame(before.get(id), after.get(id));
  const groups = joined(together, (id) => !isSame(stored.get(id), after.get(id)));
  return [...new Set(order)].flatMap((id) => {
    // Answers that are told apart by their code belong together as values do by their name.
    const group: readonly unknown[] = groups.find((names) => names.includes(id as string)) ?? [];
    if (group.some(isTouched)) return after.has(id) ? [after.get(id)] : [];
    if (stored.has(id) && after.has(id)) return [merged(stored.get(id), before.get(id), after.get(id), together)];
    // Somebody has taken it away. Only what was changed here since comes back.
    if (before.has(id) && (!after.has(id) || deepEqual(before.get(id), after.get(id)))) return [];
    return [stored.get(id) ?? after.get(id)];
  });
}

const isRecord = (value: unknown): value is AnyRecord =>
  typeof value === 'object' && !!value && !Array.isArray(value) && !(value instanceof Date);

/** Answers on a form are known by their field's code, files by their address, a task's requirements by their text. */
const ids = ['_id', 'id', 'ssoId', 'ma', 'url', 'maDonVi', 'yeuCauCanDat'];
const idOf = (row: unknown) => (isRecord(row) ? ids.map((name) => row[name]).find((id) => !isEmpty(id)) : row);

const byId = (rows: unknown) => new Map((rows as unknown[]).map((row) => [idOf(row), row]));

/** The same person may stand in two rows, each with a role. */
const hasIds = (rows: unknown) =>
  Array.isArray(rows) && rows.every((row) => !isEmpty(idOf(row))) && byId(rows).size === rows.length;

/**
 * One that stands in two of them makes them one: a step belongs to its grade, and a coefficient to its step. Where it is
 * the same on both sides, they have nothing to do with one another, such as two answers that hang on one choice.
 */
const joined = (groups: Together, isOther: (name: string) => boolean) =>
  groups.reduce<string[][]>((all, group) => {
    const isLinked = (other: string[]) => other.some((name) => group.includes(name) && isOther(name));
    return [...all.filter((other) => !isLinked(other)), [...group, ...all.filter(isLinked).flat()]];
  }, []);
