/*
 * Opens a stored entry of each record kind, saves it without a change and compares the body of the
 * PUT with the record. Each entry goes through twice, first whole and then cut down by bare to its
 * required fields, so that empty fields are tried too. Values that the app takes from elsewhere or
 * works out are sorted out before the comparison.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { rowsOf } from '@/network/calls/answers';
import { app } from '@/testing/renderScreen';

import { known } from '../../../../../gateway/data/people';
import { proposalId } from '../../../../../gateway/data/personnelHistory';
import { type AnyRecord, fieldsOf, unlisted } from '../fields/description';
import { isBound } from '../fields/field';
import { openEntry } from './openEntry';
import { type RecordKey, recordKinds } from './recordKinds';

const AS = 'gv001';
const keys = Object.keys(recordKinds) as RecordKey[];

const fieldsFor = (key: RecordKey, record: AnyRecord) => fieldsOf(recordKinds[key], unlisted(record)).filter(isBound);

/** Fields that are required only for some types of payment. */
const alsoRequired = ['mucPhuCapId', 'mucPhuCapTangThemId', 'mucKhoanId'];

/** The record with its required fields alone, and the catalogue entries that the gateway sends beside their ids. */
function bare(key: RecordKey, record: AnyRecord): AnyRecord {
  const fields = fieldsFor(key, record);
  const required = fields.flatMap(({ name, required: isRequired }) => (isRequired ? [name] : []));
  const kept = ['_id', ...required, ...alsoRequired, ...(key === 'KHENTHUONGTABLE' ? ['soQuyetDinh'] : [])];
  // The names of the form's fields join those of the record, so an optional field that the record
  // lacks, and that isn't in kept, stands in the result as null.
  const names = Object.keys({ ...record, ...Object.fromEntries(fields.map(({ name }) => [name, null])) });
  return Object.fromEntries(
    names.map((name) => [name, kept.includes(name) || typeof record[name] === 'object' ? record[name] : null]),
  );
}

async function sentUntouched(key: RecordKey, item: AnyRecord) {
  const { unmount } = await openEntry(key, item);
  const button = await screen.findByRole('button', { name: 'Cập nhật' });
  // A press on a disabled button does nothing, so the test has to wait until the form can be
  // saved.
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
  await screen.findByText('Cập nhật thành công');
  const put = (await app.gateway.requests('/tcns/')).find(({ method }) => method === 'PUT');
  unmount();
  await app.gateway.clearFaults();
  return put?.body as AnyRecord;
}

/** What the record lacks and the app works out. */
const isWorkedOut = (key: RecordKey, name: string, record: AnyRecord) =>
  name in (recordKinds[key].follows ?? {}) && (record[name] ?? null) === null;

/** Values that don't come from the record, but from a catalogue entry, the owner's account or an unticked box. */
const isFree = (name: string, sent: unknown, marks: string[]) =>
  ['thongTinNhanSuId', 'ssoId', 'anhHuongThoiGianKyLuat', 'thoiGianDieuChinh'].includes(name) ||
  (typeof sent === 'object' && sent !== null) ||
  (sent === false && marks.includes(name)) ||
  (name === 'noiBoiDuong' && sent === 'Trong nước');

it.each(keys)('alters no fact of an entry that is saved as it was opened (%s)', async (key) => {
  await app.signIn(AS);
  const condition = { thongTinNhanSuId: proposalId(known(AS)) };
  const [stored] = (await rowsOf(recordKinds[key].calls.list({ page: 1, limit: 10, condition }))) ?? [];
  // Without a stored entry there is nothing to open, and the test ends here instead of failing
  // later on the screen.
  expect(stored).toBeDefined();
  for (const record of [stored!, bare(key, stored!)]) {
    const body = await sentUntouched(key, record);
    const marks = fieldsFor(key, record).flatMap(({ as, name }) => (as === 'mark' ? [name] : []));
    const facts = Object.entries(body).filter(
      ([name, sent]) => !isFree(name, sent, marks) && !isWorkedOut(key, name, record),
    );
    // Two empty objects are equal, so the comparison below would pass if every value had been
    // sorted out.
    expect(facts.length).toBeGreaterThan(0);
    // A name that the record lacks counts as null: the form may send null for it, but an empty
    // text fails.
    expect(Object.fromEntries(facts)).toEqual(Object.fromEntries(facts.map(([name]) => [name, record[name] ?? null])));
  }
});
