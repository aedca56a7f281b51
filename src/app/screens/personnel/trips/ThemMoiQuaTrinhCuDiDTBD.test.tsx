/*
 * Runs the training request form against a test gateway and checks what reaches it. The cases
 * cover values that were taken back, a catalogue that fails, an account without its personnel
 * record, and a stored request that has changed since it was opened. Most checks read the recorded
 * requests for one training's address, because the message on the screen doesn't tell what was
 * sent.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import type { Account } from '@/core/store/types';
import type { TrainingProcessRecord } from '@/network/records/personnelHistory';
import { field } from '@/testing/field';
import { app, renderScreen } from '@/testing/renderScreen';

import ThemMoiQuaTrinhCuDiDTBD from './ThemMoiQuaTrinhCuDiDTBD';

// Jest lifts this call above the imports, so the form gets the empty editor although it is
// imported further up.
jest.mock('@/platform/RichTextEditor', () => ({ RichTextEditor: () => null }));

/**
 * Holds the ids of its choices but not their names. The names that the tests expect in a request,
 * such as 'Nhật Bản', therefore have to come from the catalogues.
 */
const abroad = {
  _id: 'own-training-1',
  loaiBoiDuongId: 'loai-boi-duong-2',
  bangCapChungChiId: 'bang-cap-chung-chi-2',
  hinhThucDaoTaoId: 'hinh-thuc-dao-tao-4',
  noiBoiDuong: 'Nước ngoài',
  quocGiaBoiDuongId: 'quoc-tich-3',
  tuNgay: '2026-02-01T00:00:00.000Z',
  kinhPhi: 6_500_000,
  fileDinhKemKetQua: 'https://gateway.test/files/result.pdf',
  fileDinhKemSoQuyetDinh: 'https://gateway.test/files/decision.pdf',
};

/**
 * Works for an existing request alone, as a new one has another title on its button. The wait is
 * needed because the button stays disabled while the catalogues load.
 */
async function save() {
  const button = await screen.findByRole('button', { name: 'Chỉnh sửa' });
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
}

it('sends a request on without what was taken back: the country and a file', async () => {
  const onRefresh = jest.fn();
  await renderScreen(ThemMoiQuaTrinhCuDiDTBD, { as: 'gv001', params: { itemData: abroad, onRefresh } });
  await screen.findByText('Nhật Bản');
  // Going from abroad to home also removes the country field from the form, yet its old id must
  // still be cleared in the request.
  fireEvent.press(screen.getByLabelText(field('Nước đi học')));
  fireEvent.press(await screen.findByText('Trong nước'));
  fireEvent.press(screen.getByLabelText('Xóa result.pdf'));
  await save();

  await waitFor(() => expect(onRefresh).toHaveBeenCalledTimes(1));
  const [request] = await app.gateway.requests('/gui-duyet/own-training-1');
  // What was taken back goes out as an empty text, while an end date that was never set goes out
  // as null.
  expect(request).toMatchObject({
    method: 'PUT',
    body: {
      noiBoiDuong: 'Trong nước',
      quocGiaBoiDuongId: '',
      tenQuocTich: '',
      fileDinhKemKetQua: '',
      fileDinhKemSoQuyetDinh: abroad.fileDinhKemSoQuyetDinh,
      tenBangCapChungChi: 'Chứng chỉ',
      tuNgay: abroad.tuNgay,
      kinhPhi: abroad.kinhPhi,
      denNgay: null,
    },
  });
  // The account is sent along as the person who asks, but its sign-in token must not be.
  expect(request).not.toHaveProperty('body.thongTinNhanSu.token');
});

