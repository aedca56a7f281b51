import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ConductSheetSubmission } from '@/network/records/conductScores';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { conductForm } from '../../../../../gateway/data/conductForm';
import { conductRound } from '../../../../../gateway/data/evidence';
import ChiTietPhieuDiem from './ChiTietPhieuDiem';

const attendance = /^Đi học đầy đủ/;
const block = '1. Ý thức tham gia học tập';
const SEND = '/tavlo/cau-tra-loi-khao-sat/me';

const open = (onRefresh?: () => void) => {
  const item = { _id: conductRound(0), idBieuMau: conductForm._id! };
  return renderScreen(ChiTietPhieuDiem, { as: 'sv001', params: { item, onRefresh } });
};
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const sheetsSent = async () =>
  (await app.gateway.requests(SEND)).map(({ body }) => body as unknown as ConductSheetSubmission);
const saveElsewhere = (trangThaiNopSV: string, traLoiText = '15') => {
  const danhSachTraLoi = [{ idCauHoi: 'conduct-law', traLoiText }];
  const data = { trangThaiNopSV, diemCham: [{ nguoiTraLoi: 'Sinh viên', danhSachTraLoi }] };
  return app.gateway.fault({ path: '/tavlo/phieu-diem-ren-luyen/*/Sinh*', body: { data }, times: 1 });
};

it('keeps a typed score in a closed block and after a failed send, and then sends it with the evidence', async () => {
  const refresh = jest.fn();
  await open(refresh);
  fireEvent.changeText(await screen.findByLabelText(attendance), '7,5');
  await screen.findByText('Tổng: 27.5');
  await press(block);
  await press(block);
  await app.gateway.fault({ path: SEND, broken: 'connection', times: 1 });

  await press('Gửi phiếu');
  await press('Đồng ý');
  await waitFor(async () => expect(await sheetsSent()).toHaveLength(1));
  // It may have arrived.
  await waitFor(() => expect(refresh).toHaveBeenCalledTimes(1));
  expect(screen.getByLabelText(attendance).props.value).toBe('7,5');
  await screen.findByText('Thông báo');
  await screen.findByText(/^Chưa nhận được trả lời/);
  await press('Đồng ý');

  await press('Gửi phiếu');
  await screen.findByText('Bạn có muốn gửi phiếu điểm rèn luyện không?');
  await screen.findByText(/^Còn 6 câu chưa có điểm.*không sửa được nữa/);
  await press('Đồng ý');
  await screen.findByText('Nộp phiếu điểm thành công');
  await press('Đồng ý');
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  expect(refresh).toHaveBeenCalledTimes(2);

  const sent = (await sheetsSent()).at(-1)!;
  expect(sent).toMatchObject({ guiNgay: true, trangThaiNopSV: 'Đã gửi', nguoiTraLoi: 'Sinh viên' });
  expect(sent.danhSachTraLoi).toContainEqual({ idCauHoi: 'conduct-attendance', traLoiText: '7.5' });
  expect(sent.danhSachTraLoi).toContainEqual({ idCauHoi: 'conduct-volunteering', traLoiText: '4' });
  expect(sent.danhSachTraLoi).toContainEqual({ idCauHoi: 'conduct-law' });
  // Its evidence was refused after the sheet had been saved.
  expect(sent.danhSachTraLoi).toContainEqual({ idCauHoi: 'conduct-research' });
});

it('leaves a sheet alone that was sent on another device meanwhile, and keeps the scores that were saved there', async () => {
  const save = async () => {
    await press('Lưu & Gửi sau');
    await press('Đồng ý');
  };
  await open();
  fireEvent.changeText(await screen.findByLabelText(attendance), '7');
  await saveElsewhere('Đã gửi');
  await save();
  await screen.findByText(/^Phiếu đã được gửi từ trước/);
  expect(await sheetsSent()).toHaveLength(0);

  await press('Đồng ý');
  // What was typed can still be read.
  expect(screen.getByLabelText(attendance).props.value).toBe('7');
  await saveElsewhere('Lưu');
  await save();
  await screen.findByText('Lưu phiếu điểm thành công');
  const sent = (await sheetsSent())[0]!;
  expect(sent).toMatchObject({ guiNgay: false, trangThaiNopSV: 'Lưu' });
  expect(sent.danhSachTraLoi).toContainEqual({ idCauHoi: 'conduct-attendance', traLoiText: '7' });
  expect(sent.danhSachTraLoi).toContainEqual({ idCauHoi: 'conduct-law', traLoiText: '15' });
});

it('shows what another device has saved, each time, before it hands that in', async () => {
  const send = async () => {
    await press('Gửi phiếu');
    await press('Đồng ý');
  };
  await open();
  fireEvent.changeText(await screen.findByLabelText(attendance), '7');
  for (const score of ['15', '12']) {
    /* oxlint-disable no-await-in-loop -- one press follows the other */
    await saveElsewhere('Lưu', score);
    await send();
    await screen.findByText(/^Phiếu chưa được gửi/);
    expect(screen.getByLabelText(/^Chấp hành pháp luật/)).toHaveProp('value', score);
    await press('Đồng ý');
    /* oxlint-enable no-await-in-loop */
  }
  expect(await sheetsSent()).toHaveLength(0);
  // What was typed here isn't saved by that.
  fireEvent.press(screen.getByLabelText('Quay lại'));
  await screen.findByText(/^Những thay đổi chưa lưu/);
  await press('Huỷ');

  await saveElsewhere('Lưu', '12');
  await send();
  await screen.findByText('Nộp phiếu điểm thành công');
  const scores = (await sheetsSent())[0]?.danhSachTraLoi;
  expect(scores).toContainEqual({ idCauHoi: 'conduct-attendance', traLoiText: '7' });
  expect(scores).toContainEqual({ idCauHoi: 'conduct-law', traLoiText: '12' });
});

it('counts on a sheet that was sent what each scorer gave where no evidence earned anything', async () => {
  const research = (nguoiTraLoi: string, traLoiText: string) => ({
    nguoiTraLoi,
    danhSachTraLoi: [{ idCauHoi: 'conduct-research', traLoiText }],
  });
  const diemCham = [research('Sinh viên', '2'), research('Ban cán sự', '3')];
  const data = { trangThaiNopSV: 'Đã gửi', diemCham };
  await app.gateway.fault({ path: '/tavlo/phieu-diem-ren-luyen/conduct-*', body: { data } });
  await open();
  // With the 4 that evidence earned elsewhere.
  await screen.findByText('Tổng: 6');
  await press('Ban cán sự chấm điểm');
  expect(await screen.findByText('Tổng: 7')).toBeOnTheScreen();
});

it('offers nothing to fill in until it knows whether the sheet was sent', async () => {
  await app.gateway.fault({ path: '/tavlo/phieu-diem-ren-luyen/*/Sinh*', status: 500, times: 1 });
  await open();
  await screen.findByText('Thử lại');
  expect(screen.queryByLabelText(attendance)).toBeNull();
  await press('Thử lại');
  await screen.findByLabelText(attendance);
});

it('opens the block of a score that can’t be sent', async () => {
  await open();
  fireEvent.changeText(await screen.findByLabelText(attendance), '-');
  await press(block);
  await screen.findByRole('button', { name: block, expanded: false });
  await press('Lưu & Gửi sau');
  await screen.findByRole('button', { name: block, expanded: true });
  expect(screen.queryByText('Bạn có muốn lưu phiếu điểm rèn luyện không?')).toBeNull();
});
