/*
 * Runs the entry forms made by `recordForm` against a test gateway and checks mainly the bodies
 * that reach it. Most tests open a stored entry, by `openEntry` with a made-up item or by
 * `openTitle` with one read from the gateway, change something on screen, press the button and
 * then look at the recorded requests. Several let the stored entry differ from the opened one, to
 * show which side wins for each value. Faults are set for a single request, so the next try goes
 * through.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { rowsOf } from '@/network/calls/answers';
import { academicTitles } from '@/network/calls/personnelHistory';
import { DateTimePicker } from '@/platform/DateTimePicker';
import { field } from '@/testing/field';
import { app, renderScreen } from '@/testing/renderScreen';

import { known } from '../../../../../gateway/data/people';
import { proposalId } from '../../../../../gateway/data/personnelHistory';
import { openEntry } from './openEntry';
import { recordForm } from './RecordForm';

jest.mock('@/platform/DateTimePicker', () => ({ DateTimePicker: jest.fn(() => null) }));

/**
 * Has a level and a file from the start, so that an edit has something to empty.
 */
const item = {
  _id: 'ngoai-ngu-gv001-1',
  hinhThucDaoTaoId: 'hinh-thuc-dao-tao-2',
  ngoaiNguId: 'ngoai-ngu-1',
  khungNangLucNgoaiNguId: 'khung-nang-luc-3',
  coSoDaoTao: 'Trường Đại học VUXA',
  fileDinhKem: 'https://gateway.test/files/old.pdf',
};

/**
 * Both steps wait for their text, since the field and its choices may appear only after a load.
 */
async function choose(label: string, choice: string) {
  fireEvent.press(await screen.findByLabelText(field(label)));
  fireEvent.press(await screen.findByText(choice));
}

// An emptied value has to reach the gateway as null. If it were merely left out of the body, the
// expectation of null below would fail.
it('clears what an edit has emptied: a removed file, and the level of another language', async () => {
  const onRefresh = jest.fn();
  // The list of languages fails once, so the form first shows a notice with a retry button in
  // place of its fields.
  await app.gateway.fault({ path: '/tcns/ngoai-ngu-hemis/many', status: 500, times: 1 });
  await openEntry('NGOAINGUTABLE', item, { onRefresh });

  await screen.findByText('Chưa tải được: Ngoại ngữ');
  // The levels depend on the language, so they aren't asked for while the list of languages has
  // failed.
  expect(await app.gateway.requests('/khung-nang-luc')).toEqual([]);
  fireEvent.press(screen.getAllByText('Thử lại')[0]!);
  await screen.findByText('C1');
  fireEvent.press(screen.getByLabelText('Xóa old.pdf'));
  await choose('Ngoại ngữ', 'Tiếng Nhật');
  // The level C1 belonged to the first language. It must be gone from the screen before the save,
  // or the test would send too early.
  await waitFor(() => expect(screen.queryByText('C1')).not.toBeOnTheScreen());
  fireEvent.press(screen.getByRole('button', { name: 'Cập nhật' }));

  await waitFor(() => expect(onRefresh).toHaveBeenCalledTimes(1));
  // The new language goes with its id and its name, the level and the file go as null, and the
  // untouched `coSoDaoTao` keeps its text.
  expect(await app.gateway.requests(`/tcns/ngoai-ngu/me/${item._id}`)).toMatchObject([
    {
      method: 'PUT',
      body: {
        thongTinNhanSuId: 'record',
        ngoaiNguId: 'ngoai-ngu-2',
        ngoaiNgu: { tenNgonNgu: 'Tiếng Nhật' },
        khungNangLucNgoaiNguId: null,
        fileDinhKem: null,
        coSoDaoTao: 'Trường Đại học VUXA',
      },
    },
  ]);
});

/**
 * The coefficient is a text here, '1.99', which the form has to show as the number 1,99.
 */