it('opens before its catalogues have come, and loses nothing to one that fails', async () => {
  const kind = { _id: abroad.loaiBoiDuongId, ten: 'Ngoại ngữ' };
  // The held answer keeps the catalogue loading until release, and only then does it fail with
  // 500. That makes both states visible in one test.
  await app.gateway.fault({ path: '/tcns/loai-boi-duong/many', status: 500, isHeld: true });
  await renderScreen(ThemMoiQuaTrinhCuDiDTBD, {
    as: 'gv001',
    params: { itemData: { ...abroad, loaiBoiDuong: kind } },
  });
  fireEvent.changeText(await screen.findByLabelText('Kinh phí'), '7');
  expect(screen.getByRole('button', { name: 'Chỉnh sửa' })).toBeDisabled();
  await app.gateway.release();
  await screen.findByText('Chưa tải được: Loại bồi dưỡng');
  await save();
  await screen.findByText('Cập nhật thành công');
  // The kind can't come from its catalogue here, so it has to be the stored one, with value and
  // label added from its _id and ten.
  const choices = {
    loaiBoiDuong: { ...kind, value: kind._id, label: kind.ten },
    tenBangCapChungChi: 'Chứng chỉ',
    tenQuocTich: 'Nhật Bản',
  };
  // Matching against an array also checks its length, so a second request would fail the test.
  expect(await app.gateway.requests('/gui-duyet/own-training-1')).toMatchObject([{ body: { ...choices, kinhPhi: 7 } }]);
});

it('waits for the personnel record of somebody whose profile failed at sign-in', async () => {
  await renderScreen(ThemMoiQuaTrinhCuDiDTBD, { as: 'gv001', params: { itemData: abroad } });
  // This account has no personnel record, so the 'staff-gv001' expected below can come only from
  // the request that the screen makes.
  const signedIn = { _id: 'user', username: 'gv001', ssoId: 'sso-gv001', isGiaoVien: true } as Account;
  dispatch(appActions.setAppAccount(signedIn));
  await waitFor(async () => expect(await app.gateway.requests('/tcns/thong-tin-nhan-su/me')).toHaveLength(1));
  await save();
  await screen.findByText('Cập nhật thành công');
  const requests = await app.gateway.requests('/gui-duyet/own-training-1');
  expect(requests).toMatchObject([{ body: { thongTinNhanSu: { _id: 'staff-gv001' } } }]);
});

it('stays shut while the gateway refuses to tell who asks, which the request would lose', async () => {
  await app.gateway.fault({ path: '/tcns/thong-tin-nhan-su/me', status: 403 });
  await renderScreen(ThemMoiQuaTrinhCuDiDTBD, { as: 'gv001', params: { itemData: abroad } });
  const retry = await screen.findByText('Thử lại');
  // The form as a whole gives way to the retry text, so there is no button, not even a disabled
  // one.
  expect(screen.queryByRole('button', { name: 'Chỉnh sửa' })).toBeNull();
  await app.gateway.clearFaults();
  fireEvent.press(retry);
  expect(await screen.findByRole('button', { name: 'Chỉnh sửa' })).toBeOnTheScreen();
});

it('keeps the file and the country that another device has added, and leaves alone what was approved', async () => {
  // The two values are taken out of the older copy and kept in variables, as they are expected
  // again in the last request.
  const { fileDinhKemKetQua, quocGiaBoiDuongId, ...older } = { ...abroad, noiBoiDuong: 'Trong nước' };
  const load = jest.fn(async (): Promise<TrainingProcessRecord> => ({ ...abroad, trangThaiDuyet: 'Duyệt' }));
  await renderScreen(ThemMoiQuaTrinhCuDiDTBD, { as: 'gv001', params: { itemData: older, load } });
  fireEvent.changeText(await screen.findByLabelText('Kinh phí'), '7');
  await save();
  // Agrees to the popup that comes up because the stored request is approved by now; nothing may
  // be sent.
  fireEvent.press(await screen.findByText('Đồng ý'));
  expect(await app.gateway.requests('/gui-duyet/own-training-1')).toEqual([]);

  load.mockResolvedValue(abroad);
  await save();
  await screen.findByText('Cập nhật thành công');
  // Of the fields that both sides hold, the untouched place follows the stored request, from
  // 'Trong nước' to 'Nước ngoài', while the typed 7 wins over the stored 6,500,000.
  const body = { fileDinhKemKetQua, quocGiaBoiDuongId, noiBoiDuong: 'Nước ngoài', kinhPhi: 7 };
  expect(await app.gateway.requests('/gui-duyet/own-training-1')).toMatchObject([{ body }]);
});
