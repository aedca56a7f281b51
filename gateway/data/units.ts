/**
 * Gives each unit of the university a code and derives the type of the codes from the table
 * itself, so that a new entry reaches the type, the lookup and the list of codes at once.
 */
type Unit = { name: string; parent?: string; isOffice?: boolean };

/** The parts of the university, with the one that each belongs to. */
const all = {
  CNTT: { name: 'Khoa Công nghệ thông tin' },
  HTTT: { name: 'Bộ môn Hệ thống thông tin', parent: 'CNTT' },
  KHMT: { name: 'Bộ môn Khoa học máy tính', parent: 'CNTT' },
  ATTT: { name: 'Bộ môn An toàn thông tin', parent: 'CNTT' },
  CB: { name: 'Khoa Khoa học cơ bản' },
  LLCT: { name: 'Khoa Lý luận chính trị' },
  QTKD: { name: 'Khoa Quản trị kinh doanh' },
  QLDT: { name: 'Phòng Quản lý đào tạo và Công tác sinh viên', isOffice: true },
  KHTC: { name: 'Phòng Kế hoạch - Tài chính', isOffice: true },
  TV: { name: 'Trung tâm Thông tin - Thư viện', isOffice: true },
} satisfies Record<string, Unit>;

export type UnitCode = keyof typeof all;

/**
 * Widened to Unit, so that isOffice and parent can be read on units that don't set them.
 */
export const units: Record<UnitCode, Unit> = all;
/**
 * Keeps the order of the table, in which units choose their meeting slots.
 */
export const unitCodes = Object.keys(units) as UnitCode[];

/** What most people of a unit are. */
export const usualPosition = (code: UnitCode) => (units[code].isOffice ? 'Chuyên viên' : 'Giảng viên');