const salary = {
  _id: 'dien-bien-luong-gv001-1',
  thongTinNhanSuId: 'record',
  loaiLuong: 'Lương theo ngạch bậc',
  ngachLuongId: 'ngach-luong-1',
  bacLuongId: 'bac-luong-1-1',
  heSo: '1.99',
  tuNgay: '2024-03-01T00:00:00.000Z',
  mocXetNangLuong: '2026-03-01T00:00:00.000Z',
  soQuyetDinh: '7/QĐ',
};

// The entry was opened with grade 1 and step 1-1, while the gateway by now holds grade 2 with step
// 2-3. The person picks step 2 of the grade on screen, so the body must hold `ngach-luong-1` with
// `bac-luong-1-2`. Taking the grade from the gateway would pair that step with a grade it doesn't
// belong to. The null number and the 85 percent weren't touched in the form, so they come from the
// gateway.
it('sends a step with the grade that it was chosen for, and brings nothing back that was emptied elsewhere', async () => {
  const grade = { ngachLuongId: 'ngach-luong-2', bacLuongId: 'bac-luong-2-3', heSo: 3.66 };
  await openEntry('DIENBIENLUONGTABLE', salary, { now: { ...salary, ...grade, soQuyetDinh: null, phanTramHuong: 85 } });
  await choose('Bậc lương', '2');
  fireEvent.press(screen.getByRole('button', { name: 'Cập nhật' }));
  await screen.findByText('Cập nhật thành công');
  const [edit] = await app.gateway.requests(`/tcns/dien-bien-luong/me/${salary._id}`);
  expect(edit!.body).toMatchObject({
    ngachLuongId: salary.ngachLuongId,
    bacLuongId: 'bac-luong-1-2',
    soQuyetDinh: null,
    phanTramHuong: 85,
  });
  // The coefficient 3.66 belongs to step 2-3 and must not travel with step 1-2.
  expect(edit!.body).not.toHaveProperty('heSo', grade.heSo);
});

// Number and date belong together: typing 8/QĐ brings the date of 2020 that the form was opened
// with, though the gateway holds 9/QĐ with a date of 2026.
it("sends a decision's number with its own date, not with that of another from elsewhere", async () => {
  const decided = { ...salary, ngayQuyetDinh: '2020-01-05T00:00:00.000Z' };
  const now = { ...decided, soQuyetDinh: '9/QĐ', ngayQuyetDinh: '2026-01-05T00:00:00.000Z' };
  await openEntry('DIENBIENLUONGTABLE', decided, { now });
  fireEvent.changeText(await screen.findByDisplayValue('7/QĐ'), '8/QĐ');
  fireEvent.press(screen.getByRole('button', { name: 'Cập nhật' }));
  await screen.findByText('Cập nhật thành công');
  const [edit] = await app.gateway.requests(`/tcns/dien-bien-luong/me/${salary._id}`);
  expect(edit!.body).toMatchObject({ soQuyetDinh: '8/QĐ', ngayQuyetDinh: decided.ngayQuyetDinh });
});

// Goes through a failed list, a way back that is called off and a save, and expects the number of
// the decision to be the only change.
it('loses nothing on the way back, and changes only what was typed, also where the university has set a value otherwise than the app works it out', async () => {
  await app.gateway.fault({ path: '/tcns/bac-luong/many', status: 500, times: 1 });
  await openEntry('DIENBIENLUONGTABLE', salary);
  fireEvent.press(await screen.findByText('Thử lại'));
  // The `getBy` queries throw when the text is missing, so these lines check without an `expect`.
  screen.getByText('Giữ như đã lưu');
  await screen.findByText('1');
  screen.getByText('1,99');
  screen.getByText('01/03/2026');
  fireEvent.changeText(screen.getByDisplayValue('7/QĐ'), '8/QĐ');
  fireEvent.press(screen.getByLabelText('Quay lại'));
  await screen.findByText('Những thay đổi chưa lưu sẽ mất nếu rời đi. Vẫn rời đi?');
  fireEvent.press(screen.getByText('Huỷ'));
  fireEvent.press(screen.getByRole('button', { name: 'Cập nhật' }));

  await screen.findByText('Cập nhật thành công');
  // The id is part of the path, so the rest of the entry is compared alone. Coefficient and dates
  // must come back exactly as stored, the coefficient still as the text '1.99'.
  const { _id, ...rest } = salary;
  expect(await app.gateway.requests(`/tcns/dien-bien-luong/me/${_id}`)).toMatchObject([
    { body: { ...rest, soQuyetDinh: '8/QĐ' } },
  ]);
});

