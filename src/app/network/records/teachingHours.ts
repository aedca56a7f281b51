export type SchoolYear = { id: number; ten_nam_hoc?: string };

/** A lecturer's hours in one form of training. */
export type TrainingFormHours = { hinhThuc?: string; hinhThucDaoTaoId?: number; gio?: number };

export type ClassHours = { tenLop?: string; tenHocPhan?: string; gioLyThuyet?: number; gioThucHanh?: number };

/** A period in which teaching hours are converted. */
export type HourConversionPeriod = { _id: string; tenDotQuyDoi?: string };
