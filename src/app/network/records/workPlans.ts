import type { NamedRecord, Period } from './common';

type PlanUnit = { maDonVi?: string; tenDonVi?: string };

/** An entry of the annual work plan. */
export type AnnualPlan = {
  _id: string;
  noiDung?: string;
  maHoatDong?: string;
  thuTuHoatDong?: number;
  /** First and last month. */
  tuThang?: number;
  denThang?: number;
  linhVucChung?: { ten?: string };
  linhVucChiTiet?: { ten?: string };
  donViDauMoi?: PlanUnit;
  donViPhoiHop?: PlanUnit[];
  donViPhoiHopKhac?: string;
  nguonKinhPhi?: { ten?: string }[];
  maNguonKinhPhi?: string[];
  url?: string;
  phongKeToanDuyet?: boolean;
  danhSachYeuCau?: { noiDung?: string }[];
  danhSachKeHoachHoatDong?: unknown[];
  keHoachNamPhongBan?: boolean;
};

/** A round of building the annual plan. */
export type AnnualPlanRound = NamedRecord;

export type ActivityPlanTask = Period & {
  ten?: string;
  caNhanPhuTrach?: { ten?: string };
  donViDauMoi?: PlanUnit;
  donViPhoiHop?: PlanUnit[];
  caNhanPhoiHop?: { ten?: string }[];
  yeuCauCanDat?: string;
};

/** A line of the budget; amounts are in đồng. */
export type BudgetEstimateLine = {
  hoatDong?: string;
  donViTinh?: 'NGUOI' | 'NGAY' | 'KHAC';
  donViTinhKhac?: string;
  soLuong?: number;
  dinhMuc?: number;
  tienDoHoanThanh?: string;
  chungTuYeuCau?: string;
  tepDinhKem?: string;
  ghiChu?: string;
};

/** How a unit carries out an entry of the annual plan. The first three texts may hold HTML. */
export type ActivityPlan = {
  _id: string;
  mucTieuYeuCau?: string;
  thoiGianDiaDiemThanhPhan?: string;
  phanCongNhiemVu?: string;
  ten?: string;
  soKeHoachHoatDong?: string | number;
  trangThai?: string;
  dotKeHoachNamId?: string;
  keHoachNam?: AnnualPlan;
  danhSachCongViecCuThe?: ActivityPlanTask[];
  danhSachDuToanKinhPhi?: BudgetEstimateLine[];
};

export type TaskState = 'CHUA_THUC_HIEN' | 'DANG_THUC_HIEN' | 'DA_HOAN_THANH';
export type ProgressState = 'DUNG_TIEN_DO' | 'CHAM_TIEN_DO';

/** What a task has to achieve, and whether it has. */
export type TaskRequirement = {
  _id?: string;
  yeuCauCanDat?: string;
  mucDoHoanThanh?: 'DA_HOAN_THANH' | 'KHONG_HOAN_THANH';
};

export type ProgressNote = {
  thoiGian?: string;
  trangThaiTienDoCongViec?: ProgressState;
  /** Days late. */
  soNgayChamTienDo?: number;
  noiDungGhiChu?: string;
  tenNguoiDienTienDo?: string;
  maNguoiDienTienDo?: string;
};

/** A task of an activity plan. */
export type PlanTask = Period & {
  _id: string;
  ten?: string;
  trangThaiCongViec?: TaskState;
  /** In percent. */
  tienDoCongViec?: number;
  keHoachHoatDongNam?: { ten?: string; keHoachNam?: Pick<AnnualPlan, 'maHoatDong' | 'noiDung'> };
  caNhanPhuTrach?: { nhanSuSsoId?: string; ten?: string };
  donViDauMoi?: PlanUnit;
  donViPhoiHop?: PlanUnit[];
  caNhanPhoiHop?: { ten?: string }[];
  thongTinYeuCauCanDat?: TaskRequirement[];
  urlsDinhKem?: string[];
  ketLuanTienDo?: string;
  thoiGianHoanThanh?: string;
  ghiChuTienDoCongViec?: ProgressNote[];
};

export type ProgressReview = {
  ghiChu: string;
  /** Null empties what is stored. */
  ketLuanTienDo?: string | null;
  thoiGianHoanThanh?: string | Date | null;
  tienDoCongViec: number;
  trangThaiCongViec: TaskState;
  trangThaiTienDoCongViec: ProgressState;
  urlsDinhKem: string[];
  thongTinYeuCauCanDat: TaskRequirement[];
  soNgayChamTienDo?: number;
};
