import type { CodedName } from './common';
import type { Course } from './classes';
import type { AssessmentWeights } from './syllabi';

/** A student's grades in one course: a score for each assessment form, such as `diemThanhPhan1`, and the totals. */
export type CourseGrade = AssessmentWeights & {
  [score: `diemThanhPhan${number}`]: number | undefined;
  /** Whether the student may sit the exam, an `ETrangThaiThi` text. */
  trangThaiThi?: string;
  diemThi1?: number;
  diemThi2?: number;
  /** The final exam's score. */
  diemKthp?: number;
  /** The total on the 10-point scale. */
  diemTongKet?: number;
  /** The total on the 4-point scale. */
  diemThang4?: number;
  diemChu?: string;
};

export type SemesterGrade = CourseGrade & { _id?: string; hocKy?: Partial<CodedName>; hocPhan?: Course };

/** A row of the lecturer's grade table. */
export type StudentGrade = {
  sinhVien?: { ten?: string; ma?: string; anhDaiDienUrl?: string };
  diemHpSvHk?: CourseGrade;
};

export type GradeInquiry = {
  _id?: string;
  tenHocPhan?: string;
  /** The year's four digits and the term. */
  maKyHoc?: string;
  daDuyet?: boolean;
};

/** A student's main major and, for a few, the second one. */
export type StudentMajors = { khoaNganhChinh?: CodedName; khoaNganhPhu?: CodedName };

/** A course of the programme, planned or taken, or a group of elective courses (`loaiHocPhanCtdt` "Tự chọn"). */
export type ProgrammeCourse = {
  _id?: string;
  ten?: string;
  hocPhan?: Course;
  soTinChi?: number;
  /** The credits to take in an elective group. */
  soTinChiTuChonPhaiHoc?: number;
  /** The planned semester. */
  soThuTuKy?: number;
  /** The semester in which the course was taken. */
  kyHoc?: { ten?: string };
  loaiHocPhanCtdt?: string;
  hocPhanCtdtList?: ProgrammeCourse[];
  /** The specialisation; null for a course that everybody takes. */
  chuyenNganh?: { ten?: string } | null;
  /** One entry for each attempt. */
  lichSuDiem?: CourseGrade[];
  diemHpSvHk?: CourseGrade;
  deCuong?: { deCuongId?: string };
  lopHocPhan?: { deCuong?: { deCuongId?: string } };
};

type CertificateKind = { ten?: string };

export type OwnedCertificate = {
  chungChi?: { loaiChungChi?: CertificateKind; chungChiCoThoiHan?: boolean; phuongThucTinhDiem?: string };
  maChungChi?: string;
  ngayCap?: string;
  ngayHetHan?: string;
  donViCap?: string;
  diem?: string | number;
};

export type RequiredCertificate = {
  chungChi?: {
    ten?: string;
    maNgonNgu?: string;
    phuongThucTinhDiem?: string;
    bac?: { ten?: string; order?: number }[];
    min?: number;
    max?: number;
  };
  /** The least that counts: the `order` of a level, or a score. */
  chuanDauRa?: number;
};

/** Where a student stands with one kind of certificate that graduation asks for. */
export type OutputStandardStatus = {
  loaiChungChi?: CertificateKind;
  /** "NN" for foreign languages. */
  maLoaiChungChi?: string;
  datChuanDauRa?: boolean;
  chungChiDaDat?: OwnedCertificate[];
  danhSachChungChiCtdtCdr?: RequiredCertificate[];
};

export type GraduationProgress = {
  kqhtHocKy?: { trungBinhTichLuyToanKhoaThang4?: number; tongSoTinChiTichLuyToanKhoa?: number };
  diemTichLuyToiThieu?: number;
  ctdtKeHoach?: { tongSoTinChi?: number };
  thongTinCdr?: OutputStandardStatus[];
};

export type GraduationPeriod = {
  ten?: string;
  ngayChotDanhSach?: string;
  /** Missing when the student is not on the period's list. */
  ketQuaXetTotNghiep?: { ketQua?: string; yKienSinhVien?: string; trangThaiDuyet?: string; loaiDoiTuong?: string };
};

/** A course for the expected-average calculator. */
export type CalculatorCourse = { ten?: string; soTinChi?: number; diemTongKet?: number; diemThang4?: number };
