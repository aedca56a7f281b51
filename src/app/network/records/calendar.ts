import type { CalendarColorSetting } from '@/core/store/types';
import type { ClassSession } from './classes';
import type { DayPeriod, Period } from './common';
import type { WeeklyScheduleEntry } from './weeklySchedule';

/** The person's calendar colours as the gateway keeps them. */
export type CalendarSettings = {
  _id: string;
  danhSachSettingLich?: CalendarColorSetting[];
  hoTen?: string;
  maCanBo?: string;
  ssoId?: string;
};

/** An exam that a student sits or a lecturer supervises. */
export type ExamSession = Period & {
  _id: string;
  danhSachHocPhan?: { ten?: string }[];
  phong?: { ten?: string };
  // For students: whether debts, study results and approval let them sit it.
  dieuKienCongNo?: string;
  dieuKienKetQuaHocTap?: string;
  trangThai?: string;
  // For lecturers.
  soLuongSinhVien?: number;
  danhSachGiamThi?: { ten?: string }[];
};

/** A personal, common or class event. */
export type CalendarEvent = DayPeriod & {
  _id: string;
  loaiSuKien: string;
  tenSuKien?: string;
  diaDiem?: string;
  ghiChu?: string;
};

/** A personal event to save. */
export type PersonalEvent = {
  thoiGianBatDau: string | Date;
  thoiGianKetThuc: string | Date;
  tenSuKien: string;
  diaDiem: string;
  ghiChu: string;
  loaiSuKien: 'Cá nhân';
};

type AnyEntry = ClassSession & ExamSession & Omit<CalendarEvent, 'diaDiem'> & Omit<WeeklyScheduleEntry, 'diaDiem'>;

/** An entry of a calendar that mixes all kinds; `loaiSuKien`, a `LOAI_SU_KIEN` text, tells which fields it has. */
export type CalendarItem = Partial<AnyEntry> & {
  loaiSuKien: string;
  diaDiem?: CalendarEvent['diaDiem'] | WeeklyScheduleEntry['diaDiem'];
  noiDung?: string;
};

/** An exam on the semester's exam list. All texts are shown as they come. */
export type ExamScheduleEntry = {
  _id?: string;
  tenHocPhan?: string;
  maHocPhan?: string;
  ngayThi?: string;
  gioThi?: string;
  phong?: string;
  soLuong?: number;
  dieuKienKetQuaHocTap?: string;
  dieuKienCongNo?: string;
  trangThai?: string;
};