// Both messages must show after a single press, so one invalid field doesn't hide the other.
it('refuses a year that is none, and an end before its start', async () => {
  await renderScreen(recordForm('TRINHDODAOTAOTABLE'), { as: 'gv001', params: { idUser: 'record' } });
  fireEvent.changeText(await screen.findByLabelText('Năm tốt nghiệp'), '06/2009');
  // Months count from zero, so 5 is June: the start is 2 June 2009 and the end 1 June, one day too
  // early.
  for (const [label, day] of [
    ['Thời gian bắt đầu', new Date(2009, 5, 2)],
    ['Thời gian kết thúc', new Date(2009, 5, 1)],
  ] as const) {
    fireEvent.press(screen.getByLabelText(field(`${label} Chọn`)));
    // The mock has recorded every render of every picker. The last call with `isVisible` belongs
    // to the field just pressed, and its `onConfirm` sets the day there. It is called outside any
    // press, hence the `act`.
    act(() =>
      jest
        .mocked(DateTimePicker)
        .mock.calls.findLast(([{ isVisible }]) => isVisible)![0]
        .onConfirm(day),
    );
  }
  fireEvent.press(screen.getByRole('button', { name: 'Thêm mới' }));
  await screen.findByText('Vui lòng nhập năm gồm 4 chữ số');
  expect(screen.getByText('Thời gian kết thúc phải sau thời gian bắt đầu')).toBeTruthy();
});

/** An entry as the gateway has it, in its form. */
async function openTitle() {
  // The titles are listed by the id of the proposal, not by that of the person, and the sign-in
  // comes before the list is read.
  const idUser = proposalId(known('gv001'));
  await app.signIn('gv001');
  const [item] = (await rowsOf(academicTitles.list({ page: 1, limit: 10, condition: { thongTinNhanSuId: idUser } })))!;
  await renderScreen(recordForm('HOCHAMTABLE'), { as: 'gv001', params: { idUser, item } });
  // Waits for a field, as the form isn't drawn until its catalogues have loaded.
  await screen.findByLabelText('Nội dung');
  return { title: item!, path: `/tcns/hoc-ham/me/${item!._id}` };
}

// The first press is answered with cancel and must leave the count at 0. Only the second, which is
// agreed to, brings it to 1.
it('deletes only what the person agrees to delete', async () => {
  const { path } = await openTitle();
  // Counts by method, so that other requests to the same path don't matter.
  const deleted = async () => (await app.gateway.requests(path)).filter(({ method }) => method === 'DELETE').length;
  fireEvent.press(screen.getByText('Xóa'));
  fireEvent.press(await screen.findByText('Huỷ'));
  expect(await deleted()).toBe(0);
  fireEvent.press(screen.getByText('Xóa'));
  fireEvent.press(await screen.findByText('Đồng ý'));
  await waitFor(async () => expect(await deleted()).toBe(1));
});

// The number is saved past the form while it is open. The body then needs the typed text from the
// form, the number from the gateway and the title that neither side changed.
it('leaves alone what another device has saved since the form was opened', async () => {
  const { title, path } = await openTitle();
  fireEvent.changeText(screen.getByLabelText('Nội dung'), 'Bổ sung');
  await academicTitles.update({ soQĐ: '9/QĐ' }, title._id);
  fireEvent.press(screen.getByRole('button', { name: 'Cập nhật' }));
  // Two requests are expected: the update made directly by the test and the one from the form,
  // which is the last.
  await waitFor(async () => expect(await app.gateway.requests(path)).toHaveLength(2));
  const body = { noiDung: 'Bổ sung', soQĐ: '9/QĐ', danhHieu: title.danhHieu };
  expect((await app.gateway.requests(path)).at(-1)).toMatchObject({ body });
});

