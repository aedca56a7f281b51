/*
 * Runs the personnel record through viewing, editing and saving, against a gateway that can fail,
 * hold or lose single answers. Most cases open the editor from the menu, type, press a button at
 * the foot of a tab and then compare the body that reached the gateway with what the form showed.
 * Others check what is told when a part can't be loaded. The gallery and the reading of files are
 * mocked, so a portrait is picked as soon as it is asked for.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { appActions } from '@/core/store/appSlice';
import { dispatch, getState } from '@/core/store/RXStore';
import { updateChinhSuaNS } from '@/network/calls/personnel';
import { field } from '@/testing/field';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { known } from '../../../../../gateway/data/people';
import { proposalId } from '../../../../../gateway/data/personnelHistory';
import HoSoNhanSu from './HoSoNhanSu';

jest.mock('@/core/utils/photos', () => ({
  openGallery: async (onPicked: (photo: object) => void) =>
    onPicked({ url: 'blob:moi', mimetype: 'image/jpeg', filename: 'moi.jpg' }),
}));
jest.mock('@/platform/formFile', () => ({
  appendFile: async (form: FormData) => form.append('file', new Blob(['moi']), 'moi.jpg'),
}));

/**
 * Part of the path of a save. It picks out the recorded requests and, between asterisks, serves as
 * the pattern for faults.
 */
const SAVE = '/update-ban-chinh-sua/';

/**
 * Waits for the menu button and then for the entry, since both may appear only after a load.
 */
async function call(title: string) {
  fireEvent.press(await screen.findByLabelText('Chức năng khác'));
  fireEvent.press(await screen.findByText(title));
}

/** Every tab that was opened has such a button. The first one belongs to the tab in front. */
const pressFoot = (title: string) => fireEvent.press(screen.getAllByRole('button', { name: title })[0]!);

// Both answers have status 200, so the message has to come from the body: one reports a failure,
// the other succeeds with null as its data.
it.each([
  ['Tải xuống hồ sơ', '*/export-ho-so-nhan-su/*', { success: false, message: 'Hết phiên' }, 'Tải hồ sơ thất bại'],
  ['Chỉnh sửa', '*/user/de-xuat-chinh-sua', { success: true, data: null }, 'Chưa có bản chỉnh sửa nào để cập nhật'],
])('says why nothing comes of "%s"', async (title, path, body, told) => {
  await app.gateway.fault({ path, status: 200, body });
  await renderScreen(HoSoNhanSu, { as: 'gv001' });
  await call(title);
  expect(await screen.findByText(told)).toBeTruthy();
});

it('shows the record without its history, and says that this is missing', async () => {
  await app.gateway.fault({ path: '*/lich-su-chinh-sua/*', status: 500 });
  await renderScreen(HoSoNhanSu, { as: 'gv001' });
  await screen.findByText('Chưa tải được: Lịch sử chỉnh sửa');
  screen.getByText('Duyệt - đang áp dụng');
  fireEvent.press(screen.getByLabelText('Chức năng khác'));
  await screen.findByText('Chỉnh sửa');
  // The menu is known to be open, as its entry for editing was found just before. The notice above
  // doesn't count as a match, because a string has to equal the whole text.
  expect(screen.queryByText('Lịch sử chỉnh sửa')).toBeNull();
});

// The unsent version stands first in the list, so taking the first one would show 222 instead of
// 111.
it('takes the version in force for a record that doesn’t come, not what is only proposed', async () => {
  const versions = [
    { _id: 'v2', trangThaiChinhSua: 'Chưa gửi', soTaiKhoan: '222' },
    { _id: 'v1', trangThaiChinhSua: 'Duyệt - đang áp dụng', soTaiKhoan: '111' },
  ];
  await app.gateway.fault({ path: '/tcns/thong-tin-nhan-su/me', status: 403 });
  await app.gateway.fault({ path: '*/lich-su-chinh-sua/*', status: 200, body: { success: true, data: versions } });
  await renderScreen(HoSoNhanSu, { as: 'gv001' });
  fireEvent.press(await screen.findByText('Thông tin khác'));
  expect(await screen.findByText('111')).toBeTruthy();
});

