import { rowsOf } from '@/network/calls/answers';
import type { ApiResult, PageQuery } from '@/network/http/types';
import type { Draft } from '@/network/records/common';

import type { AnyRecord, Calls, Description } from '../fields/description';

/** A value of a record. One that is missing shows as "--". */
type Text = string | number | null | undefined;

export type Detail = {
  label: string;
  value?: Text;
  /** The address of a file, in place of a value. A press on the row opens it. */
  link?: string;
  /** The row is a heading above other rows, and has no value. */
  isHeading?: boolean;
};

type Answer = Promise<ApiResult | undefined>;

export type Collection<Row> = {
  list(query: PageQuery): Promise<{ data?: { result?: Row[] } } | undefined>;
  add(record: Draft<Row>): Answer;
  update(record: Draft<Row>, id: string): Answer;
  remove(id: string): Answer;
};

/** One history of a personnel record, such as its degrees: the table that lists it and the form that edits an entry. */
export type RecordKind<Row = AnyRecord, Named extends Calls = Calls, Given = unknown> = Description<
  Row,
  Named,
  Given
> & {
  /** The title of the form, and of the table too unless there is a `tableTitle`. */
  title: string;
  tableTitle?: string;
  calls: Collection<Row>;
  /** The table's three columns, which are 343 wide together. */
  columns: readonly { title: string; width: number; cell(row: Row): Text }[];
  details(row: Row): readonly (Detail | false)[];
};

type Entry = AnyRecord & { _id: string };

/** A page of what a personnel record has of this kind. */
export const entriesOf = ({ calls }: RecordKind, recordId: string | undefined, page: number, limit: number) =>
  rowsOf(calls.list({ page, limit, condition: { thongTinNhanSuId: recordId } })) as Promise<Entry[] | undefined>;

/** Lets TypeScript work out the record and the catalogues, so that only names that exist can stand in a description. */
export const recordKind = <Row extends AnyRecord, Named extends Calls, Given>(
  kind: RecordKind<Row, Named, Given>,
): RecordKind => kind;
