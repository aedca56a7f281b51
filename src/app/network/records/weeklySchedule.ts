import type { Period } from './common';

/** A person in a schedule entry; for a unit that chairs, the unit's own code and names. */
export type SchedulePerson = {
  maDinhDanh?: string;
  maDonVi?: string;
  ssoId?: string;
  ten?: string;
  tenDonVi?: string;
  tenVietTat?: string;
};

/** `loaiChuTri` tells whether a unit, a person or somebody else ("Khác") chairs. */
export type ScheduleChair = SchedulePerson & { loaiChuTri?: string; id?: string | number; tenGoi?: string };

export type ScheduleUnit = { maDonVi?: string; id?: string; tenDonVi?: string; tenVietTat?: string };

export type SchedulePlace = { soPhong?: string | number; value?: string };

/** An entry of the academy's weekly work schedule. */
export type WeeklyScheduleEntry = Period & {
  _id?: string;
  noiDungCongViec?: string;
  /** Whose schedule it belongs to, such as "Lịch đơn vị". */
  loaiDoiTuong?: string;
  chuTri?: ScheduleChair[];
  thanhPhanThamDu?: ScheduleUnit[];
  thanhPhanNguoiThamDu?: SchedulePerson[];
  thanhPhanThamDuKhac?: string;
  /** All staff take part. */
  tatCaCanBo?: boolean;
  sucChua?: number;
  diaDiem?: SchedulePlace | SchedulePlace[];
  diaDiemKhac?: string;
  /** The meeting is online. */
  thietBiCNC?: boolean;
  danhSachHoiDongNhom?: { ten?: string }[];
  ghiChu?: string;
  taiLieu?: { public?: boolean; url?: string }[];
  vanBan?: string[];
  daXoa?: boolean;
};

/** One stretch of somebody's leave; the first of `chuTri` is the person. */
export type LeaveEntry = Period & { chuTri?: SchedulePerson[] };

/** What the signed-in staff member is in charge of. */
export type PositionFlags = { isBanGiamDoc?: boolean; isTruongPhongPhoPhong?: boolean };

export type Room = { _id: string; ma?: string; ten?: string };

/** The head of a unit or a deputy. */
export type UnitHead = {
  ssoId?: string;
  hoTen?: string;
  maCanBo?: string;
  ten?: string;
  donViChinh?: { maDonVi?: string; ten?: string };
};
