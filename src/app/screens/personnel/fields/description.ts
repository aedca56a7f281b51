// A form of a person's record is a description: which catalogues it needs, and which fields it has for the values that it
// holds at the moment. `startOf` turns a stored record into what the form holds, `bodyOf` turns that into what is sent.
import { isEmpty } from '@/common/components/fields/rules';
import { deepEqual } from '@/core/store/deepEqual';
import type { AdministrativeAddress } from '@/core/utils/address';
import type { DateValue } from '@/core/utils/dateText';
import { dayOf } from '@/core/utils/days';
import { readNumber, storedNumber } from '@/core/utils/numbers';
import type { rowsOf } from '@/network/calls/answers';
import type { FileItem, UploadedFile } from '@/network/records/files';

import { type BoundField, type Field, isBound, type Sends } from './field';

export type AnyRecord = Record<string, unknown>;

/** What a form holds, under the record's own names. */
export type Values<Row = AnyRecord> = { [Name in keyof Row]?: unknown };

export type Calls = Record<string, () => Promise<unknown>>;
type RowsIn<Given> = NonNullable<Awaited<ReturnType<typeof rowsOf<Given>>>>;

/** The rows of each catalogue. One that couldn't be loaded is missing, and the form has to do without it. */
export type Lists<Named extends Calls = Calls> = { [Name in keyof Named]?: RowsIn<Awaited<ReturnType<Named[Name]>>> };

export type Context<Row = AnyRecord, Named extends Calls = Calls, Given = unknown> = {
  values: Values<Row>;
  lists: Lists<Named>;
  /** The rows of the narrowed catalogue; missing while they are on their way, and when they couldn't be loaded. */
  narrowed: RowsIn<Given> | undefined;
};

export type Description<Row = AnyRecord, Named extends Calls = Calls, Given = unknown> = {
  /** The catalogues for whose answers the form waits. */
  lists?: Named;
  /** One that is asked for anew with each text that `by` gives, and not at all while it gives none. */
  narrowed?: { by(known: Pick<Context<Row, Named>, 'values' | 'lists'>): unknown; load(text: string): Promise<Given> };
  /** The values with which the form starts where they aren't those of the record. */
  start?(record?: Row): Values<Row>;
  /** Called again at every change, so that one field can depend on another. */
  fields(context: Context<Row, Named, Given>): readonly (Field<keyof Row & string> | false | undefined)[];
  /** Values that are sent beside those of the fields. */
  also?(context: Context<Row, Named, Given>): Values<Row>;
  /** What the app works out, with the fields that decide it: an edit keeps a stored value until one of them changes. */
  follows?: { [Name in keyof Row]?: readonly (keyof Row & string)[] };
};

export const fieldsOf = (description: Description, context: Context): Field[] =>
  description.fields(context).filter((field) => !!field);

/** What there is before any catalogue has come. */
export const unlisted = (values: AnyRecord = {}): Context => ({ values, lists: {}, narrowed: undefined });

/** What the form holds at first: the record's values, with its files, addresses and marks as their fields keep them. */
export function startOf(description: Description, record?: AnyRecord): AnyRecord {
  const fields = fieldsOf(description, unlisted(record)).filter(isBound);
  const kept = record && Object.fromEntries(fields.map((field) => [field.name, keptFor(field, record)]));
  return { ...record, ...kept, ...description.start?.(record) };
}

function keptFor(field: BoundField, record: AnyRecord) {
  const { as, name } = field;
  if (as === 'number') return storedNumber(record[name], field.kind);
  if (as === 'file') return record[name] ? [{ url: record[name] }] : [];
  if (as === 'mark') return Boolean(record[name]);
  // Where a date is required, one that is stored as null counts as an answer. One that was never given doesn't.
  if (as === 'date' && name in record) return record[name] ?? null;
  return as === 'address' ? addressIn(record, name) : record[name];
}

const partsOfAddress: Record<keyof AdministrativeAddress, string> = {
  maTinh: 'ThanhPhoMa',
  tenTinh: 'ThanhPhoTen',
  maQuanHuyen: 'QuanMa',
  tenQuanHuyen: 'QuanTen',
  maPhuongXa: 'XaMa',
  tenPhuongXa: 'XaTen',
  soNhaTenDuong: 'SoNha',
};

function addressIn(record: AnyRecord, place: string): AdministrativeAddress | undefined {
  const parts = Object.entries(partsOfAddress).map(([part, end]) => [part, record[place + end] ?? '']);
  return parts.some(([, value]) => value) ? Object.fromEntries(parts) : undefined;
}

/** What is sent: the fields that are drawn, then what stands in `also`. */
export const bodyOf = (description: Description, context: Context): AnyRecord => ({
  ...Object.assign({}, ...fieldsOf(description, context).map((field) => sentBy(field, context.values))),
  ...description.also?.(context),
});

/** The number in a field, which may hold it as a text. */
export const numberIn = (held: unknown) => (isEmpty(held) ? undefined : readNumber(held));

