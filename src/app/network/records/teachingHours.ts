export type SchoolYear = { id: number; ten_nam_hoc?: string };

/** A lecturer's hours in one form of training. */
export type TrainingFormHours = { hinhThuc?: string; hinhThucDaoTaoId?: number; gio?: number };

export type ClassHours = { tenLop?: string; tenHocPhan?: string; gioLyThuyet?: number; gioThucHanh?: number };

/** A period in which teaching hours are converted. */
export type HourConversionPeriod = {
  _id: string;
  tenDotQuyDoi?: string;
  /** The standard hours that the lecturer has to give in it. */
  dinhMuc?: number;
  /** Those that they have given. */
  tongGioChuan?: number;
  danhSachHocPhan?: ConvertedCourse[];
};

/** What a lecturer's course counts: its periods, times its coefficients. */
export type ConvertedCourse = {
  ma?: string;
  ten?: string;
  soTinChi?: number;
  siSo?: number;
  soTiet?: number;
  /** Follows from the students' evaluation of the teaching. */
  heSoDBCLGD?: number;
  /** For large classes, other languages and the like. */
  tongHeSo?: number;
  tongGio?: number;
};
