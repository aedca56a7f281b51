/*
 * Drives the commendation form as rendered and checks how its number field, its decision list and
 * the record's own values affect each other. The helper open answers the request for decisions
 * with a fixed list and then opens a stored record; type and choose stand for the two ways of
 * giving a number. The tests tell a locked field from an open one by the query: a value from the
 * list is found as text, one that can be edited as a display value.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { field } from '@/testing/field';
import { app, renderScreen } from '@/testing/renderScreen';

import { openEntry } from '../openEntry';
import { recordForm } from '../RecordForm';

/**
 * The numbers cover the cases of the lookup: 12 and 123 occur once, 7 twice with different dates,
 * and 31 once without a date and once with one.
 */
const decisions = [
  { _id: 'a', soQuyetDinh: '12', ngayQuyetDinh: '2021-07-15T05:00:00.000Z', nguoiKy: 'Người ký A' },
  { _id: 'b', soQuyetDinh: '123', ngayQuyetDinh: '2022-07-15T05:00:00.000Z', coQuanQuyetDinh: 'Cơ quan B' },
  { _id: 'c', soQuyetDinh: '7', ngayQuyetDinh: '2023-07-15T05:00:00.000Z', nguoiKy: 'Người ký C' },
  { _id: 'e', soQuyetDinh: '31', nguoiKy: 'Người ký E' },
  { _id: 'f', soQuyetDinh: '31', ngayQuyetDinh: '2024-07-15T05:00:00.000Z', nguoiKy: 'Người ký F' },
  { _id: 'd', soQuyetDinh: '7', ngayQuyetDinh: '2024-07-15T05:00:00.000Z', nguoiKy: 'Người ký D' },
];

/**
 * Number 12 without a date matches decision a by number alone, while nguoiKy differs from the
 * list's, so the tests can see whose word is shown.
 */
const item = { _id: 'khen-thuong-gv001-1', soQuyetDinh: '12', nguoiKy: 'Người ký cũ' };

const required = {
  capKhenThuongId: 'cap-khen-thuong-1',
  loaiKhenThuongId: 'loai-khen-thuong-1',
  phuongThucKhenThuongId: 'phuong-thuc-khen-thuong-1',
  hinhThucKhenThuongId: 'hinh-thuc-khen-thuong-1',
  urlFileQuyetDinh: 'https://gateway.test/files/decision.pdf',
  urlFileHoSoDeXuat: 'https://gateway.test/files/proposal.pdf',
  urlFileBangKhen: 'https://gateway.test/files/award.pdf',
};

/**
 * The answer has to be in place before the entry opens and asks for the list. Waiting for the
 * label makes sure that the form is drawn before a test looks into it.
 */
async function open(stored: object) {
  const path = '/tcns/quyet-dinh-khen-thuong/many';
  await app.gateway.fault({ path, status: 200, body: { success: true, data: decisions } });
  await openEntry('KHENTHUONGTABLE', stored);
  await screen.findByText('Cơ quan quyết định');
}

const type = (number: string) => fireEvent.changeText(screen.getByLabelText(field('Số quyết định')), number);

it('tells of a listed decision as soon as its number is typed, and sends that with the next press', async () => {
  await open({ ...item, ...required });
  // The award's own number, and its own word on the decision.
  screen.getByText('12');
  screen.getByText('Người ký cũ');
  // The box starts ticked because 12 is in the list, so this press unticks it and brings up the
  // text input.
  fireEvent.press(screen.getByRole('checkbox', { name: 'Đã có số quyết định trên hệ thống' }));
  type('7');
  // Two decisions have this one.
  await screen.findByDisplayValue('Người ký cũ');
  // Now exactly one decision matches, so its fields are locked, and the signer's input goes away
  // although decision b has no signer.
  type('123');
  await screen.findByText('Cơ quan B');
  expect(screen.queryByDisplayValue('Người ký cũ')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Cập nhật' }));
  await screen.findByText('Cập nhật thành công');
  // The decision's _id is sent under another name, and the signer that b lacks goes out as null
  // instead of the record's old one.
  const { _id, ...decision } = decisions[1]!;
  expect(await app.gateway.requests(`/tcns/khen-thuong/me/${item._id}`)).toMatchObject([
    { body: { ...decision, idQuyetDinhKhenThuong: _id, nguoiKy: null } },
  ]);
});

it('leaves the field in which somebody types alone when the list comes late', async () => {
  // This list and the three beside it.
  await app.gateway.fault({ path: '/tcns/*-khen-thuong/many', status: 500, times: 4 });
  await renderScreen(recordForm('KHENTHUONGTABLE'), { as: 'gv001', params: { idUser: 'record' } });
  // A new record has no number, so its box starts ticked and this press opens the input.
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Đã có số quyết định trên hệ thống' }));
  const number = screen.getByLabelText(field('Số quyết định'));
  fireEvent.changeText(number, '31');
  fireEvent.press(screen.getAllByText('Thử lại')[0]!);
  fireEvent.press(screen.getByLabelText(field('Cấp khen thưởng')));
  // This option comes from a loaded list, so finding it shows that the retry has brought data.
  fireEvent.press(await screen.findByText('Cấp Bộ'));
  // Comparing the element itself, not just its text, proves that the input wasn't replaced, though
  // 31 is in the list.
  expect(screen.getByDisplayValue('31')).toBe(number);
});

/**
 * The number may already stand in the closed field, so the last match is taken as the one in the
 * opened list.
 */
async function choose(decision: string) {
  fireEvent.press(screen.getByLabelText(field('Số quyết định')));
  fireEvent.press((await screen.findAllByText(decision)).at(-1)!);
}

it("keeps the record's own word on a listed decision, also when that is chosen again, until another one is", async () => {
  await open(item);
  await choose('12');
  screen.getByText('Người ký cũ');
  await choose('7 (15/07/2024)');
  await screen.findByText('Người ký D');
  await choose('12');
  expect(await screen.findByText('Người ký cũ')).toBeTruthy();
});

it("tells decisions with one number apart by their dates, which don't stay with a number of one's own", async () => {
  // Decision a has number 12 too, but another date, so the record counts as unlisted and opens
  // with inputs.
  await open({ ...item, ngayQuyetDinh: '2015-07-15T00:00:00.000Z' });
  screen.getByDisplayValue('12');
  screen.getByDisplayValue('Người ký cũ');
  screen.getByText('15/07/2015');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Đã có số quyết định trên hệ thống' }));
  await choose('31 (--)');
  await screen.findByText('Người ký E');
  expect(screen.queryByText('15/07/2015')).toBeNull();
  await choose('31 (15/07/2024)');
  await screen.findByText('Người ký F');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Đã có số quyết định trên hệ thống' }));
  // Typing brings back the date held before the first choice, not that of decision F.
  type('99');
  expect(await screen.findByText('15/07/2015')).toBeTruthy();
});
