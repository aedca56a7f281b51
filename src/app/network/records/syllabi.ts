/** A component of a course's grade. Its number completes the names `trongSo…` and `diemThanhPhan…`. */
export type AssessmentForm = { ten?: string; field: number };

/** The weight in percent of each assessment form, such as `trongSo1`. */
export type AssessmentWeights = { [weight: `trongSo${number}`]: number | undefined };

/** The texts are HTML. */
export type CourseSyllabus = AssessmentWeights & { _id?: string; mucTieuHocPhan?: string; chuanDauRa?: string };

export type SyllabusLecturer = { hoTen?: string; soDienThoai?: string; diaChi?: string };

export type SyllabusMaterial = {
  _id?: string;
  tieuDe?: string;
  loaiHocLieu?: string;
  moTa?: string;
  tacGia?: string;
  tenNhaXuatBan?: string;
  namXuatBan?: string | number;
  url?: string;
  batBuoc?: boolean;
};

/** A unit of a course with its hours of theory, exercises, practice and self-study. `ten` is HTML. */
export type CourseContentItem = {
  _id?: string;
  ten?: string;
  gioLyThuyet?: number;
  gioBaiTapTL?: number;
  gioThucHanh?: number;
  gioTuHoc?: number;
};
