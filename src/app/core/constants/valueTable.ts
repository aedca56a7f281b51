type Row = { value: string | number; [shown: string]: unknown };
type FieldOf<R> = R extends unknown ? Exclude<keyof R, 'value'> : never;
type Cell<R, Field> = R extends unknown ? (Field extends keyof R ? R[Field] : never) : never;

/** The values of a constant record, as a type. */
export type ValueOf<Table> = Table[keyof Table];

/** Named values of the back end, and beside each what the app shows for it (a label, a colour, an icon). */
export function valueTable<const Rows extends Record<string, Row>>(rows: Rows) {
  type AnyRow = Rows[keyof Rows];
  const all: Row[] = Object.values(rows);

  return {
    values: Object.fromEntries(Object.entries(rows).map(([name, row]) => [name, row.value])) as {
      readonly [Name in keyof Rows]: Rows[Name]['value'];
    },
    /** One field of every row that has it, keyed by the row's value; a value from outside the table gives nothing. */
    column: <Field extends FieldOf<AnyRow> & string>(field: Field) =>
      Object.fromEntries(all.flatMap((row) => (field in row ? [[row.value, row[field]]] : []))) as Readonly<
        Record<string, Cell<AnyRow, Field>>
      >,
  };
}

/** Values that are named as they are written. */
export const codes = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [N in Name]: N };
