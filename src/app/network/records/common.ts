// What many records of the gateway have in common. Date-times travel as ISO 8601 texts.

/** A start and an end, either of which may be open. */
export type Period = { thoiGianBatDau?: string; thoiGianKetThuc?: string };

/** A period of which some records tell only the first and the last day. */
export type DayPeriod = Period & { tuNgay?: string; denNgay?: string };

/** An entry of a list that people choose from. */
export type NamedRecord = { _id: string; ten?: string };

/** Something with a code and a name, such as a major. */
export type CodedName = { ma: string; ten?: string };

/** A record to save. Forms hold dates as `Date` until they are sent, and null for what was left empty. */
export type Draft<Row> = { [Field in keyof Row]?: Row[Field] | Date | null };
