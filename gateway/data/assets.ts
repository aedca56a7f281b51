/*
 * Makes up the inventory: the same number of things for each room, with their books, moves and
 * users. Nothing is stored. A thing's code decides its age, and age and price decide its condition
 * and depreciation, so transfersOf and usesOf need nothing but the code to give dates that agree
 * with the record.
 */
import type {
  AssetAttribute,
  AssetRecord,
  AssetTransferEntry,
  AssetUsageEntry,
  UsageCondition,
} from '@/network/records/assets';
import { onDay } from '../dates';
import { picture } from '../pictures';
import { chance, oneOf } from './chance';
import { fullName, staffOf } from './people';
import { rooms } from './timetable';
import { type UnitCode, units } from './units';

/**
 * The records refer to these by ma: assets gives THANH_LY to things at full age and TOT to younger
 * ones that have a price.
 */
export const conditions: UsageCondition[] = [
  { ma: 'TOT', tinhTrangSuDung: 'Đang sử dụng tốt' },
  { ma: 'HONG', tinhTrangSuDung: 'Hỏng, chờ sửa chữa' },
  { ma: 'THANH_LY', tinhTrangSuDung: 'Chờ thanh lý' },
];

/**
 * A room's place in this list goes into the codes of its things. A room put in anywhere but at the
 * end changes the codes after it, and with them ages and names.
 */
export const assetRooms = [...rooms.map(({ name }) => name), 'Kho A1-101'];

type Kind = {
  code: string;
  type: string;
  names: string[];
  /**
   * Zero marks a gift, which then gets no TSCD number, maker, picture or condition.
   */
  price: number;
  /** By name: what such things have beside their maker and guarantee. */
  attributes?: Record<string, AssetAttribute>;
};

const kinds: Kind[] = [
  {
    code: 'MC',
    type: 'Thiết bị giảng dạy',
    names: ['Máy chiếu', 'Bảng tương tác'],
    price: 18_500_000,
    attributes: { 'Điều khiển từ xa': true, 'Cổng kết nối': ['HDMI', 'VGA', 'USB'] },
  },
  { code: 'DH', type: 'Thiết bị điện', names: ['Điều hoà hai chiều', 'Quạt trần'], price: 12_000_000 },
  { code: 'BG', type: 'Nội thất', names: ['Bàn giáo viên', 'Tủ tài liệu'], price: 0 },
  {
    code: 'MT',
    type: 'Máy tính',
    names: ['Máy tính để bàn', 'Máy chủ thực hành'],
    price: 21_900_000,
    attributes: { 'Kết nối mạng': true, 'Ổ đĩa quang': false, 'Phần mềm cài sẵn': [] },
  },
];
const PER_ROOM = 20;
/**
 * Both the highest age and the time over which a price is written off, so a thing of this age has
 * no value left.
 */
const YEARS = 5;

/** In full years, from its code. */
const ageOf = (code: string) => Math.floor(chance(code) * (YEARS + 1));

/** Days from today to its first use. */
const startOf = (code: string) => -ageOf(code) * 365 - 30;

/** Each room's things, one room after another. Those without a price were a gift. */
export const assets = (origin: string): AssetRecord[] =>
  assetRooms.flatMap((room, place) =>
    Array.from({ length: PER_ROOM }, (_, i): AssetRecord => {
      // The kinds take turns: with 20 things and four kinds, a room has five of each.
      const { code, type, names, price, attributes = {} } = kinds[i % kinds.length]!;
      // Numbers run on through the rooms and don't start again for each kind: the second room
      // begins with MC0021, then DH0022.
      const ma = `${code}${String(place * PER_ROOM + i + 1).padStart(4, '0')}`;
      const age = ageOf(ma);
      const worn = Math.round((age / YEARS) * 100);
      const start = onDay(startOf(ma));
      // Written off in equal yearly parts. At 18,500,000 and age 2, worn is 40 and lost 7,400,000.
      // The year opened with 3,700,000 written off and 14,800,000 left, and closes with 11,100,000
      // left. At age 0 the opening figures are held at 0 and the full price.
      const lost = Math.round((price * worn) / 100);
      return {
        _id: `asset-${ma}`,
        ma,
        ten: oneOf(names, ma),
        soHieuTSCD: price ? `TSCD-${ma}` : undefined,
        loaiTaiSan: {
          ten: type,
          danhSachThuocTinhLoaiTaiSan: [
            { tenThuocTinh: 'Hãng sản xuất', keyThuocTinh: 'hang' },
            { tenThuocTinh: 'Thời hạn bảo hành (tháng)', keyThuocTinh: 'baoHanh' },
            ...Object.keys(attributes).map((name) => ({ tenThuocTinh: name, keyThuocTinh: name })),
          ],
        },
        thongTinTaiSan: { hang: price ? 'Việt Hưng' : undefined, baoHanh: price ? 24 : 0, ...attributes },
        trangThaiMuon: 'Không cho mượn',
        // Gifts have never been looked at.
        maTinhTrangSuDung: !price ? undefined : age === YEARS ? 'THANH_LY' : 'TOT',
        maPhongDangSuDung: room,
        ngayThanhLy: age === YEARS ? onDay(30) : undefined,
        anhMinhHoaUrl: price ? picture(origin, 'campus', ma) : undefined,
        ngayBatDauSuDung: start,
        namDuaVaoSuDung: Number(start.slice(0, 4)),
        soTienMuaTaiSan: price,
        nguyenGiaDauKy: price,
        nguyenGiaCuoiKy: price,
        luyKeKhauHaoDauKy: Math.max(lost - price / YEARS, 0),
        luyKeKhauHaoCuoiKy: lost,
        giaTriConLaiDauKy: Math.min(price - lost + price / YEARS, price),
        giaTriConLaiCuoiKy: price - lost,
        phanTramDaHaoMon: worn,
        daHaoMonHet: worn === 100,
        phanTramDaKhauHao: worn,
        daKhauHaoHet: worn === 100,
      };
    }),
  );

/** Has just come: nobody has given it a code, a type or a room yet. */
export const newAsset: AssetRecord = { ten: 'Thùng dây cáp mạng' };

/**
 * The order counts: the first has the thing for 14 days up to its first use, the second from then
 * on with no end.
 */
const holders: UnitCode[] = ['KHTC', 'QLDT'];

/** Bought by one office and handed on to the other, which uses it. */
export const transfersOf = (code: string): AssetTransferEntry[] =>
  holders.map((unit, i) => ({
    _id: `${code}-${unit}`,
    tenDonViChuyenDen: units[unit].name,
    thoiGianChuyenDen: onDay(startOf(code) - (i ? 0 : 14)),
    thoiGianChuyenDi: i ? undefined : onDay(startOf(code)),
    ghiChu: i ? undefined : 'Nhập kho sau khi mua',
  }));

export const usesOf = (code: string): AssetUsageEntry[] => [
  {
    _id: `${code}-use`,
    tenNguoiSuDung: fullName(staffOf('QLDT')[0]!),
    thoiGianBatDauSuDung: onDay(startOf(code)),
    ghiChu: 'Phục vụ giảng dạy',
  },
];
