/*
 * Builds, on request, the rows of one table of a person's personnel record. `historyOf` finds the
 * builder by the table's name, first in `ofAll` and then in `ofOlder`, calls it with the owner and
 * gives the rows their ids, which is why the builders leave those out. The builders mix what
 * `careerOf` and `workOf` tell about the owner with fixed texts, and reckon many dates back
 * through `year`. Ids of catalogue entries are written out here, so they must be kept in step with
 * the lists in personnelCatalogues.ts.
 */
import type { LabourContract } from '@/network/records/contracts';
import type {
  AdditionalAllowanceRecord,
  AllowanceRecord,
  CommendationRecord,
  ContractRecord,
  DegreeRecord,
  DisciplinaryRecord,
  FamilyRelation,
  InnovationRecord,
  LumpSumRecord,
  PolicyBeneficiaryRecord,
  PositionRecord,
  SalaryRecord,
  WorkHistoryRecord,
} from '@/network/records/personnelHistory';
import { careerOf, YEARS_OF_A_STEP } from './careers';
import { contractTexts } from './contracts';
import { birthday, fullName, type Person, staffOf } from './people';
import { unitPositions } from './personnelCatalogues';
import { programme } from './programmes';
import {
  academicTitles,
  defenceTrainings,
  itSkills,
  languages,
  politicalTheory,
  publicAdministration,
  stateManagement,
  trainingCourses,
  type Rows,
  year,
} from './qualifications';
import { staffRecord, unitRecord } from './records';
import { firstDayOf } from './semesters';
import { businessTrips, sentTrainings } from './trips';
import { units } from './units';
import { workOf } from './work';

// The tables of a personnel record. Files stand by their title, entries of catalogues by their id.

const decidedBy = { coQuanQuyetDinh: 'Trường Đại học VUXA', nguoiKy: fullName(staffOf('QLDT')[0]!) };

/**
 * Takes the id of a unit's record, not its code. The name alone wouldn't do, as several units have
 * a 'Trưởng khoa'. A position that isn't in the unit's list gives undefined.
 */
const positionId = (unit: string, name: string) =>
  unitPositions.find(({ donViId, tenChucVu }) => donViId === unit && tenChucVu === name)?._id;

function positions(owner: Person): Rows<PositionRecord> {
  const donViId = owner.post ? unitRecord(owner.post.unit)._id : '';
  // A position without an end is the current one: `hieuLucDenNgay` stays undefined and
  // `conHieuLuc` is true, and the two must agree. Decision numbers count up from 100, so the
  // second position has `101/QĐ-VUXA`. Somebody without a career gets no rows.
  return (careerOf(owner)?.positions ?? []).map(({ name, from, to }, i) => ({
    donViId,
    donViViTriId: positionId(donViId, name),
    loaiQuyetDinh: 'Bổ nhiệm',
    soQuyetDinh: `${100 + i}/QĐ-VUXA`,
    ngayQuyetDinh: firstDayOf(from),
    hieuLucTuNgay: firstDayOf(from),
    hieuLucDenNgay: to ? firstDayOf(to) : undefined,
    conHieuLuc: !to,
    laDonViChinh: true,
    urlFileUpload: 'Quyết định bổ nhiệm',
  }));
}

/**
 * In the order of the catalogue `trinh-do-dao-tao`, whose ids count from 1: 'Thạc sĩ' has index 1
 * and so `trinh-do-dao-tao-2`. A degree missing here would give index -1 and an id ending in 0,
 * which no entry has.
 */
const DEGREES = ['Cử nhân', 'Thạc sĩ', 'Tiến sĩ'];

