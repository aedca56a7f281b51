import type { PersonnelRecord } from '@/core/store/types';
import type { TrangThaiChamCong } from '@/core/constants/personnel';
import type { ValueOf } from '@/core/constants/valueTable';
import type { DayPeriod } from './common';

/** A version of the personnel record that the staff member edits and hands in. */
export type ProfileEditProposal = PersonnelRecord & { trangThaiChinhSua?: string; updatedAt?: string };

/** A unit of the organisation. */
export type OrganisationUnit = { _id: string; ten?: string; maDonVi?: string; tenVietTat?: string };

export type UnitPosition = { _id: string; tenChucVu?: string; donViId?: string };

export type StaffBirthday = {
  hoDem?: string;
  ten?: string;
  ngaySinh?: string;
  maCanBo?: string;
  chucVuChinh?: { ten?: string };
  donViChinh?: { ten?: string };
};

/** The month's days paid by time, without pay and by social insurance. */
export type TimekeepingSummary = {
  ssoId: string;
  soCongHuongTheoThoiGian?: number;
  soCongNghiKhongLuong?: number;
  soCongHuongBHXH?: number;
};

export type TimekeepingHalfDay = {
  ngayCong?: string;
  buoi?: 'Sáng' | 'Chiều';
  trangThaiChamCong?: ValueOf<typeof TrangThaiChamCong>;
  huongBHXH?: boolean;
};

export type OvertimeEntry = DayPeriod & {
  _id?: string;
  /** The kind of overtime, such as "Làm thêm ngày thường". */
  loaiLamThemGio?: string;
  soGioLamThem?: number;
  congViecLamThem?: string;
  noiDung?: string;
  diaDiem?: string;
  phongHoc?: string;
};
