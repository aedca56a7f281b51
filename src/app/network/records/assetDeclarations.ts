import type { EnumLoaiKeKhai, ETrangThaiDuyetKeKhaiTaiSan } from '@/core/constants/staffReviews';
import type { ValueOf } from '@/core/constants/valueTable';
import type { PersonnelRecord } from '@/core/store/types';
import type { Period } from './common';
import type { FamilyRelation } from './personnelHistory';

/** A period in which staff declare their assets, and how far the member's own declaration has got. */
export type AssetDeclarationPeriod = Period & {
  _id: string;
  tenDot?: string;
  loai?: ValueOf<typeof EnumLoaiKeKhai>;
  trangThaiDuyet?: ValueOf<typeof ETrangThaiDuyetKeKhaiTaiSan>;
  /** The member may change the declaration now. */
  chinhSua?: boolean;
  ghiChu?: string;
  ghiChuPheDuyet?: string;
};

/** The lists of a declaration, one for each kind of asset. */
export type AssetList =
  | 'quyenSuDungDat'
  | 'nhaO'
  | 'congTrinhXayDungKhac'
  | 'taiSanKhacGanLienVoiDat'
  | 'kimLoaiDaQuy'
  | 'tien'
  | 'cacLoaiGiayToCoGiaTri'
  | 'taiSanKhac'
  | 'taiKhoanONuocNgoai';

/** One asset; its fields are those of its list. */
export type AssetRow = Record<string, unknown>;

export type IncomeTotal =
  | 'tongThuNhapNguoiKeKhai'
  | 'tongThuNhapCuaVo'
  | 'tongThuNhapConChuaThanhNien'
  | 'tongThuNhapChung';

/** Some are stored as people write them: "530.000.000". */
type Amount = number | string | null;

/** What came to one kind of asset since the last declaration, and from where. */
export type AssetChangeEntry = { soLuong: Amount; giaTri: Amount; giaiTrinh: string | null };

export type Relative = Omit<FamilyRelation, '_id' | 'thongTinNhanSuId'>;

export type Declarant = PersonnelRecord & { danhSachQuanHeGiaDinhVeBanThan?: Relative[] | null };

/** Before there is a declaration, the period's record has the declarant's fields at its top. */
export type AssetDeclaration = Declarant & {
  [List in AssetList]?: AssetRow[] | null;
} & {
  dotKeKhaiId?: string;
  thongTinNhanSuId?: string;
  thongTinNhanSu?: Declarant | null;
  tenChucVu?: string;
  tenDonVi?: string;
  taiSanONuocNgoai?: string | null;
  tongThuNhapGiuaHaiLanKeKhai?: { [Total in IncomeTotal]?: Amount } | null;
  bienDong?: Record<string, Partial<AssetChangeEntry> | undefined>;
  moTaBienDong?: string | null;
  /** Handed in, not only kept. */
  gui?: boolean;
};