function degrees(owner: Person): Rows<DegreeRecord> {
  // One major serves for all degrees of a person: that of `KD` for the staff of `QTKD`, that of
  // `CN` for everybody else.
  const { major, name } = programme(owner.post?.unit === 'QTKD' ? 'KD' : 'CN');
  // The first degree takes four years and the later ones two, which relies on the career listing
  // the earliest first: finished in 2010 and 2012, they begin in 2006 and 2010. Inside the
  // callback, `year` is the year of the degree and hides the imported function of that name.
  return (careerOf(owner)?.degrees ?? []).map(({ degree, year, school }, i) => ({
    nuocDaoTao: 'Việt Nam',
    noiDaoTao: school,
    trinhDoDaoTaoId: `trinh-do-dao-tao-${DEGREES.indexOf(degree) + 1}`,
    hinhThucDaoTaoId: 'hinh-thuc-dao-tao-1',
    maNganh: major,
    nganh: name,
    thoiGianBatDau: firstDayOf(year - (i ? 2 : 4)),
    thoiGianKetThuc: firstDayOf(year),
    namTotNghiep: year,
    fileDinhKem: `Bằng ${degree}`,
  }));
}

/** Of the second step, the office wrote down only which one it was. */
const salaries = (owner: Person): Rows<SalaryRecord> =>
  (careerOf(owner)?.salarySteps ?? []).map(({ step, year }, i, { length }) => ({
    loaiLuong: 'Lương theo ngạch bậc',
    ngachLuongId: step.ngachLuongId,
    bacLuongId: step._id,
    heSo: i === 1 ? undefined : step.heSo,
    phanTramHuong: i === 1 ? undefined : 100,
    tuNgay: firstDayOf(year),
    denNgay: i + 1 < length ? firstDayOf(year + YEARS_OF_A_STEP) : undefined,
    soQuyetDinh: `${200 + i}/QĐ-VUXA`,
    ngayQuyetDinh: firstDayOf(year),
    mocXetNangLuong: i === 1 ? undefined : firstDayOf(year + YEARS_OF_A_STEP),
  }));

/**
 * Draws on the same career as `positions`, so both tables agree on names and dates, but it holds
 * the unit and the position as text where that one holds ids.
 */
const workHistory = (owner: Person): Rows<WorkHistoryRecord> =>
  (careerOf(owner)?.positions ?? []).map(({ name, from, to }) => ({
    loaiQuyetDinh: 'Bổ nhiệm',
    tuThagNam: firstDayOf(from),
    denThangNam: to ? firstDayOf(to) : undefined,
    donViCongTac: owner.post && unitRecord(owner.post.unit).ten,
    chucVu: name,
  }));

/**
 * The field holds the middle name too, so 'Trần Thị' is cut down to 'Trần'.
 */
const familyName = ({ familyName: name }: Person) => name.split(' ')[0];
/**
 * The year is made a number because the relatives' years are reckoned from it by adding and
 * subtracting.
 */
const born = (owner: Person) => Number(birthday(owner).slice(0, 4));

/**
 * Years of birth follow from the owner's: for somebody born in 1975, the father is of 1946, the
 * mother of 1949, the spouse of 1974 and the child of 2005. The rows differ on purpose in what
 * they fill in, such as an address in one line or in parts with codes. The child bears the
 * father's family name, so for a female owner it is 'Nguyễn', as in the husband's name; change
 * both together. The card of the wife of a man born in 1975 reads 001174012345.
 */
