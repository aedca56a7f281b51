/** A copy that shares nothing with the value, which must be one that JSON can hold. */
export const deepCloneObject = <T>(value: T): T => JSON.parse(JSON.stringify(value)) as T;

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

/** Leaves out the styles that are missing or have a field without a value. */
export const propsToStyle = <T extends object>(styles: readonly (T | null | undefined | false)[]) =>
  styles.filter((style): style is T => !!style && Object.values(style).every((value) => value != null));
