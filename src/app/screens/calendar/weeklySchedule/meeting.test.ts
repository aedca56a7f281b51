import { chairsOf, type MeetingValues, type Offers, problemOf, startOf } from './meeting';

const offers: Offers = {
  flags: {},
  units: [{ _id: 'u1', maDonVi: 'KT', ten: 'Khoa Toán' }],
  rooms: [],
  heads: [
    { ssoId: 'h1', hoTen: 'Lê Bình', maCanBo: 'GV2', ten: 'Bình', donViChinh: { maDonVi: 'KT', ten: 'Khoa Toán' } },
  ],
  account: {
    username: 'gv1',
    ssoId: 's1',
    hoTen: 'Trần An',
    maCanBo: 'GV1',
    donViChinh: { maDonVi: 'KL', ten: 'Khoa Lý' },
  },
};

it.each<[string, Partial<MeetingValues>, object[]]>([
  ['Lịch chung', { chuTriPhongBan: ['KT'], chuTriKhac: 'Khách' }, [{ ten: 'Khoa Toán' }, { id: -1, ten: 'Khách' }]],
  ['Lịch chung', { chuTriKhac: ' ' }, []],
  ['Lịch Ban Giám đốc', { chuTri: 'h1' }, [{ ssoId: 's1', ten: 'Trần An', tenDonVi: 'Khoa Lý' }]],
  ['Lịch đơn vị', {}, [{ maDonVi: 'KL', ssoId: 'KL', ten: 'Khoa Lý' }]],
  ['Lịch trưởng, phó, phụ trách đơn vị', { chuTri: 'h1' }, [{ ssoId: 'h1', ten: 'Lê Bình', tenVietTat: 'Bình' }]],
])('tells who chairs: %s %j', (loaiLich, values, chairs) => {
  expect(chairsOf({ ...values, loaiLich }, offers)).toMatchObject(chairs);
});

it.each<[string | undefined, Partial<MeetingValues>]>([
  ['Thời gian kết thúc phải sau thời gian bắt đầu', { thoiGianKetThuc: '2026-12-24T00:59:00.000Z' }],
  ['Vui lòng điền đơn vị thực hiện', { chuTriPhongBan: [] }],
  ['Vui lòng điền thành phần tham dự', { thanhPhanThamDuKhac: ' ' }],
  [undefined, { thanhPhanThamDuKhac: 'Khách mời' }],
  [undefined, { tatCaCanBo: true }],
  [undefined, { loaiLich: 'Lịch Ban Giám đốc' }],
])('refuses with "%s": %j', (problem, changed) => {
  const at = '2026-12-24T01:00:00.000Z';
  const values = {
    loaiLich: 'Lịch chung',
    thoiGianBatDau: at,
    thoiGianKetThuc: at,
    chuTriPhongBan: ['KT'],
    ...changed,
  };
  expect(problemOf(values, chairsOf(values, offers))).toBe(problem);
});

it('starts with the host type of the writer', () => {
  expect(startOf({ isBanGiamDoc: true }).loaiLich).toBe('Lịch Ban Giám đốc');
  expect(startOf({ isTruongPhongPhoPhong: true }).loaiLich).toBe('Lịch trưởng, phó, phụ trách đơn vị');
  expect(startOf({}).loaiLich).toBe('Lịch chung');
});
