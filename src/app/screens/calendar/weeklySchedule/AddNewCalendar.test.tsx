/*
 * Drives the meeting form from its first load to the request it sends, with the gateway's answers
 * set by the test. The unit list fails once, so the fields can be reached after the retry button
 * is pressed. One note is then typed and saved, while the stored entry already differs from the
 * one the screen was opened with.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { WeeklyScheduleEntry } from '@/network/records/weeklySchedule';
import { app, renderScreen } from '@/testing/renderScreen';

import AddNewCalendar from './AddNewCalendar';

/** With people and units that none of the form's lists know. */
const meeting: WeeklyScheduleEntry = {
  noiDungCongViec: 'Họp xét học bổng',
  thoiGianBatDau: '2026-12-24T01:00:00.000Z',
  thoiGianKetThuc: '2026-12-24T02:00:00.000Z',
  loaiDoiTuong: 'Lịch chung',
  chuTri: [
    { loaiChuTri: 'Đơn vị', maDonVi: 'CŨ', ten: 'Phòng cũ', tenVietTat: 'PC' },
    { loaiChuTri: 'Khác', id: 'k1', ten: 'Hội Cựu sinh viên', tenGoi: 'Hội' },
    { loaiChuTri: 'Khác', id: 'k2', ten: 'Ban Đại diện phụ huynh' },
    { loaiChuTri: 'Cá nhân', maDinhDanh: 'GV002', ten: 'Hoàng Đức Minh' },
  ],
  thanhPhanThamDu: [{ id: 'u1', maDonVi: 'CŨ', tenDonVi: 'Phòng cũ', tenVietTat: 'PC' }],
  thanhPhanNguoiThamDu: [{ maDinhDanh: 'GV001', ten: 'Trần Thị Hương', tenVietTat: 'HƯƠNGTT' }],
  taiLieu: [{ public: true, url: 'https://files.test/a.pdf' }],
  vanBan: ['https://files.test/b.pdf'],
  sucChua: 30,
};

it('sends back what was not changed as it came or was stored since, and nothing while a list is missing', async () => {
  await app.gateway.fault({ path: '/tcns/don-vi/many', status: 500, times: 1 });
  const dataDefault = { ...meeting, _id: 'm1', loaiSuKien: 'Lịch tuần' };
  // Stands for changes stored after the screen got its copy, in fields the test leaves alone: the
  // end moves from 02:00 to 04:00 and the capacity from 30 to 50. These values must win over those
  // in dataDefault.
  const since = {
    vanBan: [...meeting.vanBan!, 'https://files.test/c.pdf'],
    sucChua: 50,
    thoiGianKetThuc: '2026-12-24T04:00:00.000Z',
  };
  await app.gateway.fault({ path: '/tavlo/lich-tuan/many', body: { data: [{ ...dataDefault, ...since }] } });
  await renderScreen(AddNewCalendar, { as: 'gv001', params: { dataDefault } });
  fireEvent.press(await screen.findByText('Thử lại'));
  fireEvent.changeText(await screen.findByLabelText('Ghi chú khác'), 'Mang theo hồ sơ');
  fireEvent.press(screen.getByText('Lưu'));

  const body = { ...meeting, ...since, ghiChu: 'Mang theo hồ sơ' };
  // The array must match in length too, so a second request to this path would fail the test.
  await waitFor(async () =>
    expect(await app.gateway.requests('/tavlo/lich-tuan/lich-tuan-nhap/m1')).toMatchObject([{ method: 'PUT', body }]),
  );
});
