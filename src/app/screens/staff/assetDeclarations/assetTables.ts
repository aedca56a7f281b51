/*
 * Defines the asset part of a declaration as data: which lists exist, which columns each has and
 * when a column applies. The same definitions drive the tables, the row screen and the names of
 * the lists and totals that declaration.ts collects. A row goes through typedValues on its way
 * into a form and through convertValues on its way out, so number fields hold the typed form in
 * between. Both carry along keys that no field describes.
 */
import { isEmpty } from '@/common/components/fields/rules';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { isNumber, type NumberKind, readNumber, storedNumber } from '@/core/utils/numbers';
import type { AssetList, AssetRow, IncomeTotal } from '@/network/records/assetDeclarations';

/** A column of an asset table, and the field in which its value is typed. */
export type AssetTableField = {
  /**
   * Key of the value in the row, and what fieldRelated of another field refers to.
   */
  name: string;
  label: string;
  /**
   * Decides the input as well as the storage: a choice gets a select, and the number kinds are
   * converted on the way in and out.
   */
  type: typeof EKieuDuLieu.TEXT | typeof EKieuDuLieu.DANHMUC | NumberKind;
  required?: boolean;
  /** What can be chosen. */
  data?: readonly string[];
  isArea?: boolean;
  /** The field counts only while that other one has one of these values. */
  fieldRelated?: string;
  /**
   * Compared with the other field's value as a string, so these must repeat the text of the choice
   * exactly.
   */
  valueRelated?: readonly string[];
};

/**
 * Here name is the key of the list in the declaration and of the field in the shared form, so the
 * two have to stay equal.
 */
export type AssetTable = { title: string; name: AssetList; table: readonly AssetTableField[] };

/**
 * The variants are told apart by which of table, tables, input or totals is present. A further
 * kind needs a key of its own, a branch in Section, and a place in declaration.ts if it holds
 * lists or totals.
 */
export type AssetSection =
  | AssetTable
  | { title: string; tables: readonly AssetTable[] }
  | { title: string; input: 'taiSanONuocNgoai' }
  | { title: string; totals: readonly { label: string; name: IncomeTotal }[] };

const { TEXT, DANHMUC } = EKieuDuLieu;

/**
 * Fields made by these helpers are required; an optional one, such as remarks below, is written
 * out in full.
 */
const text = (name: string, label: string): AssetTableField => ({ name, label, type: TEXT, required: true });
const number = (name: string, label: string, type: NumberKind): AssetTableField => ({
  name,
  label,
  type,
  required: true,
});
/**
 * The options are stored as the very text shown, so rewording one means that rows saved with the
 * old wording no longer match it.
 */
const choice = (name: string, label: string, ...data: string[]): AssetTableField => ({
  name,
  label,
  type: DANHMUC,
  required: true,
  data,
});
/**
 * Copies the field and ties it to one answer. With loai set to Loại đất khác the field loaiDat is
 * asked for; with Đất ở it is not, and its being required does not matter because it isn't
 * rendered.
 */
const onlyFor = (fieldRelated: string, value: string, field: AssetTableField): AssetTableField => ({
  ...field,
  fieldRelated,
  valueRelated: [value],
});

/**
 * Columns that several tables have in common are shared objects, so a change here reaches each
 * table that lists them.
 */
const address = text('diaChi', translate('tavlo:Address'));
const area = number('dienTich', 'Diện tích (m2)', 'count');
const worth = number('giaTri', 'Giá trị', 'amount');
const amount = number('soLuong', 'Số lượng', 'count');
const remarks: AssetTableField = { name: 'thongTinKhac', label: 'Thông tin khác', type: TEXT, isArea: true };
/**
 * The key is fixed as loai, which is what the onlyFor conditions of these tables name.
 */
const kindOf = (...kinds: string[]) => choice('loai', translate('tavlo:Loai'), ...kinds);

