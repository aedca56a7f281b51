/*
 * Holds the lists that fields of a personnel record choose from, and joins a record to the entries
 * it points at. Plain lists of names get ids from the list's name and the place of the name, while
 * richer lists carry more fields. `catalogues` gathers them by path; `withEntries` calls it, adds
 * the levels nested inside kinds of allowances and lump sums, and looks ids up there. Other files
 * write such ids out, like `hinh-thuc-dao-tao-1`, so a name put anywhere but at the end of its
 * list shifts the ids after it and changes what existing rows mean.
 */
import type {
  AdditionalAllowanceKind,
  AllowanceKind,
  CommendationDecision,
  LumpSumKind,
} from '@/network/records/personnelCatalogues';
import type { Fields } from '../routes';
import { salaryScales } from './careers';
import { fullName, staffOf } from './people';
import { programmes } from './programmes';
import { unitRecord } from './records';
import { semester } from './semesters';
import { unitCodes, usualPosition } from './units';

/**
 * Lookups need nothing but the id. `majors` have a code instead, so they can't stand among the
 * catalogues and `withEntries` treats them on their own.
 */
type Entry = { _id: string };

/** Entries whose ids tell their list, such as "dan-toc-1". */
const entries = <Field extends string>(list: string, field: Field, names: string[]) =>
  names.map((name, i) => ({ _id: `${list}-${i + 1}`, [field]: name }) as Record<Field | '_id', string>);

/**
 * A key serves twice: as the end of the path and as the beginning of the ids. `trinh-do-dao-tao`
 * must keep the order of `DEGREES` in personnelHistory.ts, which works out ids by place, and
 * `loai-hop-dong` its fixed-term contract before the permanent one, since rows there ask for 1 or
 * 2.
 */
const names: Record<string, string[]> = {
  'hinh-thuc-dao-tao': ['Chính quy', 'Vừa làm vừa học', 'Đào tạo từ xa', 'Bồi dưỡng ngắn hạn trong và ngoài nước'],
  'hinh-thuc-tuyen-dung': ['Thi tuyển', 'Xét tuyển', 'Tiếp nhận không qua thi tuyển'],
  'tinh-trang-hon-nhan': ['Chưa kết hôn', 'Đã kết hôn', 'Ly hôn'],
  'trinh-do-quan-ly-hanh-chinh': ['Chuyên viên', 'Chuyên viên chính', 'Chuyên viên cao cấp'],
  'trinh-do-ly-luan-chinh-tri': ['Sơ cấp', 'Trung cấp', 'Cao cấp', 'Cử nhân'],
  'trinh-do-quan-ly-nha-nuoc': ['Chương trình chuyên viên', 'Chương trình chuyên viên chính'],
  'trinh-do-dao-tao': ['Cử nhân', 'Thạc sĩ', 'Tiến sĩ'],
  'chuc-danh': ['Giảng viên', 'Giảng viên chính', 'Giảng viên cao cấp', 'Kỹ sư'],
  'ngach-luong': salaryScales.map(({ name }) => name),
  'loai-hop-dong': ['Hợp đồng làm việc xác định thời hạn', 'Hợp đồng làm việc không xác định thời hạn'],
  'loai-boi-duong': ['Nghiệp vụ sư phạm', 'Ngoại ngữ', 'Chuyển đổi số trong giảng dạy đại học', 'Nghiệp vụ hành chính'],
  'bang-cap-chung-chi': ['Chứng nhận', 'Chứng chỉ', 'Văn bằng'],
  'cap-khen-thuong': ['Cấp trường', 'Cấp Bộ', 'Cấp Nhà nước'],
  'loai-khen-thuong': ['Danh hiệu thi đua', 'Hình thức khen thưởng'],
  'phuong-thuc-khen-thuong': ['Thường xuyên', 'Đột xuất', 'Theo chuyên đề'],
  'cap-ky-luat': ['Cấp trường', 'Cấp Bộ'],
  'cap-sang-kien': ['Cấp cơ sở', 'Cấp Bộ'],
};