const usual: Record<BoundField['as'], Sends> = {
  text: 'null',
  area: 'null',
  number: 'nothing',
  date: 'nothing',
  file: 'nothing',
  address: 'nothing',
  select: 'asHeld',
  mark: 'asHeld',
  own: 'asHeld',
};

function sentBy(field: Field, values: AnyRecord): AnyRecord {
  if (field.as === 'shown' && field.name) return { [field.name]: field.value };
  if (!isBound(field)) return {};
  const { as, name, sends = usual[as] } = field;
  const held = values[name];
  if (sends === 'never' || (sends === 'nothing' && isEmpty(held))) return {};
  if (as === 'address') return addressFields(name, held as AdministrativeAddress | undefined, field.withStreet);
  if (isEmpty(held)) return { [name]: sends === 'null' ? null : held };
  if (as === 'file') return { [name]: (held as UploadedFile[])[0]?.url };
  if (as === 'number') return { [name]: readNumber(held) };
  return { [name]: held };
}

/** The parts of an address are sent together, so that no old district stays beside a new province. */
const addressFields = (place: string, address: AdministrativeAddress | undefined, withStreet = false) =>
  Object.fromEntries(
    Object.entries(partsOfAddress)
      .filter(([part]) => withStreet || part !== 'soNhaTenDuong')
      .map(([part, end]) => [place + end, address?.[part as keyof AdministrativeAddress] || null]),
  );

export const filesOf = (fields: readonly Field[], values: AnyRecord): Record<string, FileItem[]> =>
  Object.fromEntries(
    fields.flatMap((field) => (field.as === 'file' ? [[field.name, (values[field.name] ?? []) as FileItem[]]] : [])),
  );

/** What differs between two bodies. Emptied values go as null: the gateway keeps what isn't named. */
export const changes = (before: AnyRecord, now: AnyRecord): AnyRecord =>
  Object.fromEntries(
    Object.keys({ ...before, ...now })
      .filter((name) => !deepEqual(now[name], before[name]))
      .map((name) => [name, now[name] ?? null]),
  );

/**
 * What a form holds, with the first value wherever an answer says the same: a day that was picked again, a letter that
 * was typed and removed.
 */
export const settled = (values: AnyRecord, start: AnyRecord): AnyRecord =>
  Object.fromEntries(
    Object.entries(values).map(([name, held]) => [name, isSame(held, start[name]) ? start[name] : held]),
  );

function isSame(held: unknown, first: unknown) {
  if (isEmpty(held) || isEmpty(first)) return isEmpty(held) && isEmpty(first);
  if (held instanceof Date) return dayOf(held) === dayOf(first as DateValue);
  return typeof first === 'number' ? readNumber(held) === first : deepEqual(held, first);
}

/**
 * What the form of a stored record says: what was changed, and all else as it was stored, also where the app would work it
 * out otherwise today. What the record lacks is worked out. `start` is what the form held at first.
 */
export function edited(description: Description, record: AnyRecord, start: AnyRecord, context: Context): AnyRecord {
  const values = settled(context.values, start);
  // With the catalogues that are there now: one that has come late is no change.
  const before = bodyOf(description, { ...context, values: start });
  const now = bodyOf(description, { ...context, values });
  const isTouched = (name: string) => !deepEqual(values[name], start[name]);
  return Object.fromEntries(
    Object.keys({ ...before, ...now }).map((name) => {
      const parents = description.follows?.[name];
      const isChanged = parents ? [name, ...parents].some(isTouched) : !deepEqual(now[name], before[name]);
      return [name, isChanged ? (now[name] ?? null) : (record[name] ?? now[name])];
    }),
  );
}

/** The edit of a stored record on the form of a description. */
export const editOf = (description: Description, opened: AnyRecord, context: Context) => ({
  opened,
  bodyOf(record: AnyRecord) {
    const start = startOf(description, record);
    return edited(description, record, start, { ...context, values: start });
  },
  together: togetherIn(description, context),
});

/**
 * A decision, an identity card and a bank account: the number of one means nothing with the rest of another. Nor does
 * the first month of a job with another's last.
 */
const inseparable = [
  ['soQuyetDinh', 'ngayQuyetDinh', 'ngayKy', 'coQuanQuyetDinh', 'nguoiKy'],
  ['soQĐ', 'ngayQĐ'],
  ['cccdCMND', 'ngayCap', 'noiCap'],
  ['soTaiKhoan', 'tenNganHang', 'chiNhanh'],
  ['tuThagNam', 'denThangNam'],
];

/** A whole address, a start and its end, an answer with what hangs on it, and what is known by a number. */
export const togetherIn = (description: Description, context: Context): string[][] => [
  ...inseparable,
  ...Object.entries(description.follows ?? {}).map(([name, parents = []]) => [name, ...parents]),
  ...fieldsOf(description, context).flatMap((field) => {
    if (field.as === 'address') return [[field.name, ...Object.values(partsOfAddress).map((end) => field.name + end)]];
    if (field.as === 'date') return field.from ? [[field.name, field.from]] : [];
    return 'of' in field && field.of ? [[field.name, ...field.of]] : [];
  }),
];
