/** The parts of the university, with the one that each belongs to. */
export const units = {
  CNTT: { name: 'Khoa Công nghệ thông tin', parent: undefined },
  HTTT: { name: 'Bộ môn Hệ thống thông tin', parent: 'CNTT' },
  KHMT: { name: 'Bộ môn Khoa học máy tính', parent: 'CNTT' },
  ATTT: { name: 'Bộ môn An toàn thông tin', parent: 'CNTT' },
  CB: { name: 'Khoa Khoa học cơ bản', parent: undefined },
  LLCT: { name: 'Khoa Lý luận chính trị', parent: undefined },
  QTKD: { name: 'Khoa Quản trị kinh doanh', parent: undefined },
  QLDT: { name: 'Phòng Quản lý đào tạo và Công tác sinh viên', parent: undefined },
  KHTC: { name: 'Phòng Kế hoạch - Tài chính', parent: undefined },
  TV: { name: 'Trung tâm Thông tin - Thư viện', parent: undefined },
} as const;

export type UnitCode = keyof typeof units;

export const unitCodes = Object.keys(units) as UnitCode[];
