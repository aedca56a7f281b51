/** One choice of a picker: the text that it shows and the value that it reports. */
export type OptionItem<Value = string | number> = { label: string; value: Value; isDisabled?: boolean };

/** Choices whose text is also their value. Catalogues may list one twice. */
export const textOptions = (texts: readonly string[]) =>
  [...new Set(texts)].map((text) => ({ label: text, value: text }));

/** What a record gives as the label or the value of its choice: one of its fields, or what is made of several. */
export type ChoicePart<Row> = (keyof Row & string) | ((row: Row) => string);

/** One choice for each record; both parts are texts, and empty where the record has nothing. */
export const choicesOf = <Row extends object>(
  rows: readonly Row[] = [],
  label: ChoicePart<Row>,
  value: ChoicePart<Row>,
) => rows.map((row) => ({ label: textOf(row, label), value: textOf(row, value) }));

const textOf = <Row extends object>(row: Row, part: ChoicePart<Row>) =>
  typeof part === 'function' ? part(row) : String((row[part] as string | number | null | undefined) ?? '');
