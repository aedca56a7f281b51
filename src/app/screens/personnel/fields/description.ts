// A form of a person's record is a description: which catalogues it needs, and which fields it has for the values that it
// holds at the moment. `startOf` turns a stored record into what the form holds, `bodyOf` turns that into what is sent.
import { isEmpty, readNumber } from '@/common/components/fields/rules';
import { deepEqual } from '@/core/store/deepEqual';
import type { AdministrativeAddress } from '@/core/utils/address';
import { quantityText, readQuantity } from '@/core/utils/numbers';
import type { rowsOf } from '@/network/calls/answers';
import type { FileItem, UploadedFile } from '@/network/records/files';

import { type BoundField, type Field, isBound, type Sends } from './field';

export type AnyRecord = Record<string, unknown>;

/** What a form holds, under the record's own names. */
export type Values<Row = AnyRecord> = { [Name in keyof Row]?: unknown };

export type Calls = Record<string, () => Promise<unknown>>;
type RowsIn<Given> = NonNullable<Awaited<ReturnType<typeof rowsOf<Given>>>>;

/** The rows of each catalogue; none while they are on their way. */
export type Lists<Named extends Calls = Calls> = { [Name in keyof Named]: RowsIn<Awaited<ReturnType<Named[Name]>>> };

export type Context<Row = AnyRecord, Named extends Calls = Calls, Given = unknown> = {
  values: Values<Row>;
  lists: Lists<Named>;
  /** Missing while they are on their way. */
  narrowed: RowsIn<Given> | undefined;
};

export type Description<Row = AnyRecord, Named extends Calls = Calls, Given = unknown> = {
  /** Catalogues that are there before the form shows. */
  lists?: Named;
  /** One that is asked for anew with each value of the field `by`. */
  narrowed?: { by: keyof Row & string; load(value: string, lists: Lists<Named>): Promise<Given> };
  /** Only where the form doesn't start with what the record holds. */
  start?(record?: Row): Values<Row>;
  /** Asked again at every change, so that one field can depend on another. */
  fields(context: Context<Row, Named, Given>): readonly (Field<keyof Row & string> | false | undefined)[];
  /** What is sent beside the fields. */
  also?(context: Context<Row, Named, Given>): Values<Row>;
  /** What the app works out, and the fields that it follows from: an edit writes it only when one of those was changed. */
  follows?: { [Name in keyof Row]?: readonly (keyof Row & string)[] };
};

export const fieldsOf = (description: Description, context: Context): Field[] =>
  description.fields(context).filter((field) => !!field);

/** What there is before any catalogue has come. */
export const unlisted = ({ lists = {} }: Description, values: AnyRecord = {}): Context => ({
  values,
  lists: Object.fromEntries(Object.keys(lists).map((name) => [name, []])),
  narrowed: undefined,
});

/** What the form holds at first: the record's values, with its files, addresses and marks as their fields keep them. */
export function startOf(description: Description, record?: AnyRecord, lists?: Lists): AnyRecord {
  const context = unlisted(description, record);
  const fields = fieldsOf(description, lists ? { ...context, lists } : context).filter(isBound);
  const kept = record && Object.fromEntries(fields.map((field) => [field.name, keptFor(field, record)]));
  return { ...record, ...kept, ...description.start?.(record) };
}

function keptFor(field: BoundField, record: AnyRecord) {
  const { as, name } = field;
  if (as === 'number' && field.isMoney && record[name]) return readQuantity(record[name]) || record[name];
  if (as === 'file') return record[name] ? [{ url: record[name] }] : [];
  if (as === 'mark') return Boolean(record[name]);
  // Where an older record has a text, it is one that somebody typed.
  if (as === 'number' && field.isQuantity && typeof record[name] === 'number') return quantityText(record[name]);
  // An empty date of a record is an answer, one that nobody gave is not.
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

/** What a number field holds: a number or its text. */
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
  if (isEmpty(held)) return { [name]: sends === 'null' ? null : held };
  if (as === 'address') return addressFields(name, held as AdministrativeAddress, field.withStreet);
  if (as === 'file') return { [name]: (held as UploadedFile[])[0]?.url };
  if (as === 'number') return { [name]: field.isQuantity ? readQuantity(held) : readNumber(held) };
  return { [name]: held };
}

/** All parts go together: a new province leaves nothing of the old district. */
const addressFields = (place: string, address: AdministrativeAddress, withStreet = false) =>
  Object.fromEntries(
    Object.entries(partsOfAddress)
      .filter(([part]) => withStreet || part !== 'soNhaTenDuong')
      .map(([part, end]) => [place + end, address[part as keyof AdministrativeAddress] || null]),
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

/** What a form holds, and what would go out for it. */
type Filled = { values: AnyRecord; body: AnyRecord };

/**
 * What an edit sends: what was changed, and all else as it is stored, also where the app would work it out otherwise
 * today. `before` is the form that nobody has touched.
 */
export function edited({ follows = {} }: Description, stored: AnyRecord, before: Filled, now: Filled): AnyRecord {
  const isTouched = (name: string) => !deepEqual(now.values[name], before.values[name]);
  const kept = Object.entries(now.body).map(([name, value]) => {
    const parents = follows[name];
    if (parents?.some(isTouched)) return [name, value ?? null];
    return [name, stored[name] ?? (parents ? null : value)];
  });
  return { ...Object.fromEntries(kept), ...changes(before.body, now.body) };
}

/** Choices that went with an earlier parent. A stored pair stays, also when the catalogue no longer has it. */
export const strayChoices = (fields: readonly Field[], values: AnyRecord, start: AnyRecord) =>
  fields.flatMap((field) => {
    if (field.as !== 'select' || !field.of || !field.options || isEmpty(values[field.name])) return [];
    const isStored = [field.name, ...field.of].every((name) => values[name] === start[name]);
    return isStored || field.options.some(({ value }) => value === values[field.name]) ? [] : [field.name];
  });