const relatives = (owner: Person): Rows<FamilyRelation> => [
  {
    hoVaTen: `${familyName(owner)} Quốc Khánh`,
    moiQuanHe: 'Bố đẻ',
    namSinh: born(owner) - 29,
    ngheNghiep: 'Hưu trí',
    noiThuongTru: 'Phường Mộ Lao, Quận Hà Đông, Thành phố Hà Nội',
  },
  {
    hoVaTen: 'Phạm Thị Lụa',
    moiQuanHe: 'Mẹ đẻ',
    ngaySinh: 0,
    thangSinh: 11,
    namSinh: born(owner) - 26,
    soDienThoai: '0987 650 421',
    hoKhauThanhPhoMa: '01',
    hoKhauThanhPhoTen: 'Thành phố Hà Nội',
    hoKhauQuanMa: '01001',
    hoKhauQuanTen: 'Quận Hà Đông',
    hoKhauXaMa: '0100100001',
    hoKhauXaTen: 'Phường Mộ Lao',
    hoKhauSoNha: 'Số 12, ngõ 4 phố Trần Phú',
  },
  {
    hoVaTen: owner.male ? 'Nguyễn Thu Hằng' : 'Nguyễn Mạnh Tùng',
    moiQuanHe: owner.male ? 'Vợ' : 'Chồng',
    ngaySinh: 17,
    thangSinh: 9,
    namSinh: born(owner) - 1,
    ngheNghiep: 'Kỹ sư xây dựng',
    noiCongTac: 'Công ty Cổ phần Xây dựng Hà Đông',
    noiThuongTru: 'Phường Mộ Lao, Quận Hà Đông, Thành phố Hà Nội',
    // After the province come the sex and the year of birth.
    cccdCMND: `001${owner.male ? 1 : 0}${String(born(owner) - 1).slice(2)}012345`,
    ngayCap: '2021-04-12T00:00:00.000Z',
    noiCap: 'Cục Cảnh sát quản lý hành chính về trật tự xã hội',
  },
  {
    hoVaTen: `${owner.male ? familyName(owner) : 'Nguyễn'} Gia Bảo`,
    moiQuanHe: 'Con đẻ',
    ngaySinh: 5,
    thangSinh: 3,
    namSinh: born(owner) + 30,
    nguoiPhuThuoc: true,
  },
];

/**
 * The relation is worded for a wife's or a husband's parents alike, so the rows needn't look at
 * the owner's sex.
 */
const spousesRelatives = (owner: Person): Rows<FamilyRelation> => [
  { hoVaTen: 'Nguyễn Văn Thành', moiQuanHe: 'Bố vợ (chồng)', namSinh: born(owner) - 31, ngheNghiep: 'Nông nghiệp' },
  { hoVaTen: 'Lê Thị Hoa', moiQuanHe: 'Mẹ vợ (chồng)', thangSinh: 8, namSinh: born(owner) - 27 },
];

/** The last one had a level until its levels were given up. */
const allowances = (owner: Person): Rows<AllowanceRecord> => [
  ...workOf(owner).allowances.map((allowance, i) => ({ ...allowance, tuNgay: firstDayOf(year(4 - i * 3)) })),
  { loaiPhuCapId: 'loai-phu-cap-5', mucPhuCapId: 'muc-phu-cap-9', heSo: 0.2, tuNgay: firstDayOf(year(7)) },
];

/**
 * What `workOf` gives is spread first, so the kind, the share and the date written here win over
 * fields of the same name.
 */
const additionalAllowances = (owner: Person): Rows<AdditionalAllowanceRecord> => [
  {
    ...workOf(owner).additionalAllowance,
    loaiPhuCapTangThemId: 'loai-phu-cap-tang-them-1',
    mucHuong: 100,
    tuNgay: firstDayOf(year(1)),
  },
];

/**
 * The first kind is paid by amount and repeats the amount of its level in `heSo`. The second goes
 * by percentage and has no levels, hence `mucHuong` and no level id.
 */
const lumpSums = (): Rows<LumpSumRecord> => [
  { loaiKhoanId: 'loai-khoan-1', mucKhoanId: 'muc-khoan-1', heSo: 200_000, tuNgay: firstDayOf(year(2)) },
  { loaiKhoanId: 'loai-khoan-2', heSo: 1.125, mucHuong: 80, tuNgay: firstDayOf(year(1)) },
];

/** At the head of the faculty or office. A unit's list has its usual position first, then those that lead it. */
function plannedPositions({ post }: Person): Rows<PositionRecord> {
  // A unit below another one is planned for at its parent, a unit without a parent at itself. The
  // id is put together by hand and must have the form that `unitRecord` gives, or the search in
  // `unitPositions` finds nothing.
  const donViId = post && `don-vi-${units[post.unit].parent ?? post.unit}`;
  // Index 1 is the first leading position because `staffOf` puts leaders before the others. A unit
  // with a single position would leave the id undefined.
  return [
    {
      donViId,
      donViViTriId: unitPositions.filter((position) => position.donViId === donViId)[1]?._id,
      loaiQuyetDinh: 'Khác',
      soQuyetDinh: '88/QĐ-VUXA',
      hieuLucTuNgay: firstDayOf(year(1)),
      conHieuLuc: !!post,
    },
  ];
}

