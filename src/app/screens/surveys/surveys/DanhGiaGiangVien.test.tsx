/*
 * Fills in and sends survey forms against the test gateway, with the form passed in the route's
 * parameters instead of loaded. The cases check leaving an untouched form, the order of checks,
 * uploads and answers when something fails, and the profile data sent along. What was sent is read
 * from the gateway's recorded requests, and `TABMAIN` as the current screen shows that the form
 * has closed.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getState } from '@/core/store/RXStore';
import type { SurveyForm } from '@/network/records/surveys';
import { getVaiTroByToken } from '@/network/session';
import { field } from '@/testing/field';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import DanhGiaGiangVien from './DanhGiaGiangVien';

jest.mock('@/platform/documentPicker', () => jest.requireActual('@/forms/shared/testing/devices'));
// The upload's body is a small blob named `don.pdf`, so no file has to exist.
jest.mock('@/platform/formFile', () => ({
  appendFile: async (form: FormData, field: string) => form.append(field, new Blob(['%PDF']), 'don.pdf'),
}));

/**
 * Holds each thing that can stop a sending: a required text, a required file and a commitment to
 * be ticked.
 */
const data: SurveyForm = {
  loai: 'Khảo sát',
  coCamKet: true,
  noiDungCamKet: 'Tôi trả lời trung thực',
  danhSachKhoi: [
    {
      danhSachCauHoi: [
        { _id: 'idea', loai: 'Text', noiDungCauHoi: 'Góp ý', batBuoc: true },
        { _id: 'proof', loai: 'UploadFile', noiDungCauHoi: 'Minh chứng', batBuoc: true },
      ],
    },
  ],
};
const FILES = '/tavlo/file';
const ANSWERS = '/tavlo/cau-tra-loi-khao-sat/me';
const countOf = async (path: string) => (await app.gateway.requests(path)).length;
const send = () => fireEvent.press(screen.getByText('Gửi'));

it('lets somebody who has answered nothing leave without a question', async () => {
  await renderScreen(DanhGiaGiangVien, {
    as: 'sv001',
    params: { data, idKhaoSat: 'form-services', idDot: 'round-app' },
  });
  await screen.findByText('Tải lên');
  fireEvent.press(screen.getByLabelText('Quay lại'));
  // Arriving at the home tabs after one press shows that no question about unsaved answers came in
  // between.
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
});

it('keeps all answers until they and their files have arrived, which are then sent once', async () => {
  const refreshData = jest.fn();
  await renderScreen(DanhGiaGiangVien, {
    as: 'sv001',
    params: { data, idKhaoSat: 'form-services', idDot: 'round-app', refreshData },
  });
  await screen.findByText('Gửi');
  // Sent while empty, so each of the two required questions must show its own message.
  send();
  expect(await screen.findAllByText('Bắt buộc')).toHaveLength(2);

  fireEvent.changeText(screen.getByLabelText(field('Góp ý')), 'Mở cửa thư viện buổi tối');
  fireEvent.press(screen.getByText('Tải lên'));
  await screen.findByText('don.pdf');
  // Both questions are answered now and only the commitment is missing. It has to be checked
  // before the uploads, which is why no file may have been sent.
  send();
  await screen.findByText('Vui lòng tích chọn Tôi trả lời trung thực !');
  expect(await countOf(FILES)).toBe(0);

  // Breaks one upload. The answers name the files by URL, so they must not be sent without it, and
  // the typed text has to stay for the next try.
  await app.gateway.fault({ path: FILES, broken: 'connection', times: 1 });
  fireEvent.press(screen.getByText('Tôi trả lời trung thực'));
  send();
  await screen.findByText('Đã có lỗi xảy ra');
  expect(await countOf(ANSWERS)).toBe(0);
  expect(screen.getByDisplayValue('Mở cửa thư viện buổi tối')).toBeTruthy();

  const button = await screen.findByText('Gửi');
  fireEvent.press(button);
  // A second press right after the first, before the sending can have finished. It must not start
  // another one.
  fireEvent.press(button);
  await waitFor(() => expect(refreshData).toHaveBeenCalledTimes(1));
  expect(currentScreen()[0]).toBe('TABMAIN');
  // For arrays `toMatchObject` also demands the same length, so a second POST would fail here.
  expect(await app.gateway.requests(ANSWERS)).toMatchObject([
    {
      method: 'POST',
      body: {
        idDot: 'round-app',
        idKhaoSat: 'form-services',
        vaiTroNguoiKhaoSat: 'sinh_vien',
        danhSachTraLoi: [
          { idCauHoi: 'idea', traLoiText: 'Mở cửa thư viện buổi tối' },
          { idCauHoi: 'proof', listUrlFile: [expect.stringContaining('http')] },
        ],
      },
    },
  ]);
});

it('opens while the profile fails, and tells what has come of it since', async () => {
  // The fault covers two requests for the profile; later ones get the gateway's own data.
  await app.gateway.fault({ path: '/qldt/sinh-vien/me', status: 500, times: 2 });
  // Neither a required question nor a commitment, so nothing on the form itself can hold back the
  // sending.
  const danhSachKhoi = [{ danhSachCauHoi: [{ _id: 'idea', loai: 'Text', noiDungCauHoi: 'Góp ý' }] }] as const;
  const survey = { loai: 'Khảo sát', danhSachKhoi } as unknown as SurveyForm;
  await renderScreen(DanhGiaGiangVien, {
    as: 'sv001',
    params: { data: survey, idKhaoSat: 'form-app', idDot: 'round-app' },
  });
  await screen.findByText('Gửi');
  // As the home page does it when somebody comes back to the app.
  await getVaiTroByToken(getState('app').account);
  fireEvent.changeText(screen.getByLabelText('Góp ý'), 'Không có');
  await screen.findByDisplayValue('Không có');
  send();
  // These values describe the student, not the answers. They must be in the body although the
  // profile had failed before, so the respondent has to be read when sending and not when the
  // screen opens.
  const body = { vaiTroNguoiKhaoSat: 'sinh_vien', gioiTinh: 'Nam', danToc: 'Kinh', trangThaiSinhVien: 'Đang học' };
  await waitFor(async () => expect(await app.gateway.requests(ANSWERS)).toMatchObject([{ body }]));
});