// The height 1.5.8 can't be read as a number, while the weight 62,5 can, with its decimal comma.
// The save is started from another tab to see that the one with the refused field comes to the
// front.
it('refuses what it cannot read at its field, keeps what was typed when a save fails, and clears what was emptied', async () => {
  await app.gateway.fault({ path: `*${SAVE}*`, status: 500, times: 1 });
  await renderScreen(HoSoNhanSu, { as: 'gv001' });
  await call('Chỉnh sửa');
  fireEvent.changeText(await screen.findByLabelText('Số điện thoại'), '');
  fireEvent.press(screen.getByText('Thông tin khác'));
  fireEvent.changeText(await screen.findByLabelText(field('Chiều cao (cm)')), '1.5.8');
  fireEvent.changeText(screen.getByLabelText('Cân nặng (kg)'), '62,5');
  fireEvent.press(screen.getByText('Thông tin chung'));

  pressFoot('Lưu & Gửi sau');
  await waitFor(() => expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Thông tin khác'));
  expect(await app.gateway.requests(SAVE)).toEqual([]);

  // The fault was not used up by the refused attempt, since no request went out. It hits this
  // save, and the question about leaving then proves that the input still counts as unsaved.
  fireEvent.changeText(screen.getByLabelText(field('Chiều cao (cm)')), '159');
  pressFoot('Lưu & Gửi sau');
  await screen.findByText('Cập nhật thất bại');
  fireEvent.press(screen.getByLabelText('Quay lại'));
  await screen.findByText('Những thay đổi chưa lưu sẽ mất nếu rời đi. Vẫn rời đi?');
  fireEvent.press(screen.getByText('Huỷ'));
  pressFoot('Lưu & Gửi sau');
  await screen.findByText('Cập nhật thành công');
  // The first request is the one that failed, so the second is looked at. Its body holds numbers
  // for height and weight, null for the emptied phone number, and also fields that nobody touched,
  // such as nhomMau.
  const [, { body }] = (await app.gateway.requests(SAVE)) as [unknown, { body: object }];
  expect(body).toMatchObject({
    sdtCaNhan: null,
    chieuCao: 159,
    canNang: 62.5,
    nhomMau: 'O',
    soHieuVienChuc: 'VC.GV001',
  });

  // After the successful save nothing is left to lose, so the screen closes without a question.
  fireEvent.press(screen.getByLabelText('Quay lại'));
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
});

// Nothing is typed, yet the save sends a whole body. The names in the list are missing from the
// proposal, except noiCap, which is an empty string, and all of them arrive as null. The values 0
// and false and the empty soTheDang arrive as they were, so emptiness is not judged by falsiness.
it('names as null what is empty', async () => {
  const filled = { hoDem: 'Lê', ten: 'Lan', gioiTinh: 'Nữ', cccdCMND: '0401', email: 'lan@vuxa.vn', soSoBHXH: '01' };
  const posts = [{ donViId: 'don-vi-CB', donVi: null }];
  const kept = { nhomMau: null, chieuCao: 0, isNganSach: false, danhSachDonViCanBoViTri: posts, soTheDang: '' };
  const data = { _id: proposalId(known('gv001')), ...filled, ...kept, noiCap: '' };
  await app.gateway.fault({ path: '*/user/de-xuat-chinh-sua', status: 200, body: { success: true, data } });
  await renderScreen(HoSoNhanSu, { as: 'gv001' });
  await call('Chỉnh sửa');
  await screen.findByLabelText('Số điện thoại');
  pressFoot('Lưu & Gửi sau');
  await screen.findByText('Cập nhật thành công');
  const person = ['maCanBo', 'tenGoiKhac', 'ngaySinh', 'emailCanBo', 'sdtCaNhan', 'trangThai', 'ngayCap', 'noiCap'];
  const post = ['loaiCanBoGiangVien', 'soHieuVienChuc', 'donViTuyenDungId', 'donViViTriTuyenDungId'];
  const empty = [...person, ...post, 'tenDonViTuyenDung', 'tenDonViViTriTuyenDung'];
  const nulls = Object.fromEntries(empty.map((name) => [name, null]));
  const [saved] = await app.gateway.requests(SAVE);
  expect(saved?.body).toEqual({ ...data, ...nulls });
});

// The numbers 1.5 and 33.3 have to appear as 1,5 and 33,3. The input of the editor shows the comma
// as well, so a value that was loaded reads like one that was typed.
it('writes the decimals of a record as they are typed', async () => {
  await app.gateway.fault({
    path: '*/dien-bien-khoan/me/page*',
    status: 200,
    body: { success: true, data: { result: [{ _id: '1', heSo: 1.5, mucHuong: 33.3 }], total: 1 } },
  });
  await renderScreen(HoSoNhanSu, { as: 'gv001' });
  fireEvent.press(await screen.findByText('Thông tin khác'));
  await screen.findByText('52,5');
  fireEvent.press(screen.getByText('Diễn biến lương, phụ cấp, khoán'));
  fireEvent.press(await screen.findByText('1,5'));
  await screen.findByText('33,3');

  await call('Chỉnh sửa');
  fireEvent.press(await screen.findByText('Thông tin khác'));
  expect((await screen.findByLabelText('Cân nặng (kg)')).props.value).toBe('52,5');
});

// The lost answer leaves open whether the first save was stored. The phone number then goes back
// to what it was, so a comparison with the last known state can't tell that it has to be sent. The
// doubt alone must bring on another save.
it('hands in what the form shows, also after a save that nobody answered was taken back', async () => {
  await renderScreen(HoSoNhanSu, { as: 'gv001' });
  await call('Chỉnh sửa');
  const phone = await screen.findByLabelText('Số điện thoại');
  const before = phone.props.value as string;
  fireEvent.changeText(phone, '0911222333');
  fireEvent.changeText(screen.getByLabelText('Tên gọi khác'), 'Lan');
  await app.gateway.fault({ path: `*${SAVE}*`, broken: 'proxy', times: 1 });
  pressFoot('Lưu & Gửi sau');
  await screen.findByText('Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.');

  fireEvent.changeText(phone, before);
  fireEvent.changeText(screen.getByLabelText('Tên gọi khác'), '');
  pressFoot('Gửi ngay');
  fireEvent.press(await screen.findByText('Đồng ý'));
  await waitFor(() => expect(currentScreen()[0]).toBe('GUIBANCHINHSUA'));
  // The last request must carry the old phone number and null for the other name, or the values of
  // the unanswered save could be what is handed in.
  expect((await app.gateway.requests(SAVE)).at(-1)).toMatchObject({ body: { sdtCaNhan: before, tenGoiKhac: null } });
});

// The held request is the save of the portrait. Agreeing to hand in has to wait for it, although
// no field was typed into.
it('hands in nothing before the new portrait is stored', async () => {
  await renderScreen(HoSoNhanSu, { as: 'gv001' });
  await call('Chỉnh sửa');
  await app.gateway.fault({ path: `*${SAVE}*`, isHeld: true });
  fireEvent.press(await screen.findByLabelText('Đổi ảnh chân dung'));
  await waitFor(async () => expect(await app.gateway.requests(SAVE)).toHaveLength(1));
  pressFoot('Gửi ngay');
  fireEvent.press(await screen.findByText('Đồng ý'));
  // Nothing visible marks that the hand-in is waiting, so the test gives a wrong change of screen
  // time to happen.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(currentScreen()[0]).not.toBe('GUIBANCHINHSUA');

  await app.gateway.release();
  await waitFor(() => expect(currentScreen()[0]).toBe('GUIBANCHINHSUA'));
  expect((await app.gateway.requests(SAVE)).at(-1)).toMatchObject({
    body: { urlAnhDaiDien: expect.stringContaining('moi.jpg') },
  });
});

// The save is held, so the entry in the menu is disabled. The press must not even bring up the
// question, whose button would be found by its text.
it('doesn’t offer to hand in what is still being saved for later', async () => {
  await renderScreen(HoSoNhanSu, { as: 'gv001' });
  await call('Chỉnh sửa');
  fireEvent.changeText(await screen.findByLabelText('Số điện thoại'), '0911222333');
  await app.gateway.fault({ path: `*${SAVE}*`, isHeld: true });
  pressFoot('Lưu & Gửi sau');
  await waitFor(async () => expect(await app.gateway.requests(SAVE)).toHaveLength(1));
  fireEvent.press(screen.getByLabelText('Chức năng khác'));
  fireEvent.press(screen.getByRole('menuitem', { name: 'Gửi ngay' }));
  expect(screen.queryByText('Đồng ý')).toBeNull();
  await app.gateway.release();
  await screen.findByText('Cập nhật thành công');
});

// The direct call plays the other device: it stores a new bank account and replaces the recruiting
// unit after the editor was loaded. Only the position and the phone number are changed in the
// form.
it('leaves the bank account alone that another device has saved meanwhile, and no unit beside a position of another', async () => {
  await renderScreen(HoSoNhanSu, { as: 'gv001' });
  await call('Chỉnh sửa');
  fireEvent.changeText(await screen.findByLabelText('Số điện thoại'), '0911222333');
  fireEvent.press(screen.getByText('Tuyển dụng, quá trình công tác'));
  fireEvent.press(await screen.findByLabelText(field('Vị trí tuyển dụng')));
  fireEvent.press(await screen.findByText('Phó trưởng bộ môn'));
  const elsewhere = { donViTuyenDungId: null, donViViTriTuyenDungId: null, tenDonViTuyenDung: 'Viện Toán học' };
  await updateChinhSuaNS(proposalId(known('gv001')), { soTaiKhoan: '999988887777', ...elsewhere });
  pressFoot('Lưu & Gửi sau');
  // The direct call is recorded too, so the save of the form is the second request.
  await waitFor(async () => expect(await app.gateway.requests(SAVE)).toHaveLength(2));
  const body = { sdtCaNhan: '0911222333', soTaiKhoan: '999988887777' };
  const recruited = { donViTuyenDungId: 'don-vi-HTTT', tenDonViTuyenDung: null };
  // The bank account of the other device survives. The unit does not, since the chosen position
  // belongs to don-vi-HTTT: its id is sent along, and the name stored meanwhile is set to null.
  expect((await app.gateway.requests(SAVE)).at(-1)).toMatchObject({ body: { ...body, ...recruited } });
});

// Exactly one request is expected, with the unit in its condition. The failure is told under the
// label of the field that needs the positions.
it('asks for the positions of the recruiting unit alone, and says so where that fails', async () => {
  await app.gateway.fault({ path: '/tcns/don-vi-vi-tri/many', status: 500 });
  await renderScreen(HoSoNhanSu, { as: 'gv001' });
  await call('Chỉnh sửa');
  fireEvent.press(await screen.findByText('Tuyển dụng, quá trình công tác'));
  await screen.findByText('Chưa tải được: Vị trí tuyển dụng');
  const asked = (await app.gateway.requests('/don-vi-vi-tri/')).map(({ query }) => decodeURIComponent(query));
  expect(asked).toEqual(['condition={"donViId":"don-vi-HTTT"}']);
});

it('knows the account id for new awards, and the unit, of somebody whose profile failed at sign-in', async () => {
  await renderScreen(HoSoNhanSu, { as: 'gv001' });
  // Replaces the account after sign-in by one without ssoId, as if the profile had not come.
  // Opening the editor has to load what is missing.
  dispatch(appActions.setAppAccount({ username: 'gv001', isGiaoVien: true }));
  await call('Chỉnh sửa');
  await screen.findByText('Bộ môn Hệ thống thông tin');
  expect(getState('app').account?.ssoId).toBe(known('gv001').ssoId);
});