/**
 * The one of last year is among the decisions that the university lists, the older ones aren't, though one has the same
 * number. The certificate of the second never arrived, and nobody has said what it does to the next raise.
 */
const commendations = (): Rows<CommendationRecord> =>
  [
    {
      soQuyetDinh: '312/QĐ-VUXA',
      loaiKhenThuongId: 'loai-khen-thuong-1',
      hinhThucKhenThuongId: 'hinh-thuc-khen-thuong-2',
      anhHuongThoiGianKhenThuong: true,
      urlFileBangKhen: 'Bằng khen',
    },
    {
      soQuyetDinh: '96/QĐ-VUXA',
      loaiKhenThuongId: 'loai-khen-thuong-2',
      hinhThucKhenThuongId: 'hinh-thuc-khen-thuong-3',
    },
    {
      soQuyetDinh: '312/QĐ-VUXA',
      loaiKhenThuongId: 'loai-khen-thuong-1',
      hinhThucKhenThuongId: 'hinh-thuc-khen-thuong-1',
      anhHuongThoiGianKhenThuong: false,
      urlFileBangKhen: 'Bằng khen',
    },
  ].map((award, i) => ({
    ...award,
    ...decidedBy,
    capKhenThuongId: 'cap-khen-thuong-1',
    phuongThucKhenThuongId: 'phuong-thuc-khen-thuong-1',
    ngayQuyetDinh: `${year(i * 4 + 1)}-07-15T00:00:00.000Z`,
    ngayKy: `${year(i * 4 + 1)}-07-14T00:00:00.000Z`,
    urlFileQuyetDinh: 'Quyết định khen thưởng',
    urlFileHoSoDeXuat: 'Hồ sơ đề xuất khen thưởng',
  }));

/**
 * The level given here has to be the one that the form itself names in the catalogue:
 * `hinh-thuc-ky-luat-1` belongs to `cap-ky-luat-1`.
 */
const disciplinaryActions = (owner: Person): Rows<DisciplinaryRecord> => [
  {
    ...decidedBy,
    soQuyetDinh: '15/QĐ-VUXA',
    ngayQuyetDinh: `${year(9)}-05-20T00:00:00.000Z`,
    capKyLuatId: 'cap-ky-luat-1',
    hinhThucKyLuatId: 'hinh-thuc-ky-luat-1',
    noiDung: workOf(owner).misconduct,
    urlFileUpload: 'Quyết định kỷ luật',
  },
];

/**
 * The group is kept as text and not by id, so a row stays readable even when its group can't be
 * chosen any more. The first row has no end and the second one ended.
 */
const policyBenefits = (): Rows<PolicyBeneficiaryRecord> => [
  { doiTuongChinhSach: 'Con của thương binh', tuNgay: firstDayOf(year(10)), urlFileUpload: 'Giấy xác nhận' },
  // Not among those that can be chosen today.
  { doiTuongChinhSach: 'Cán bộ luân chuyển miền núi', tuNgay: firstDayOf(year(9)), denNgay: firstDayOf(year(6)) },
];

const contracts = (owner: Person): Rows<ContractRecord & LabourContract & { loaiDanhMucHopDong: string }> =>
  (careerOf(owner)?.contracts ?? []).map(({ isPermanent, from, to }, i) => {
    const texts = contractTexts(owner, from, to);
    // The row serves two types that name the same dates differently. Copying them from `texts`
    // keeps `ngayBatDau` and `ngayHieuLuc` equal to `tuNgay`, and `ngayKetThuc` to `denNgay`. Kind
    // 2 in the catalogue is the permanent contract, kind 1 the fixed-term one.
    return {
      ...texts,
      loaiDanhMucHopDong: 'Hợp đồng cơ hữu',
      loaiHopDongId: `loai-hop-dong-${isPermanent ? 2 : 1}`,
      soHopDong: `${500 + i}/HĐLV`,
      ngayBatDau: texts.tuNgay,
      ngayHieuLuc: texts.tuNgay,
      ngayKetThuc: texts.denNgay,
    };
  });

