/*
 * Drives the research form through the rendered screen against a fake gateway, whose faults are
 * set per path and whose received requests are read back. The constants name the calls in the
 * order a save makes them: title search, upload, save, then the requests for points and hours. The
 * scenarios press the buttons, wait for the message that ends a step, and then look at which
 * requests arrived, so an empty list proves that the save stopped before that call. `store` sets
 * what the gateway lists as the current work, which an edit is merged with.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { EKieuDuLieu, ELoaiTruongThongTinTinh } from '@/core/constants/formFields';
import type { ResearchType } from '@/network/records/forms';
import type { ResearchDeclaration } from '@/network/records/research';
import { field } from '@/testing/field';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import type { Fault } from '../../../../../gateway/faults';
import ViewRenderNCKH from './ViewRenderNCKH';

jest.mock('@/platform/documentPicker', () => jest.requireActual('@/forms/shared/testing/devices'));
jest.mock('@/platform/formFile', () => ({
  // Every file is appended as the same small blob named don.pdf, so the uploads need no real file
  // from a device.
  appendFile: async (form: FormData, field: string) => form.append(field, new Blob(['%PDF']), 'don.pdf'),
}));

const type: ResearchType = {
  _id: 'article',
  tinhDiem: true,
  searchKey1: 'ten',
  cauHinhLoaiHinh: [{ ma: 'ten', ten: 'Tên bài báo', kieuDuLieu: EKieuDuLieu.TEXT }],
};
/**
 * The number of points decides the number of members: `workWith(2, 3.5)` has two, m0 and m1, with
 * 10 hours each, and `workWith()` has none.
 */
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
const WORK = '/tavlo/nckh/san-pham-nckh';
const SAVE = '/tavlo/nckh/san-pham-nckh/work-8/update/user';
const WORKS = '/tavlo/nckh/san-pham-nckh/user/page';
const CONVERT = '/tavlo/nckh/yeu-cau-quy-doi-gio/create/san-pham-nckh/work-8';

/** How the gateway has the work by now. */
const store = (work: ResearchDeclaration) => app.gateway.fault({ path: WORKS, body: { data: { result: [work] } } });

// 2 + 3.5 is 5.5, over the limit of 5. That check comes before the search for similar titles,
// hence no search request.
it('declares no more than five points', async () => {
  await renderScreen(ViewRenderNCKH, {
    as: 'gv001',
    params: { dataLoaiHinh: type, data: workWith(2, 3.5), dotId: 'y' },
  });
  fireEvent.press(await screen.findByText('Lưu'));
  await screen.findByText('Tổng điểm của các thành viên không được lớn hơn 5');
  expect(await app.gateway.requests(SEARCH)).toEqual([]);
});

it('asks about similar titles, sends nothing without its files, keeps hours that were changed elsewhere, and tells when they aren’t counted', async () => {
  const onRefresh = jest.fn();
  // These add up to exactly 5, which is still allowed. Added plainly they give 5.000000000000001,
  // so this also fails if the total isn't rounded.
  const data = workWith(0.2, 4.4, 0.4);
  await renderScreen(ViewRenderNCKH, { as: 'gv001', params: { dataLoaiHinh: type, data, dotId: 'y', onRefresh } });
  const [first, ...others] = data.danhSachThanhVien!;
  // The form was opened with 10 hours for m0, and the gateway now has 25. The form doesn't touch
  // them, so 25 has to survive the save.
  await store({ ...data, danhSachThanhVien: [{ ...first!, tongGio: 25 }, ...others] });
  await screen.findByText('Lưu');
  fireEvent.press(screen.getByLabelText(field('Minh chứng chia giờ Thêm mới')));
  await screen.findByText('don.pdf');
  fireEvent.press(screen.getByText('Lưu'));
  await screen.findByText('So sánh các phương pháp gợi ý học phần');
  expect(screen.queryByText('Gợi ý học phần tự chọn')).toBeNull();
  expect(await app.gateway.requests(UPLOADS)).toEqual([]);

  // The upload fails once. Nothing may be saved then, and the list of similar works stays open so
  // that its button can be pressed again.
  await app.gateway.fault({ path: UPLOADS, broken: 'connection', times: 1 });
  fireEvent.press(screen.getByText('Tiếp tục'));
  await screen.findByText('Đã có lỗi xảy ra');
  expect(await app.gateway.requests(SAVE)).toEqual([]);

  // The request for the points fails once. The work is saved by then, so the screen still closes
  // and refreshes, with a message that the counting is missing.
  await app.gateway.fault({ path: CONVERT, broken: 'proxy', times: 1 });
  const goOn = await screen.findByText('Tiếp tục');
  fireEvent.press(goOn);
  // The second press comes while the first is being saved; the single entry expected in `SAVE`
  // shows that it sends nothing more.
  fireEvent.press(goOn);
  await screen.findByText(/^Đã lưu, nhưng chưa gửi được yêu cầu tính điểm và giờ/);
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
  const asked = (mode: string, shares: number[]) => ({
    query: `mode=${mode}`,
    body: {
      namHocId: 'y',
      danhSachKetQuaTinhGioThanhVien: shares.map((tongGio, i) => ({ ssoId: `m${i}`, tongGio })),
    },
  });
  // Points travel in `tongGio` too, told apart by the mode. The hours are asked for although the
  // points failed, and m0's are the merged 25.
  expect(await app.gateway.requests(CONVERT)).toMatchObject([
    asked('DIEM', [0.2, 4.4, 0.4]),
    asked('GIO', [25, 10, 10]),
  ]);
});

// The first case loses just the answer to the declaration, so the work can be looked up and its
// hours asked for. The `*` in the second also breaks the lookup, and in the third the edit itself
// fails; neither leads to a request for hours.
it.each<[string, ResearchDeclaration | undefined, string, Fault, string | RegExp, number]>([
  ['a new work that is found', undefined, 'Thêm mới', { path: WORK, broken: 'answer' }, 'Khai báo thành công', 1],
  [
    'a new work that isn’t',
    undefined,
    'Thêm mới',
    { path: `${WORK}*`, broken: 'answer' },
    /Hãy bấm Thêm mới lần nữa/,
    0,
  ],
  ['an edit', workWith(), 'Lưu', { path: SAVE, broken: 'connection' }, /Hãy bấm Lưu lần nữa/, 0],
])('asks for the hours of %s after a lost answer, or says how to', async (_, data, button, fault, message, count) => {
  // Without `searchKey1` no title is searched, and without `tinhDiem` no points are asked for, so
  // a successful save makes exactly one conversion request.
  const review: ResearchType = {
    _id: 'review',
    cauHinhLoaiHinh: type.cauHinhLoaiHinh,
    // No members, whom another screen asks for.
    danhSachCauHinhTruongThongTinTinh: [
      { loaiTruongThongTinTinh: ELoaiTruongThongTinTinh.DANH_SACH_THANH_VIEN, maTruongThongTinDungSau: 'khác' },
    ],
  };
  if (data) await store(data);
  await renderScreen(ViewRenderNCKH, { as: 'gv001', params: { dataLoaiHinh: review, data, dotId: 'y' } });
  await app.gateway.fault(fault);
  fireEvent.changeText(await screen.findByLabelText(field('Tên bài báo')), 'Phản biện');
  fireEvent.press(screen.getByText(button));
  await screen.findByText(message);
  await waitFor(async () => expect(await app.gateway.requests('/yeu-cau-quy-doi-gio/')).toHaveLength(count));
});
