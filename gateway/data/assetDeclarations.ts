import type { PersonnelRecord } from '@/core/store/types';
import type { AssetDeclaration, AssetDeclarationPeriod } from '@/network/records/assetDeclarations';
import { inDays } from '../dates';
import { careerOf } from './careers';
import type { Person } from './people';
import { historyOf } from './personnelHistory';
import { profileOf } from './personnelProfile';
import { unitRecord } from './records';
import { semester } from './semesters';

/** A period before anybody says how far the person's declaration has got. */
type Period = Omit<AssetDeclarationPeriod, 'trangThaiDuyet' | 'chinhSua'>;

const thisYear = () => semester(0).year;
const yearsOf = (person: Person) => thisYear() - (careerOf(person)?.joined ?? thisYear());

const yearly = (person: Person, ago: number): Period => ({
  _id: `assets-${thisYear() - ago}`,
  tenDot: `Kê khai tài sản, thu nhập năm ${thisYear() - ago}`,
  loai: ago === yearsOf(person) ? 'Kê khai lần đầu' : 'Kê khai hàng năm',
  ghiChu: ago ? undefined : 'Nộp bản giấy có chữ ký về Phòng Tổ chức cán bộ sau khi gửi',
  thoiGianBatDau: inDays(-21 - 365 * ago, 8),
  thoiGianKetThuc: inDays(24 - 365 * ago, 17),
});

export const SUPPLEMENT = 'assets-supplement';
const PLANNING = 'assets-planning';

/** What the office said of the declarations that it wants to have back. */
export const returned: Partial<Record<string, AssetDeclarationPeriod['trangThaiDuyet']>> = {
  [SUPPLEMENT]: 'Yêu cầu chỉnh sửa lại',
  [PLANNING]: 'Không duyệt',
};

/** One a year since the person came, one for a post, and a supplementary one for what was bought meanwhile. */
export const declarationPeriods = (person: Person): Period[] => [
  ...Array.from({ length: yearsOf(person) + 1 }, (_, ago) => yearly(person, ago)),
  ...(yearsOf(person)
    ? [
        {
          _id: SUPPLEMENT,
          tenDot: `Kê khai bổ sung năm ${thisYear()}`,
          loai: 'Kê khai bổ sung' as const,
          ghiChuPheDuyet: 'Cần giải trình rõ nguồn tiền mua ô tô',
          thoiGianBatDau: inDays(-60, 8),
          thoiGianKetThuc: inDays(10, 17),
        },
        {
          _id: PLANNING,
          tenDot: 'Kê khai phục vụ quy hoạch cán bộ',
          loai: 'Kê khai phục vụ công tác cán bộ' as const,
          ghiChuPheDuyet: 'Giá trị nhà ở chưa khớp với giấy chứng nhận',
          thoiGianBatDau: inDays(-40, 8),
          thoiGianKetThuc: inDays(5, 17),
        },
      ]
    : []),
];

/** The table of the personnel record that the family stands in. */
export const FAMILY = 'quan-he-gia-dinh-ve-ban-than';

/** The personnel record, with the family. */
export const declarantOf = (person: Person, record: PersonnelRecord, family: object[]): AssetDeclaration => ({
  ...record,
  tenChucVu: person.post?.position,
  tenDonVi: person.post && unitRecord(person.post.unit).ten,
  danhSachQuanHeGiaDinhVeBanThan: family,
});

const MILLION = 1_000_000;

/** As the web portal stores what was typed there: "4.200.000.000". */
const typedMillions = (millions: number) => `${millions.toLocaleString('de-DE')}.000.000`;

/** What the person declared in an earlier period. Savings grow with the years. */
export function declaredIn({ _id, loai }: Period, person: Person): AssetDeclaration {
  const years = yearsOf(person) - (thisYear() - (Number(_id.split('-')[1]) || thisYear()));
  const { tenChucVu, tenDonVi, ...record } = declarantOf(person, profileOf(person), historyOf(person, FAMILY));
  const ids = { _id: `declaration-${person.username}-${_id}`, dotKeKhaiId: _id };
  const held = { tenChucVu, tenDonVi };
  // Position and unit stand beside the person or with them. The first declarations had no person of their own.
  const common: AssetDeclaration = {
    'Kê khai lần đầu': { ...record, ...held, ...ids },
    'Kê khai phục vụ công tác cán bộ': { ...ids, thongTinNhanSu: { ...record, ...held } },
  }[loai as string] ?? { ...ids, thongTinNhanSu: record, ...held };
  const car = { soLuong: 1, giaTri: typedMillions(720), giaiTrinh: 'Mua ô tô bằng tiền tiết kiệm' };
  if (loai === 'Kê khai bổ sung') {
    return { ...common, bienDong: { taiSanTheoQuyDinh: car }, moTaBienDong: 'Ô tô 5 chỗ, đăng ký tháng trước' };
  }
  const { hoKhauXaTen, hoKhauQuanTen, hoKhauThanhPhoTen } = record;
  const home = [hoKhauXaTen, hoKhauQuanTen, hoKhauThanhPhoTen].join(', ');
  return {
    ...common,
    quyenSuDungDat: [
      {
        loai: 'Đất ở',
        // Answered before the kind above was changed.
        loaiDat: 'Đất vườn',
        diaChi: home,
        dienTich: 42.5,
        giaTri: typedMillions(4200),
        giayChungNhanQuyenSuDung: 'BK 123456',
      },
    ],
    nhaO: [
      {
        diaChi: home,
        loaiNha: 'Nhà ở riêng lẻ',
        dienTichSuDung: 120,
        giaTri: 1500 * MILLION,
        giayChungNhanQuyenSoHuu: 'BK 123456',
        thongTinKhac: 'Đồng sở hữu với vợ hoặc chồng',
      },
    ],
    tien: [{ ten: 'Tiền gửi tiết kiệm', giaTri: (50 + 40 * years) * MILLION }],
    tongThuNhapGiuaHaiLanKeKhai: {
      tongThuNhapNguoiKeKhai: (150 + 12 * years) * MILLION,
      tongThuNhapCuaVo: typedMillions(240),
      // Nobody checked what was typed into the first forms.
      tongThuNhapChung: '50 triệu',
    },
    bienDong: { tien: { soLuong: null, giaTri: 40 * MILLION, giaiTrinh: 'Tiết kiệm từ lương' } },
  };
}
