type AnyRecord = Record<string, unknown>;

/** A copy that shares nothing with the value, which must be one that JSON can hold. */
export const deepCloneObject = <T>(value: T): T => JSON.parse(JSON.stringify(value)) as T;

/** The record with only the listed keys. */
export const filterObject = <T extends object>(record: T, keys: readonly string[]) =>
  Object.fromEntries(Object.entries(record).filter(([key]) => keys.includes(key))) as Partial<T>;

/** Without the fields that have no value: laid over another record, they would hide what that one tells. */
export const known = <T extends object>(record?: T | null) =>
  Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => value !== undefined)) as Partial<T>;

export const objectToArray = <T>(record: Record<string, T>) =>
  Object.entries(record).map(([key, value]) => ({ key, value }));

/** Every record anywhere inside the root (itself included) that has this value under this field. */
export function findArraryObject<T extends object = AnyRecord>(root: unknown, field: string, value: unknown): T[] {
  const found: T[] = [];
  // Writing JSON visits every record, and each before its contents.
  JSON.stringify(root, (_, visited: unknown) => {
    if (visited && typeof visited === 'object' && (visited as AnyRecord)[field] === value) found.push(visited as T);
    return visited;
  });
  return found;
}

/** The last of these records, or null. */
export const findObject = <T extends object = AnyRecord>(root: unknown, field: string, value: unknown): T | null =>
  findArraryObject<T>(root, field, value).at(-1) ?? null;

/** The rows by what they have in common, in the order in which that first occurs. */
export function groupBy<Row, Key>(rows: readonly Row[], keyOf: (row: Row) => Key) {
  const groups = new Map<Key, Row[]>();
  for (const row of rows) {
    const key = keyOf(row);
    const group = groups.get(key);
    if (group) group.push(row);
    else groups.set(key, [row]);
  }
  return groups;
}

/** Calls an optional callback. */
export function execFunc(callback: unknown, ...parameters: unknown[]) {
  if (typeof callback === 'function') callback(...parameters);
}

export const onCheckType = (value: unknown, type: 'function' | 'string') => typeof value === type;

/** Leaves out the styles that are missing or have a field without a value. */
export const propsToStyle = <T extends object>(styles: readonly (T | null | undefined | false)[]) =>
  styles.filter((style): style is T => !!style && Object.values(style).every((value) => value != null));