/**
 * This list and the two after it aren't part of `catalogues`. For `quocTichId: 'quoc-tich-1'`,
 * `withEntries` therefore finds no list and adds no `quocTich`.
 */
export const nationalities = entries('quoc-tich', 'tenQuocTich', ['Việt Nam', 'Lào', 'Nhật Bản', 'Pháp']);
export const ethnicGroups = entries('dan-toc', 'tenDanToc', ['Kinh', 'Tày', 'Thái', 'Mường', 'Khmer']);
export const religions = entries('ton-giao', 'tenTonGiao', ['Không', 'Phật giáo', 'Công giáo']);

/**
 * `withEntries` finds these by `ma`; were two programmes to share a major, the name of the first
 * would be taken.
 */
export const majors = Object.values(programmes).map(({ major, name }) => ({ ma: major, ten: name }));

/** This school year and those before it. */
export const lastYears = () => Array.from({ length: 5 }, (_, i) => semester(0).year - i);

/** The positions that a unit has. */
export const unitPositions = unitCodes.flatMap((unit) =>
  [...new Set([usualPosition(unit), ...staffOf(unit).map(({ post }) => post?.position)])].map((position, i) => ({
    _id: `vi-tri-${unit}-${i}`,
    donViId: unitRecord(unit)._id,
    tenChucVu: position,
  })),
);

/**
 * Levels come in three shapes: a filled list, no list at all and an empty one, so readers need a
 * default for the missing case. Ids of levels have to differ between kinds too, because
 * `withEntries` puts the levels of all kinds into one list and searches it by id alone.
 */
const allowances: AllowanceKind[] = [
  {
    _id: 'loai-phu-cap-1',
    ten: 'Phụ cấp chức vụ',
    phuCapBHXH: true,
    danhSachMucPhuCap: [
      { _id: 'muc-phu-cap-1', ten: 'Trưởng bộ môn', mucPhuCap: 0.4 },
      { _id: 'muc-phu-cap-2', ten: 'Trưởng khoa', mucPhuCap: 0.5 },
    ],
  },
  { _id: 'loai-phu-cap-2', ten: 'Phụ cấp thâm niên nhà giáo', phuCapBHXH: true },
  { _id: 'loai-phu-cap-3', ten: 'Phụ cấp ưu đãi', phuCapBHXH: false },
  { _id: 'loai-phu-cap-4', ten: 'Phụ cấp trách nhiệm công việc', phuCapBHXH: false },
  { _id: 'loai-phu-cap-5', ten: 'Phụ cấp công tác đoàn thể', phuCapBHXH: false, danhSachMucPhuCap: [] },
];

const additionalAllowances: AdditionalAllowanceKind[] = [
  {
    _id: 'loai-phu-cap-tang-them-1',
    ten: 'Thu nhập tăng thêm theo vị trí',
    hinhThucHuong: 'Phần trăm hưởng',
    phuCapTangThemTinhBHXH: false,
    danhSachMucPhuCapTangThem: [
      { _id: 'muc-phu-cap-tang-them-1', ten: 'Giảng viên', mucPhuCapTangThem: 1.2 },
      { _id: 'muc-phu-cap-tang-them-2', ten: 'Trưởng bộ môn', mucPhuCapTangThem: 1.6 },
      { _id: 'muc-phu-cap-tang-them-3', ten: 'Chuyên viên', mucPhuCapTangThem: 1 },
    ],
  },
  { _id: 'loai-phu-cap-tang-them-2', ten: 'Hỗ trợ nhà ở', hinhThucHuong: 'Giá trị', phuCapTangThemTinhBHXH: false },
];

/**
 * The 200,000 of `muc-khoan-1` is written again as `heSo` in the lump sums of personnelHistory.ts;
 * the two have to change together.
 */
