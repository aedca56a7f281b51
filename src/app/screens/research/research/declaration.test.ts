import { EKieuDuLieu, ELoaiThoiGianThucHien } from '@/core/constants/formFields';
import type { ResearchDeclaration } from '@/network/records/research';

import { declarationOf, startValues } from './declaration';

const type = {
  _id: 'book',
  loaiThoiGianThucHien: ELoaiThoiGianThucHien.NAM,
  cauHinhLoaiHinh: ['ten', 'isbn', 'coISBN', 'soTrang'].map((ma) => ({ ma, kieuDuLieu: EKieuDuLieu.TEXT })),
};
const requestOf = (namHocId: string, tongGio: number) => ({
  namHocId,
  danhSachKetQuaTinhGioThanhVien: [{ ssoId: 'a', tongGio }],
  danhSachMinhChung: [],
});
const work: ResearchDeclaration = {
  _id: 'w',
  loaiHinhNckhId: 'book',
  dotId: 'new',
  thongTinKhaiBao: [
    { ma: 'ten', value: 'Cơ sở dữ liệu' },
    { ma: 'coISBN', value: false },
    { ma: 'soTrang', value: 0 },
  ],
  soLuongThanhVien: 1,
  danhSachThanhVien: [{ ssoId: 'a', loai: 'Người ngoài Học viện', tongGio: 8, tongDiem: 1 }],
  danhSachMinhChung: [],
  thongTinThoiGian: { loaiThoiGianThucHien: ELoaiThoiGianThucHien.NAM, start: '2024-01-01', end: '2025-01-01' },
};

it('sends back what was stored, also "no" and 0, where nothing was touched', () => {
  const { _id, ...sent } = work;
  expect(declarationOf(type, 'new', startValues(work, 'new'))).toEqual(sent);
});

it('starts with what the chosen year gave a member, and with the declared value where it gave nothing', () => {
  const counted = { ...work, danhSachYeuCauQuyDoiGio: [requestOf('old', 3), requestOf('new', 2.5)] };
  const [member] = startValues(counted, 'new').danhSachThanhVien ?? [];
  expect(member).toMatchObject({ tongGio: '2.5', tongDiem: 1 });
});

it('opens a work that holds null for what it lacks', () => {
  const none = null as unknown as undefined;
  const bare = { _id: 'w', thongTinKhaiBao: none, thongTinThoiGian: none, danhSachThanhVien: none };
  expect(declarationOf(type, 'new', startValues(bare))).toMatchObject({ thongTinKhaiBao: [], danhSachThanhVien: [] });
});
