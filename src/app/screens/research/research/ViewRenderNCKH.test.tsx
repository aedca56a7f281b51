import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { EKieuDuLieu } from '@/core/constants/formFields';
import type { ResearchType } from '@/network/records/forms';
import type { ResearchDeclaration } from '@/network/records/research';
import { field } from '@/testing/field';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import ViewRenderNCKH from './ViewRenderNCKH';

jest.mock('@/platform/documentPicker', () => jest.requireActual('@/forms/shared/testing/devices'));
jest.mock('@/platform/formFile', () => ({
  appendFile: async (form: FormData, field: string) => form.append(field, new Blob(['%PDF']), 'don.pdf'),
}));

const type: ResearchType = {
  _id: 'article',
  tinhDiem: true,
  searchKey1: 'ten',
  cauHinhLoaiHinh: [{ ma: 'ten', ten: 'Tên bài báo', kieuDuLieu: EKieuDuLieu.TEXT }],
};
const workWith = (...points: number[]): ResearchDeclaration => ({
  _id: 'work-8',
  trangThaiSanPham: 'Chưa có kết quả tiếp nhận',
  thongTinKhaiBao: [{ ma: 'ten', value: 'Gợi ý học phần' }],
  soLuongThanhVien: points.length,
  danhSachThanhVien: points.map((tongDiem, i) => ({
    ssoId: `m${i}`,
    hoVaTen: `Thành viên ${i}`,
    tongDiem,
    tongGio: 10,
  })),
  danhSachMinhChung: ['https://files.test/a.pdf'],
});

const UPLOADS = '/tavlo/file';
const SEARCH = '/tavlo/nckh/san-pham-nckh/search';
const SAVE = '/tavlo/nckh/san-pham-nckh/work-8/update/user';
const CONVERT = '/tavlo/nckh/yeu-cau-quy-doi-gio/create/san-pham-nckh/work-8';

it('declares no more than five points', async () => {
  await renderScreen(ViewRenderNCKH, {
    as: 'gv001',
    params: { dataLoaiHinh: type, data: workWith(2, 3.5), dotId: 'y' },
  });
  fireEvent.press(await screen.findByText('Lưu'));
  await screen.findByText('Tổng điểm của các thành viên không được lớn hơn 5');
  expect(await app.gateway.requests(SEARCH)).toEqual([]);
});

it('asks about similar titles of other works, sends nothing without its files, and tells when the saved work isn’t counted', async () => {
  const onRefresh = jest.fn();
  const params = { dataLoaiHinh: type, data: workWith(0.2, 4.4, 0.4), dotId: 'y', onRefresh };
  await renderScreen(ViewRenderNCKH, { as: 'gv001', params });
  await screen.findByText('Lưu');
  fireEvent.press(screen.getByLabelText(field('Minh chứng chia giờ Thêm mới')));
  await screen.findByText('don.pdf');
  fireEvent.press(screen.getByText('Lưu'));
  await screen.findByText('So sánh các phương pháp gợi ý học phần');
  expect(screen.queryByText('Gợi ý học phần tự chọn')).toBeNull();
  expect(await app.gateway.requests(UPLOADS)).toEqual([]);

  await app.gateway.fault({ path: UPLOADS, broken: 'connection', times: 1 });
  fireEvent.press(screen.getByText('Tiếp tục'));
  await screen.findByText('Đã có lỗi xảy ra');
  expect(await app.gateway.requests(SAVE)).toEqual([]);

  await app.gateway.fault({ path: CONVERT, status: 500, times: 1 });
  const goOn = await screen.findByText('Tiếp tục');
  fireEvent.press(goOn);
  fireEvent.press(goOn);
  await screen.findByText('Khai báo đã được lưu, nhưng chưa gửi được yêu cầu tính điểm và giờ');
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(await app.gateway.requests(SAVE)).toMatchObject([
    {
      body: {
        trangThaiSanPham: 'Chưa có kết quả tiếp nhận',
        danhSachMinhChung: ['https://files.test/a.pdf', expect.stringContaining('http')],
      },
    },
  ]);
  expect(await app.gateway.requests(CONVERT)).toMatchObject([
    { query: 'mode=DIEM' },
    {
      query: 'mode=GIO',
      body: {
        namHocId: 'y',
        danhSachKetQuaTinhGioThanhVien: ['m0', 'm1', 'm2'].map((ssoId) => ({ ssoId, tongGio: 10 })),
      },
    },
  ]);
});