const lumpSums: LumpSumKind[] = [
  {
    _id: 'loai-khoan-1',
    ten: 'Khoán điện thoại',
    hinhThucHuong: 'Giá trị',
    khoanTinhBHXH: false,
    danhSachMucKhoan: [
      { _id: 'muc-khoan-1', ten: 'Mức 1', mucKhoan: 200_000 },
      { _id: 'muc-khoan-2', ten: 'Mức 2', mucKhoan: 400_000 },
    ],
  },
  { _id: 'loai-khoan-2', ten: 'Khoán công tác phí', hinhThucHuong: 'Phần trăm hưởng', khoanTinhBHXH: false },
];

/** Only the higher honours bring the next raise forward. */
const commendationForms = ['Lao động tiên tiến', 'Chiến sĩ thi đua cơ sở', 'Giấy khen', 'Bằng khen'].map((ten, i) => ({
  _id: `hinh-thuc-khen-thuong-${i + 1}`,
  ten,
  loaiKhenThuongId: `loai-khen-thuong-${i < 2 ? 1 : 2}`,
  anhHuongThoiGianKhenThuong: i % 2 === 1,
}));

/**
 * `thoiGianDieuChinh` stands just where `anhHuongThoiGianKyLuat` is true. The level inside a form
 * stays a bare id when the form is attached to a record, for `withEntries` looks at the record's
 * own fields and goes no deeper.
 */
const disciplineForms = [
  { ten: 'Khiển trách', capKyLuatId: 'cap-ky-luat-1', anhHuongThoiGianKyLuat: true, thoiGianDieuChinh: 3 },
  { ten: 'Nhắc nhở', capKyLuatId: 'cap-ky-luat-1', anhHuongThoiGianKyLuat: false },
  { ten: 'Cảnh cáo', capKyLuatId: 'cap-ky-luat-2', anhHuongThoiGianKyLuat: true, thoiGianDieuChinh: 6 },
].map((form, i) => ({ _id: `hinh-thuc-ky-luat-${i + 1}`, ...form }));

/**
 * The ids begin with `ngoai-ngu` though the list is served as `ngoai-ngu-hemis`; `renamed` bridges
 * the two for a field such as `ngoaiNguId`.
 */
const languages = entries('ngoai-ngu', 'tenNgonNgu', ['Tiếng Anh', 'Tiếng Nhật']);

/**
 * A level belongs to its language by name, so the spelling must equal `tenNgonNgu` above. Ids run
 * on across languages: `khung-nang-luc-4` is N3.
 */
const languageLevels = [
  ['Tiếng Anh', 'B1'],
  ['Tiếng Anh', 'B2'],
  ['Tiếng Anh', 'C1'],
  ['Tiếng Nhật', 'N3'],
  ['Tiếng Nhật', 'N2'],
].map(([tenNgonNgu, khungNangLuc], i) => ({ _id: `khung-nang-luc-${i + 1}`, tenNgonNgu, khungNangLuc }));

/** The decisions on the awards of the last school years. Numbers start anew each year: two have the same one. */
const decisions = () =>
  [311, 312, 313, 313].map((number, ago): CommendationDecision => {
    // With 2025 as the current school year, this gives 311 for 2025, 312 for 2024 and 313 for both
    // 2023 and 2022.
    const year = semester(0).year - ago;
    // The id is made of the year because the number wouldn't tell the two 313s apart. The third
    // decision has no signer, so readers must cope without one. The others are signed by the first
    // of `staffOf('QLDT')`, which needs that unit to have staff.
    return {
      _id: `quyet-dinh-${year}`,
      soQuyetDinh: `${number}/QĐ-VUXA`,
      coQuanQuyetDinh: 'Trường Đại học VUXA',
      ngayQuyetDinh: `${year}-07-15T00:00:00.000Z`,
      nguoiKy: ago === 2 ? undefined : fullName(staffOf('QLDT')[0]!),
      ngayKy: `${year}-07-14T00:00:00.000Z`,
    };
  });

