/*
 * Tests the page of a credit class against a simulated gateway: opening a lecturer's evaluation,
 * reading records whose fields come in several shapes, and refreshing the absences. Gateway
 * answers are set before the step that asks for them, and those with `times: 1` are used up by one
 * request, which lets a later step meet a different answer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { goBack } from '@/core/navigation/navigation';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { studiedBy } from '../../../../../gateway/data/classes';
import { lecturersOf } from '../../../../../gateway/data/lecturers';
import { fullName, known } from '../../../../../gateway/data/people';
import { creditClass } from '../../../../../gateway/data/records';
import ChiTietLopTinChi from './ChiTietLopTinChi';

it('opens the evaluation of the chosen lecturer with what was answered last, and never without its form', async () => {
  // The class needs two lecturers, for with one the evaluation would start without the sheet of
  // choices that the test presses.
  const held = studiedBy(known('sv001'), 0).find((one) => lecturersOf(one).length === 2)!;
  const [first, second] = lecturersOf(held) as [typeof held.lecturer, typeof held.lecturer];
  const answered = (text: string, { ssoId }: typeof first, createdAt: string) => ({
    giangVienSsoId: ssoId,
    createdAt,
    danhSachTraLoi: [{ idCauHoi: 'idea', traLoiText: text }],
  });
  // The newest evaluation of all is about the first lecturer, and the older of the second's two
  // comes first. Expecting 'mới' therefore proves both the filter by lecturer and the sorting by
  // time.
  const data = [
    answered('cũ', second, '2026-12-01T02:00:00.000Z'),
    answered('mới', second, '2026-12-02T02:00:00.000Z'),
    answered('của người khác', first, '2026-12-03T02:00:00.000Z'),
  ];
  await app.gateway.fault({ path: '/tavlo/danh-gia-giang-vien/lop-hoc-phan/*', body: { data } });
  // The form fails once only, so the first try ends in a message and the second goes through.
  await app.gateway.fault({ path: '/tavlo/khao-sat/*', status: 500, times: 1 });

  // As a notification opens it.
  await renderScreen(ChiTietLopTinChi, { as: 'sv001', params: { idLopTinChi: held.id } });
  await screen.findByText(fullName(second));
  const evaluate = async () => {
    // The entry stays disabled until the lecturers and the round have loaded, and a press before
    // that would do nothing.
    await waitFor(() => expect(screen.getByLabelText('Đánh giá giảng viên')).toBeEnabled());
    fireEvent.press(screen.getByLabelText('Đánh giá giảng viên'));
    fireEvent.press(await screen.findByText(`${fullName(second)} (${second.username.toUpperCase()})`));
  };

  await evaluate();
  await screen.findByText('Đã có lỗi xảy ra');
  // The page under test is still on top: without a form, no evaluation was opened.
  expect(currentScreen()[0]).toBe('TESTED');

  await evaluate();
  await waitFor(() => expect(currentScreen()[0]).toBe('DANHGIAGIANGVIEN'));
  expect(currentScreen()[1]).toMatchObject({
    data: { loai: 'Đánh giá giảng viên' },
    giangVien: { giangVienSsoId: second.ssoId, lopHocPhanId: held.id, maLop: held.code },
    initKetQua: { danhSachTraLoi: [{ traLoiText: 'mới' }] },
  });

  // Each is kept: a new one replaces none.
  await app.gateway.clearFaults();
  // Now the form loads and the earlier evaluations don't. The screen must open all the same, with
  // no answers filled in.
  await app.gateway.fault({ path: '/tavlo/danh-gia-giang-vien/lop-hoc-phan/*', status: 500 });
  goBack();
  await waitFor(() => expect(currentScreen()[0]).toBe('TESTED'));
  await evaluate();
  await waitFor(() => expect(currentScreen()[0]).toBe('DANHGIAGIANGVIEN'));
  expect(currentScreen()[1]).toMatchObject({ giangVien: { giangVienSsoId: second.ssoId }, initKetQua: undefined });
});

it('reads days, absences and the names of lecturers wherever the gateway has them', async () => {
  const held = studiedBy(known('sv001'), 0)[0]!;
  const path = `/qldt/lop-hoc-phan/${held.id}/sinh-vien`;
  // One session has only a starting time, long past, and the other only a day, far ahead. Both
  // have to be understood to arrive at 1 of 2.
  const thoiKhoaBieuList = [{ thoiGianBatDau: '2020-01-01T05:00:00.000Z' }, { ngay: '2090-01-01' }];
  await app.gateway.fault({ path, body: { data: { ...creditClass(held), thoiKhoaBieuList } } });
  // The first is an absence by its general state. The second is one by the personal state, which
  // outweighs the general one, and the third was present. That makes 2 of 3.
  const states = [
    { trangThaiDiemDanh: 'VANG_CO_PHEP' },
    { trangThaiDiemDanh: 'DA_DIEM_DANH', trangThaiDiemDanhCaNhan: 'VANG_KHONG_PHEP' },
    { trangThaiDiemDanh: 'DA_DIEM_DANH', trangThaiDiemDanhCaNhan: 'CO_MAT' },
  ];
  await app.gateway.fault({ path: '*/thoi-khoa-bieu', body: { data: states } });
  // One lecturer has the name in parts within `nhanSu`, the other as a whole in `tenNhanSu`.
  const lecturers = [{ nhanSu: { hoDem: 'Lê Văn', ten: 'Nam', maCanBo: 'GV9' } }, { tenNhanSu: 'Vũ An' }];
  await app.gateway.fault({ path: '/qldt/lop-hp-ns/many', body: { data: lecturers } });

  await renderScreen(ChiTietLopTinChi, { as: 'sv001', params: { idLopTinChi: held.id } });
  await screen.findByText('1/2');
  await screen.findByText('2/3 buổi');
  await waitFor(() => expect(screen.getByLabelText('Đánh giá giảng viên')).toBeEnabled());
  fireEvent.press(screen.getByLabelText('Đánh giá giảng viên'));
  await screen.findByText('Lê Văn Nam (GV9)');
});

it('counts an absence that was noted while the page stayed open', async () => {
  // The spy has to be there before the page is rendered, or the listeners added on mounting would
  // be missed.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const absent = { trangThaiDiemDanh: 'DA_DIEM_DANH', trangThaiDiemDanhCaNhan: 'VANG_KHONG_PHEP' };
  const note = (data: object[]) => app.gateway.fault({ path: '*/thoi-khoa-bieu', body: { data }, times: 1 });
  const held = studiedBy(known('sv001'), 0)[0]!;
  await note([absent, {}, {}]);
  await renderScreen(ChiTietLopTinChi, { as: 'sv001', params: { idLopTinChi: held.id } });
  await screen.findByText('1/3 buổi');

  await note([absent, absent, {}]);
  // The clock is set two minutes ahead and stays there. Together with calling the listeners with
  // 'active', as when the app returns to the foreground, this makes the page read the attendance
  // again.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 120_000);
  act(() => listen.mock.calls.forEach(([, listener]) => listener('active')));
  expect(await screen.findByText('2/3 buổi')).toBeOnTheScreen();
});
