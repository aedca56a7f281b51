/*
 * Checks the way of a declaration into form values and back, and the conversion of single asset
 * rows. The cases pin down where empty, zero, dotted and wordy amounts end up, since stored
 * strings and typed strings follow different rules. Most go through declarationWith, which takes
 * startValues when no form values are given.
 */
import type { AssetDeclaration, AssetRow } from '@/network/records/assetDeclarations';

import { assetSections, type AssetTable, convertValues, typedValues } from './assetTables';
import { changeField, declarationWith, startValues } from './declaration';

/**
 * Every list is present and unanswered totals are null, because declarationWith fills in such
 * defaults and the result would otherwise differ. The count of 0 shows that a zero in a change is
 * kept, unlike one in the totals.
 */
const stored: AssetDeclaration = {
  _id: 'd1',
  tenChucVu: 'Giảng viên',
  quyenSuDungDat: [{ loai: 'Đất ở', giaTri: 5, nguon: 'cổng' }],
  nhaO: [],
  congTrinhXayDungKhac: [],
  taiSanKhacGanLienVoiDat: [],
  kimLoaiDaQuy: [],
  tien: [{ ten: 'Tiết kiệm', giaTri: 7 }],
  cacLoaiGiayToCoGiaTri: [],
  taiSanKhac: [],
  taiKhoanONuocNgoai: [],
  taiSanONuocNgoai: 'Không',
  moTaBienDong: '',
  tongThuNhapGiuaHaiLanKeKhai: {
    tongThuNhapNguoiKeKhai: 9,
    tongThuNhapCuaVo: null,
    tongThuNhapConChuaThanhNien: null,
    tongThuNhapChung: null,
  },
  bienDong: { datO: { soLuong: 0, giaTri: 1.5, giaiTrinh: 'Thừa kế' } },
};

it('sends back what was stored when nothing was touched', () => {
  expect(declarationWith(stored)).toEqual(stored);
});

it('reads typed numbers, and leaves out changes that nobody described', () => {
  // A total of 0 comes back as null. In the changes, undefined in all three parts means untouched
  // and drops datO, while the empty string for nhaO counts as touched and keeps an entry of nulls.
  const values = {
    ...startValues({}),
    tongThuNhapChung: '12.5',
    tongThuNhapCuaVo: '0',
    [changeField('tien', 'giaTri')]: '40',
    [changeField('datO', 'soLuong')]: undefined,
    [changeField('nhaO', 'giaiTrinh')]: '',
  };
  expect(declarationWith({}, values)).toMatchObject({
    tien: [],
    taiSanONuocNgoai: '',
    tongThuNhapGiuaHaiLanKeKhai: { tongThuNhapChung: 12.5, tongThuNhapCuaVo: null, tongThuNhapNguoiKeKhai: null },
  });
  expect(declarationWith({}, values).bienDong).toEqual({
    tien: { soLuong: null, giaTri: 40, giaiTrinh: null },
    nhaO: { soLuong: null, giaTri: null, giaiTrinh: null },
  });
});

it('reads amounts and counts that are stored with the dots of their thousands', () => {
  // In stored strings the dots separate thousands, whereas in the typed 12.5 above the dot is a
  // decimal point. That is why startValues converts stored values before numberIn reads them.
  const older: AssetDeclaration = {
    tongThuNhapGiuaHaiLanKeKhai: { tongThuNhapCuaVo: '240.000.000' },
    bienDong: { tien: { giaTri: '40.000.000' }, coPhieu: { soLuong: '1.500.000' } },
  };
  expect(declarationWith(older)).toMatchObject({
    tongThuNhapGiuaHaiLanKeKhai: { tongThuNhapCuaVo: 240_000_000 },
    bienDong: { tien: { giaTri: 40_000_000 }, coPhieu: { soLuong: 1_500_000 } },
  });
  const land = assetSections[0] as AssetTable;
  // The same order as on the row screen: stored to typed, then typed to kept.
  const saved = (row: AssetRow) => convertValues(land.table, typedValues(land.table, row));
  expect(saved({ dienTich: 42.5, giaTri: '4.200.000.000' })).toEqual({ dienTich: 42.5, giaTri: 4_200_000_000 });
  expect(saved({ dienTich: '1.200.000' })).toEqual({ dienTich: 1_200_000 });
});

it('keeps amounts that are words', () => {
  // Commas as separators can be read, giving 720000000. The words give no number, so the text
  // itself is kept.
  const totals = { tongThuNhapCuaVo: '720,000,000', tongThuNhapChung: '50 triệu' };
  expect(declarationWith({ tongThuNhapGiuaHaiLanKeKhai: totals }).tongThuNhapGiuaHaiLanKeKhai).toMatchObject({
    tongThuNhapCuaVo: 720_000_000,
    tongThuNhapChung: '50 triệu',
  });
});

it('keeps typed numbers of an asset as numbers, and drops the answer to what isn’t asked any more', () => {
  const land = assetSections[0]!;
  // Covers one case each: a land type hidden by the choice, a typed number, an empty number,
  // digits in a text field, and a key that no field describes.
  const row = {
    loai: 'Đất ở',
    loaiDat: 'Đất vườn',
    dienTich: '42.5',
    giaTri: '',
    giayChungNhanQuyenSuDung: '123',
    nguon: '1',
  };
  // toEqual treats an undefined property like a missing one, so this also matches a row from which
  // loaiDat was removed.
  expect('table' in land && convertValues(land.table, row)).toEqual({ ...row, loaiDat: undefined, dienTich: 42.5 });
});