/** What people choose from in their records, by the end of its path. */
export const catalogues = (): Record<string, Entry[]> => ({
  ...Object.fromEntries(Object.entries(names).map(([list, all]) => [list, entries(list, 'ten', all)])),
  'bac-luong': salaryScales.flatMap(({ steps }) => steps),
  'loai-phu-cap': allowances,
  'loai-phu-cap-tang-them': additionalAllowances,
  'loai-khoan': lumpSums,
  'hinh-thuc-khen-thuong': commendationForms,
  'hinh-thuc-ky-luat': disciplineForms,
  'quyet-dinh-khen-thuong': decisions(),
  'trinh-do-tin-hoc-hemis': entries('tin-hoc', 'trinhDoTinHoc', [
    'Ứng dụng CNTT cơ bản',
    'Ứng dụng CNTT nâng cao',
    'Cử nhân tin học',
  ]),
  'ngoai-ngu-hemis': languages,
  'khung-nang-luc-ngoai-ngu-hemis': languageLevels,
  'sang-kien': entries('sang-kien', 'tenSangKien', ['Đổi mới phương pháp', 'Cải tiến quy trình']),
  'don-vi': unitCodes.map(unitRecord),
  'don-vi-vi-tri': unitPositions,
  'dot-tuyen-dung': lastYears().map((nam) => ({ _id: `dot-${nam}`, tenDotTuyenDung: 'Tuyển dụng viên chức', nam })),
});

/** The lists that records call otherwise. */
const renamed: Record<string, string> = {
  'tin-hoc': 'trinh-do-tin-hoc-hemis',
  'ngoai-ngu': 'ngoai-ngu-hemis',
  'khung-nang-luc-ngoai-ngu': 'khung-nang-luc-ngoai-ngu-hemis',
  'don-vi-tuyen-dung': 'don-vi',
  'don-vi-vi-tri-tuyen-dung': 'don-vi-vi-tri',
};

/** A record with what it names by id: beside `capKyLuatId`, the whole `capKyLuat`. */
export function withEntries<Row extends object>(row: Row): Row {
  // Made anew at each call, decisions and recruitment rounds included, so a caller with many rows
  // repeats that work for each. The three lists of levels are added because they exist only inside
  // their kinds, while a record names a level by a field of its own, such as `mucPhuCapId`.
  const lists: Record<string, Entry[]> = {
    ...catalogues(),
    'muc-phu-cap': allowances.flatMap(({ danhSachMucPhuCap = [] }) => danhSachMucPhuCap),
    'muc-phu-cap-tang-them': additionalAllowances.flatMap(
      ({ danhSachMucPhuCapTangThem = [] }) => danhSachMucPhuCapTangThem,
    ),
    'muc-khoan': lumpSums.flatMap(({ danhSachMucKhoan = [] }) => danhSachMucKhoan),
  };
  const whole = Object.entries(row as Fields).flatMap(([field, id]) => {
    // `_id` ends in a small `id`, so it doesn't count as a reference.
    if (!field.endsWith('Id')) return [];
    const name = field.slice(0, -2);
    // `capKyLuat` becomes `cap-ky-luat`, the key of its list.
    const list = name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
    // `donViTuyenDung` gives `don-vi-tuyen-dung`, which `renamed` turns into `don-vi`; the entry
    // still goes under `donViTuyenDung`. A field without a list, like `thongTinNhanSuId`, ends up
    // undefined here. An id that matches nothing adds no pair, so a name the row already has
    // survives.
    const entry = lists[renamed[list] ?? list]?.find(({ _id }) => _id === id);
    // An id that was emptied takes its name along.
    return entry || id === null ? [[name, entry]] : [];
  });
  const { maNganh } = row as Fields;
  const major = majors.find(({ ma }) => ma === maNganh);
  // The major is kept by its code in `maNganh`, so the loop above misses it. Null clears `nganh`;
  // an absent or unknown code leaves it as it was.
  if (major || maNganh === null) whole.push(['nganh', major?.ten]);
  // Looked-up entries come last so that they replace outdated ones. The result is a new object,
  // and the row passed in stays unchanged.
  return { ...row, ...Object.fromEntries(whole) };
}
