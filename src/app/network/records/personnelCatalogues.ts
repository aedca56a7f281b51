import type { NamedRecord } from './common';

/** A province, district or ward. */
export type AdministrativeUnit = { ma: string; tenDonVi?: string };

export type Country = { _id: string; ma?: string; tenQuocTich?: string };
export type EthnicGroup = { _id: string; tenDanToc?: string };
export type Religion = { _id: string; tenTonGiao?: string };

export type ItLevel = { _id: string; trinhDoTinHoc?: string };
export type ForeignLanguage = { _id: string; tenNgonNgu?: string };
export type LanguageLevel = { _id: string; khungNangLuc?: string };

export type RecruitmentRound = { _id: string; tenDotTuyenDung?: string; nam?: number | string };

/** A step of a salary scale; `bacLuong` is its number, `heSo` its coefficient. */
export type SalaryStep = { _id: string; ngachLuongId?: string; bacLuong?: number; heSo?: number };

export type AllowanceKind = NamedRecord & {
  /** Counts for social insurance. */
  phuCapBHXH?: boolean;
  danhSachMucPhuCap?: (NamedRecord & { mucPhuCap?: number })[];
};

export type AdditionalAllowanceKind = NamedRecord & {
  phuCapTangThemTinhBHXH?: boolean;
  /** How it is paid, such as "Phần trăm hưởng". */
  hinhThucHuong?: string;
  danhSachMucPhuCapTangThem?: (NamedRecord & { mucPhuCapTangThem?: number })[];
};

export type LumpSumKind = NamedRecord & {
  khoanTinhBHXH?: boolean;
  hinhThucHuong?: string;
  danhSachMucKhoan?: (NamedRecord & { mucKhoan?: number })[];
};

/** A form of commendation; some bring the next salary adjustment forward. */
export type CommendationForm = NamedRecord & { anhHuongThoiGianKhenThuong?: boolean };
export type DisciplineForm = NamedRecord & { anhHuongThoiGianKyLuat?: boolean; thoiGianDieuChinh?: number };

export type CommendationDecision = {
  _id: string;
  soQuyetDinh?: string;
  coQuanQuyetDinh?: string;
  ngayQuyetDinh?: string;
  nguoiKy?: string;
  ngayKy?: string;
};

export type InnovationKind = { _id: string; tenSangKien?: string };