// The stored text must show even where the list of choices doesn't offer it, or the field would
// look empty.
it('shows a stored text that can no longer be chosen', async () => {
  const item = { _id: 'doi-tuong-chinh-sach-gv001-2', doiTuongChinhSach: 'Cán bộ luân chuyển miền núi' };
  await openEntry('DOITUONGCHINHSACHTABLE', item);
  expect(await screen.findByText(item.doiTuongChinhSach)).toBeTruthy();
});

// The first save reaches the gateway but its answer is lost, so the form can't know whether 2020
// was stored. The person then types the opened year again and empties the text. Compared with the
// opened entry alone, the year would look unchanged, yet it has to be sent to undo what the first
// save may have left.
it('takes back what a save that nobody answered may have stored', async () => {
  const { title, path } = await openTitle();
  const type = (year: number | undefined, content: string) => {
    fireEvent.changeText(screen.getByLabelText('Năm đạt được'), String(year));
    fireEvent.changeText(screen.getByLabelText('Nội dung'), content);
    fireEvent.press(screen.getByRole('button', { name: 'Cập nhật' }));
  };
  await app.gateway.fault({ path, broken: 'answer', times: 1 });
  type(2020, 'Bổ sung');
  await screen.findByText('Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.');
  // The button must be usable again before the second save, or the press would do nothing.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Cập nhật' })).toBeEnabled());
  type(title.nam, '');
  await screen.findByText('Cập nhật thành công');
  // Both saves must be recorded, the second with the old year and an explicit null for the text.
  expect(await app.gateway.requests(path)).toMatchObject([
    { body: { nam: 2020, noiDung: 'Bổ sung' } },
    { body: { nam: title.nam, noiDung: null } },
  ]);
});

// The amount is typed before the type is chosen, so the later choice must neither clear nor
// reformat it.
it('keeps an amount that was typed before its type said that it is one', async () => {
  await renderScreen(recordForm('DIENBIENPHUCAPTANGTHEMTABLE'), { as: 'gv001', params: { idUser: 'record' } });
  const value = await screen.findByLabelText('Hệ số/Phần trăm hưởng/Giá trị');
  fireEvent.changeText(value, '500.000');
  await choose('Loại phụ cấp tăng thêm', 'Hỗ trợ nhà ở');
  await screen.findByText('Hỗ trợ nhà ở');
  expect(value).toHaveDisplayValue('500.000');
});

// A date that was cleared goes as null, while the other date of the entry stays as stored.
it('sends null for a date that was taken back', async () => {
  const path = '/tcns/hoc-ham/me';
  const idUser = proposalId(known('gv001'));
  await app.signIn('gv001');
  const [item] = (await rowsOf(academicTitles.list({ page: 1, limit: 10, condition: { thongTinNhanSuId: idUser } })))!;
  await renderScreen(recordForm('HOCHAMTABLE'), { as: 'gv001', params: { idUser, item } });
  // The label goes on after the name of the field, so only its beginning is matched.
  fireEvent.press(await screen.findByLabelText(/^Bỏ chọn Ngày quyết định/));
  fireEvent.press(screen.getByRole('button', { name: 'Cập nhật' }));
  await waitFor(async () => expect(await app.gateway.requests(`${path}/${item!._id}`)).toHaveLength(1));
  const [edit] = await app.gateway.requests(`${path}/${item!._id}`);
  expect(edit!.body).toMatchObject({ ngayQĐ: null, ngayCoHieuLuc: item!.ngayCoHieuLuc });
});
