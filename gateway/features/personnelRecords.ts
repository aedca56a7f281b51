import type {
  DegreeRecord,
  FamilyRelation,
  PositionRecord,
  SalaryRecord,
  WorkHistoryRecord,
} from '@/network/records/personnelHistory';
import { careerOf, YEARS_OF_A_STEP } from '../data/careers';
import { birthday, type Person } from '../data/people';
import { salaryStep, unitRecord } from '../data/records';
import type { Routes } from '../routes';
import { table } from '../table';

/** The first of September of that year. */
const autumn = (year?: number) => (year ? `${year}-09-01T00:00:00.000Z` : undefined);

const idOf = (kind: string, { username }: Person, i: number) => `${kind}-${username}-${i + 1}`;

const positions = (owner: Person) =>
  (careerOf(owner)?.positions ?? []).map(({ name, from, to }, i): PositionRecord => ({
    _id: idOf('vi-tri', owner, i),
    donVi: owner.post && unitRecord(owner.post.unit),
    donViViTri: { tenChucVu: name },
    loaiQuyetDinh: 'Bổ nhiệm',
    soQuyetDinh: `${100 + i}/QĐ-VUXA`,
    ngayQuyetDinh: autumn(from),
    hieuLucTuNgay: autumn(from),
    hieuLucDenNgay: autumn(to),
    conHieuLuc: !to,
    laDonViChinh: true,
  }));

const degrees = (owner: Person) =>
  (careerOf(owner)?.degrees ?? []).map(({ degree, year, school }, i): DegreeRecord => ({
    _id: idOf('bang-cap', owner, i),
    nuocDaoTao: 'Việt Nam',
    noiDaoTao: school,
    trinhDoDaoTao: { ten: degree },
    hinhThucDaoTao: { ten: 'Chính quy' },
    nganh: owner.post?.unit === 'QTKD' ? 'Quản trị kinh doanh' : 'Công nghệ thông tin',
    thoiGianBatDau: autumn(year - (i ? 2 : 4)),
    thoiGianKetThuc: autumn(year),
    namTotNghiep: year,
  }));

const salaries = (owner: Person) =>
  (careerOf(owner)?.salarySteps ?? []).map(({ step, year }, i, { length }): SalaryRecord => ({
    _id: idOf('luong', owner, i),
    loaiLuong: 'Lương theo ngạch bậc',
    ngachLuong: { ten: 'Giảng viên (hạng III) - V.07.01.03' },
    bacLuong: salaryStep(step),
    heSo: salaryStep(step).heSo,
    phanTramHuong: 100,
    tuNgay: autumn(year),
    denNgay: i + 1 < length ? autumn(year + YEARS_OF_A_STEP) : undefined,
    soQuyetDinh: `${200 + i}/QĐ-VUXA`,
    ngayQuyetDinh: autumn(year),
    mocXetNangLuong: autumn(year + YEARS_OF_A_STEP),
  }));

const workHistory = (owner: Person) =>
  (careerOf(owner)?.positions ?? []).map(({ name, from, to }, i): WorkHistoryRecord => ({
    _id: idOf('cong-tac', owner, i),
    tuThagNam: autumn(from),
    denThangNam: autumn(to),
    donViCongTac: owner.post && unitRecord(owner.post.unit).ten,
    chucVu: name,
  }));

/** Whoever has come this year has not declared anybody yet. */
const family = (owner: Person): FamilyRelation[] =>
  owner.post && !owner.post.isNew
    ? [
        {
          _id: idOf('than-nhan', owner, 0),
          hoVaTen: `${owner.familyName.split(' ')[0]} Quốc Khánh`,
          moiQuanHe: 'Bố đẻ',
          namSinh: Number(birthday(owner).slice(0, 4)) - 29,
          ngheNghiep: 'Hưu trí',
          noiThuongTru: 'Phường Mộ Lao, Quận Hà Đông, Thành phố Hà Nội',
        },
      ]
    : [];

/** Tables that nobody has filled in yet. */
const empty = [
  'quan-he-gia-dinh-ve-ben-vo-chong',
  'quy-hoach-can-bo',
  'hoc-ham',
  'trinh-do-ly-luan-chinh-tri-nhan-su',
  'trinh-do-quan-ly-hanh-chinh-nhan-su',
  'trinh-do-quan-ly-nha-nuoc-nhan-su',
  'ngoai-ngu',
  'tin-hoc',
  'boi-duong-quoc-phong-an-ninh',
  'qua-trinh-dao-tao-boi-duong',
  'dien-bien-phu-cap',
  'dien-bien-phu-cap-tang-them',
  'dien-bien-khoan',
  'khen-thuong',
  'ky-luat',
  'doi-tuong-chinh-sach',
];

export const routes: Routes = {
  ...table('/tcns/don-vi-can-bo-vi-tri/me', positions),
  ...table('/tcns/thong-tin-trinh-do-dao-tao/me', degrees),
  ...table('/tcns/dien-bien-luong/me', salaries),
  ...table('/tcns/qua-trinh-cong-tac/me', workHistory),
  ...table('/tcns/quan-he-gia-dinh-ve-ban-than/me', family),
  ...Object.assign({}, ...empty.map((name) => table(`/tcns/${name}/me`, () => []))),
};