/** What a declaration describes, in the order of the official form. */
export const assetSections: readonly AssetSection[] = [
  {
    title: 'Quyền sử dụng thực tế đối với đất',
    name: 'quyenSuDungDat',
    table: [
      kindOf('Đất ở', 'Loại đất khác'),
      onlyFor('loai', 'Loại đất khác', text('loaiDat', 'Loại đất')),
      address,
      area,
      worth,
      text('giayChungNhanQuyenSuDung', 'Giấy chứng nhận quyền sử dụng'),
      remarks,
    ],
  },
  {
    title: 'Nhà ở, công trình xây dựng',
    tables: [
      {
        title: 'Nhà ở',
        name: 'nhaO',
        table: [
          address,
          text('loaiNha', 'Loại nhà'),
          number('dienTichSuDung', 'Diện tích sử dụng (m2)', 'count'),
          worth,
          text('giayChungNhanQuyenSoHuu', 'Giấy chứng nhận quyền sở hữu'),
          remarks,
        ],
      },
      {
        title: 'Công trình xây dựng khác',
        name: 'congTrinhXayDungKhac',
        table: [
          text('tenCongTrinh', 'Tên công trình'),
          address,
          text('loaiCongTrinh', 'Loại công trình'),
          text('capCongTrinh', 'Cấp công trình'),
          area,
          worth,
          text('giayChungNhanQuyenSoHuu', 'Giấy chứng nhận quyền sở hữu'),
          remarks,
        ],
      },
    ],
  },
  {
    title: 'Tài sản khác gắn liền với đất',
    name: 'taiSanKhacGanLienVoiDat',
    table: [
      choice('taiSan', 'Tài sản', 'Cây lâu năm', 'Rừng sản xuất', 'Vật kiến trúc khác gắn liền với đất'),
      onlyFor('taiSan', 'Vật kiến trúc khác gắn liền với đất', text('tenGoi', 'Tên gọi')),
      amount,
      area,
      worth,
    ],
  },
  {
    title: 'Vàng, kim cương, bạch kim và các loại kim loại quý, đá quý khác',
    name: 'kimLoaiDaQuy',
    table: [text('ten', 'Tên'), worth],
  },
  { title: 'Tiền (tiền Việt Nam, ngoại tệ)', name: 'tien', table: [text('ten', 'Tên'), worth] },
  {
    title: 'Cổ phiếu, trái phiếu, góp vốn, các loại giấy tờ có giá',
    name: 'cacLoaiGiayToCoGiaTri',
    table: [
      kindOf('Cổ phiếu', 'Trái phiếu', 'Vốn góp', 'Các loại giấy tờ có giá khác'),
      text('tenTaiSan', 'Tên tài sản'),
      onlyFor('loai', 'Vốn góp', text('hinhThucGopVon', 'Hình thức góp vốn')),
      amount,
      worth,
    ],
  },
  {
    title: 'Tài sản khác',
    name: 'taiSanKhac',
    table: [
      kindOf('Tài sản theo quy định', 'Tài sản khác'),
      text('tenTaiSan', 'Tên tài sản'),
      text('soDangKy', 'Số đăng ký'),
      number('namBatDauSoHuu', 'Năm bắt đầu sở hữu', 'year'),
      worth,
    ],
  },
  { title: 'Tài sản ở nước ngoài', input: 'taiSanONuocNgoai' },
  {
    title: 'Tài khoản ở nước ngoài',
    name: 'taiKhoanONuocNgoai',
    table: [
      text('tenChuTaiKhoan', 'Tên chủ tài khoản'),
      text('soTaiKhoan', 'Số tài khoản'),
      text('tenNganHangChiNhanhToChuc', 'Tên ngân hàng, chi nhánh, tổ chức'),
    ],
  },
  {
    title: 'Tổng thu nhập giữa 2 lần kê khai',
    totals: [
      { label: 'Tổng thu nhập của người kê khai', name: 'tongThuNhapNguoiKeKhai' },
      { label: 'Tổng thu nhập của vợ (hoặc chồng)', name: 'tongThuNhapCuaVo' },
      { label: 'Tổng thu nhập của con chưa thành niên', name: 'tongThuNhapConChuaThanhNien' },
      { label: 'Tổng các khoản thu nhập chung', name: 'tongThuNhapChung' },
    ],
  },
];

/** Whether the row, as it is filled in, asks for the field. */
export const isAsked = ({ fieldRelated, valueRelated = [] }: AssetTableField, row: AssetRow) =>
  !fieldRelated || valueRelated.includes(String(row[fieldRelated]));

/** A row as its fields show it. */
export const typedValues = (fields: readonly AssetTableField[], row: AssetRow = {}): AssetRow => ({
  ...row,
  ...Object.fromEntries(
    fields.map(({ name, type }) => [name, isNumber(type) ? storedNumber(row[name], type) : row[name]]),
  ),
});

/** A row as it is kept: what was typed as a number is one, and what isn't asked for has no answer. */
export function convertValues(fields: readonly AssetTableField[], row: AssetRow): AssetRow {
  // Judged on the row as submitted. When the deciding field has no value it is compared as the
  // text undefined, which none of the conditions list, so the dependent field counts as hidden.
  const hidden = fields.filter((field) => !isAsked(field, row)).map(({ name }) => name);
  // Empty number fields are left as they are instead of being read, so an empty string stays an
  // empty string.
  const numbers = fields.filter(({ name, type }) => isNumber(type) && !isEmpty(row[name]));
  // The numbers come last and replace the typed text: an area typed as 42.5 is kept as the number
  // 42.5.
  const kept = { ...row, ...Object.fromEntries(numbers.map(({ name }) => [name, readNumber(row[name])])) };
  // Hidden keys are removed altogether, not set to undefined. Keys without a field are in neither
  // list and pass through unchanged.
  return Object.fromEntries(Object.entries(kept).filter(([name]) => !hidden.includes(name)));
}