const innovations = (owner: Person): Rows<InnovationRecord> => [
  {
    ...decidedBy,
    ...workOf(owner).innovation,
    capSangKienId: 'cap-sang-kien-1',
    soQuyetDinh: '77/QĐ-VUXA',
    ngayQuyetDinh: `${year(1)}-06-10T00:00:00.000Z`,
  },
];

/**
 * Row types differ from table to table, so the maps below settle for `object`. Builders that need
 * no owner, such as `lumpSums`, fit as well, since TypeScript accepts a function with fewer
 * parameters.
 */
type Table = (owner: Person) => Rows<object>;

/** What everybody has from the first day on, by the table's place below "/tcns". */
const ofAll: Record<string, Table> = {
  'don-vi-can-bo-vi-tri': positions,
  'thong-tin-trinh-do-dao-tao': degrees,
  'dien-bien-luong': salaries,
  'qua-trinh-cong-tac': workHistory,
  'hop-dong': contracts,
};

/** What has come together, or was declared, over the years. */
const ofOlder: Record<string, Table> = {
  'quan-he-gia-dinh-ve-ban-than': relatives,
  'quan-he-gia-dinh-ve-ben-vo-chong': spousesRelatives,
  'quy-hoach-can-bo': plannedPositions,
  'hoc-ham': academicTitles,
  'trinh-do-ly-luan-chinh-tri-nhan-su': politicalTheory,
  'trinh-do-quan-ly-hanh-chinh-nhan-su': publicAdministration,
  'trinh-do-quan-ly-nha-nuoc-nhan-su': stateManagement,
  'ngoai-ngu': languages,
  'tin-hoc': itSkills,
  'boi-duong-quoc-phong-an-ninh': defenceTrainings,
  'qua-trinh-dao-tao-boi-duong': trainingCourses,
  'dien-bien-phu-cap': allowances,
  'dien-bien-phu-cap-tang-them': additionalAllowances,
  'dien-bien-khoan': lumpSums,
  'khen-thuong': commendations,
  'ky-luat': disciplinaryActions,
  'doi-tuong-chinh-sach': policyBenefits,
  'nhan-su-sang-kien': innovations,
  'qua-trinh-cu-di-cong-tac': businessTrips,
  'qua-trinh-cu-di-dao-tao-boi-duong': sentTrainings,
};

/** These stand outside of the profile, and what comes into them needs no proposal. */
export const separateTables = [
  'hop-dong',
  'nhan-su-sang-kien',
  'qua-trinh-cu-di-cong-tac',
  'qua-trinh-cu-di-dao-tao-boi-duong',
];

/**
 * Worked out from the two maps, so a new table belongs to the profile unless `separateTables`
 * names it too.
 */
export const profileTables = Object.keys({ ...ofAll, ...ofOlder }).filter((table) => !separateTables.includes(table));

/** The proposal that stands for a person's record while it is edited. */
export const proposalId = ({ username }: Person) => `proposal-${username}`;

/**
 * Gives an empty list, never undefined, for an unknown table as well as for one that the owner
 * doesn't have.
 */
export function historyOf(owner: Person, table: string) {
  // For `gv002`, who is new, `khen-thuong` is empty while `hop-dong` is still built. People
  // without a post are held to the tables of `ofAll` too.
  const isKept = table in ofAll || (owner.post && !owner.post.isNew);
  const rows = isKept ? (ofAll[table] ?? ofOlder[table])?.(owner) : undefined;
  // Ids count from 1 within the table and the owner, as in `khen-thuong-gv001-2`. They hang on the
  // order of the rows, so a row put in the middle of a builder's list renames those after it. They
  // are set after the spread so that no builder can override them.
  return (rows ?? []).map((row, i) => ({
    ...row,
    _id: `${table}-${owner.username}-${i + 1}`,
    thongTinNhanSuId: staffRecord(owner)._id,
  }));
}
