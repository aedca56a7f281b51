import type { CalendarItem } from '@/network/records/calendar';

import { detailRows } from './detailRows';

const times = { thoiGianBatDau: '2025-03-03T01:00:00.000Z', thoiGianKetThuc: '2025-03-03T03:00:00.000Z' };
const missing = 'Chưa cập nhật';

const valuesOf = (item: CalendarItem | undefined, isStaff?: boolean) =>
  Object.fromEntries(
    detailRows(item, isStaff).map(({ label, value, scheme }) => [label, scheme ? [value, scheme] : value]),
  );

it('shows students whether they may sit an exam, and staff what they supervise', () => {
  const exam: CalendarItem = {
    ...times,
    loaiSuKien: 'Lịch thi',
    danhSachHocPhan: [{ ten: 'Toán' }, { ten: 'Lý' }],
    dieuKienCongNo: 'Chưa đủ',
    dieuKienKetQuaHocTap: 'Đạt',
    soLuongSinhVien: 0,
    danhSachGiamThi: [{ ten: 'An' }, { ten: 'Bình' }],
  };
  expect(valuesOf(exam)).toMatchObject({
    'Tên môn thi': 'Toán\nLý',
    'Phòng thi': missing,
    'Điều kiện công nợ': ['Chưa đủ', 'red'],
    'Điều kiện học tập': ['Đạt', 'green'],
    'Trạng thái': missing,
  });
  const forStaff = valuesOf(exam, true);
  expect(forStaff).toMatchObject({ 'Số lượng sinh viên': '0', 'Giám thị coi thi': 'An, Bình' });
  expect(forStaff).not.toHaveProperty('Trạng thái');
});

describe('a weekly duty', () => {
  const duty: CalendarItem = {
    ...times,
    loaiSuKien: 'Lịch tuần',
    loaiDoiTuong: 'Lịch đơn vị',
    chuTri: [
      { loaiChuTri: 'Cá nhân', ten: 'Trần Thị Hương' },
      { loaiChuTri: 'Khác', ten: 'Khách mời' },
      { loaiChuTri: 'Đơn vị', ten: 'Phòng Đào tạo', tenVietTat: 'PĐT' },
      { loaiChuTri: 'Đơn vị', ten: 'Thư viện' },
    ],
    thanhPhanNguoiThamDu: [],
    thanhPhanThamDu: [{ tenDonVi: 'Khoa Toán' }],
    thanhPhanThamDuKhac: ' ',
    taiLieu: [{ url: 'https://files.test/a.pdf' }],
    vanBan: [],
  };
  const staff = 'Toàn thể viên chức, người lao động học viện';

  it('shows what is known when the rest is missing', () => {
    expect(valuesOf({ ...duty, chuTri: undefined, taiLieu: undefined, vanBan: undefined })).toMatchObject({
      'Chủ trì': missing,
      'Thành phần tham dự': 'Khoa Toán (--)',
    });
  });

  it('tells who chairs and who takes part', () => {
    expect(valuesOf(duty)).toMatchObject({
      'Chủ trì': 'Đ/c Trần Thị Hương\nKhách mời',
      'Đơn vị': 'Phòng Đào tạo (PĐT), Thư viện',
      'Thành phần tham dự': 'Khoa Toán (--)',
      'Địa điểm': '--',
    });
    expect(detailRows(duty).flatMap(({ documents = [] }) => documents)).toEqual(['https://files.test/a.pdf']);
    expect(valuesOf({ ...duty, tatCaCanBo: true })).toHaveProperty('Thành phần tham dự', staff);
  });

  it('names chairs whose kind is missing: people have a staff code, units have none', () => {
    const chuTri = [
      { maDinhDanh: 'GV001', ten: 'Trần Thị Hương' },
      { maDonVi: 'TV', ten: 'Thư viện' },
    ];
    expect(valuesOf({ ...duty, chuTri })).toMatchObject({ 'Chủ trì': 'Đ/c Trần Thị Hương', 'Đơn vị': 'Thư viện' });
  });

  it.each([
    [{ maDinhDanh: 'GV001', ten: 'Trần Thị Hương' }, 'Đơn vị'],
    [{ maDonVi: 'TV', ten: 'Thư viện' }, 'Chủ trì'],
  ])('chaired by %j asks for nobody else', (chair, absent) => {
    expect(valuesOf({ ...duty, chuTri: [chair] })).not.toHaveProperty(absent);
  });

  it('of the board has no participants', () => {
    const labels = Object.keys(valuesOf({ ...duty, loaiDoiTuong: 'Lịch Ban Giám đốc' }));
    expect(labels).toContain('Họ và tên');
    expect(labels).not.toContain('Thành phần tham dự');
  });

  it('says whom a holiday is for, and asks for nobody else when one person is away', () => {
    const leave = { ...duty, loaiDoiTuong: 'Lịch nghỉ', thanhPhanThamDu: [] };
    expect(valuesOf({ ...leave, tatCaCanBo: true })).toHaveProperty('Thành phần tham dự', staff);
    expect(valuesOf(leave)).not.toHaveProperty('Thành phần tham dự');
  });
});

it('takes any other entry for a class session, and never shows today for a missing date', () => {
  for (const item of [undefined, { loaiSuKien: '' }, { loaiSuKien: 'Lịch giảng dạy' }]) {
    expect(valuesOf(item)).toMatchObject({
      'Tên học phần': missing,
      'Thời gian bắt đầu': missing,
      'Giảng viên': missing,
    });
  }
});
