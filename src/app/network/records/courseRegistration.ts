import type { CodedName, Period } from './common';
import type { Course, CreditClass } from './classes';

export type SemesterRecord = CodedName & { active?: boolean; soTuan?: number; thoiGianBatDau?: string };

export type RegistrationPeriod = Period & { _id: string; ten?: string };

/** Whether the student may register (an `ETrangThaiSinhVienDKTinChi` text), and why not. */
export type StudentPeriodStatus = { trangThaiSvDangKyTinChi?: string; ghiChu?: string };

export type RegistrationCourse = { _id?: string; ma?: string; ten?: string; soTinChi?: number };

/** One weekly slot of a class, and the weeks in which it takes place. */
export type EncodedScheduleEntry = {
  thu?: number;
  tietBatDau?: number;
  soTiet?: number;
  danhSachTuan?: { tuan?: number }[];
  nhanSu?: { hoDem?: string; ten?: string };
  tenNhanSu?: string;
  phongHoc?: string;
};

/** A class that is open for registration. */
export type RegistrationClass = CreditClass & {
  /** With the major whose price counts. */
  hocPhan?: Course & { maNganh?: string };
  maHocPhan?: string;
  maHocKy?: string;
  /** The course within the semester: all its classes share this code. */
  maHocPhanHocKy?: string;
  soThuTuLop?: number;
  siSo?: number;
  siSoToiDa?: number;
  trangThaiLop?: string;
  maHoaLichHoc?: EncodedScheduleEntry[];
};

/** A class that the student is registered for, and how the course counts (an `ELoaiHocPhanDangKyTinChi` text). */
export type ClassRegistration = {
  lopHocPhanId?: string;
  lopHocPhan?: RegistrationClass;
  loai?: string;
  maKhoaNganh?: string;
};

/** The price of a credit in one major, in đồng, and the factors for courses on plan, repeated and improved. */
export type FeeRate = {
  maNganh?: string;
  unitAmount?: number;
  heSoTienTrinh?: number;
  heSoHocLai?: number;
  heSoHocCaiThien?: number;
};

export type TuitionFeeLevels = { mucThuKhoaNganhChinh?: FeeRate; [major: string]: FeeRate | undefined };
