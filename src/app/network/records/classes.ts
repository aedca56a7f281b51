import type { ETrangThaiDiemDanh, ETrangThaiDoiLichHoc } from '@/core/constants/classes';
import type { ValueOf } from '@/core/constants/valueTable';
import type { CodedName, Period } from './common';

/** How to reach a lecturer. */
export type LecturerContact = {
  hoDem?: string;
  ten?: string;
  maCanBo?: string;
  email?: string;
  sdtCaNhan?: string;
  gioiTinh?: string;
  urlAnhDaiDien?: string;
  nhanSu?: { urlAnhDaiDien?: string };
};

type StudentContact = {
  ten?: string;
  ma?: string;
  email?: string;
  anhDaiDienUrl?: string;
  gioiTinh?: string;
  soDienThoai?: string;
};

/** A student on a class list. Some lists nest the contact in `sinhVien`, others have its fields on the row itself. */
export type ClassMember = StudentContact & {
  sinhVien?: StudentContact;
  sinhVienSsoId?: string;
  // Credit classes only: bonus points, absences with and without permission, and days late or left early.
  diemCongTong?: number;
  vangCoPhep?: number;
  vangKhongPhep?: number;
  muonVeSom?: number;
};

/** A student who has an account, to whom bonus points can be given. */
export type KnownMember = ClassMember & { sinhVienSsoId: string };

/** An administrative class. */
export type AdminClass = {
  _id: string;
  ten?: string;
  /** An `EDoiTuongLopHanhChinh` code. */
  doiTuong?: string;
  nganh?: Partial<CodedName>;
  /** The class adviser. */
  giangVien?: LecturerContact;
  sinhVienList?: ClassMember[];
};

export type Course = {
  ten?: string;
  tenTiengAnh?: string;
  ma?: string;
  soTinChi?: number;
  /** The course's current syllabus. */
  deCuongHienTaiId?: string;
};

export type AttendanceState = ValueOf<typeof ETrangThaiDiemDanh>;

/** One session of the timetable. */
export type ClassSession = Period & {
  _id: string;
  ngay?: string;
  /** First and last period of the day, both included. */
  tietBatDau?: number;
  tietKetThuc?: number;
  phongHoc?: string;
  loaiHinhHocTap?: string;
  /** A practice group's id and number, or false. */
  nhom_lop_tin_chi_id?: [id: number, number: number] | false;
  /** Whether attendance was taken. */
  trangThaiDiemDanh?: AttendanceState;
  /** The signed-in student's own attendance. */
  trangThaiDiemDanhCaNhan?: AttendanceState;
  tenLopHocPhan?: string;
  lopHocPhan?: { _id?: string; ten?: string; loai?: string; hocPhan?: Course };
  giangVien?: LecturerContact;
  nhanSuSsoId?: string;
  tenNhanSu?: string;
  tieuDeBaiHoc?: string;
  /** HTML. */
  noiDungBaiHoc?: string;
  urlBaiHoc?: string | null;
};

/** A credit class, or one of its practice groups (`loai` "TH"). */
export type CreditClass = {
  _id: string;
  /** The class code. */
  ten?: string;
  maLop?: string;
  loai?: string;
  /** A practice group's number. */
  soThuTuNhom?: number;
  hocPhan?: Course;
  deCuong?: { deCuongId?: string };
  stc?: number;
  hocKy?: Partial<CodedName>;
  diem?: { diemChu?: string };
  mon_hoc_ids?: (string | number)[];
  thoiKhoaBieuList?: ClassSession[];
  sinhVienList?: ClassMember[];
};

/** A lecturer of a credit class. */
export type ClassLecturer = {
  nhanSuSsoId?: string;
  tenNhanSu?: string;
  maNhanSu?: string;
  nhanSu?: LecturerContact;
};

/** One student's attendance in a session. */
export type AttendanceEntry = { hoTenUser: string; idUser?: string; maUser: string; trangThai: AttendanceState };

/** What a scanned timetable code holds. */
export type AttendanceCode = { otp: string; maNhomQr: string };

export type LessonContent = {
  noiDungBaiHoc: string;
  tieuDeBaiHoc: string;
  noiDungHpId: null;
  urlBaiHoc: string | null;
};

/** A request to hold a session at another time. */
export type MakeUpRequest = {
  idTkb: string;
  lyDoDuyet: string;
  maPhongHocMoi: string;
  ngayMoi: string | Date;
  nhanSuSsoIdMoi: string;
  tenNhanSuMoi: string;
  tietBatDauMoi: number;
  tietKetThucMoi: number;
};

/** A make-up request as the gateway keeps it. */
export type MakeUpRegistration = Partial<MakeUpRequest> & {
  _id: string;
  /** The postponed session. */
  tkb?: ClassSession;
  tenNhanSu?: string;
  trangThai?: ValueOf<typeof ETrangThaiDoiLichHoc>;
  ghiChuDuyet?: string;
  updatedAt?: string;
};
