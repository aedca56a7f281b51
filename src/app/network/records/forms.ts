import type {
  EKieuDuLieu,
  ELoaiThoiGianThucHien,
  ELoaiTruongThongTinTinh,
  LoaiDefaultValue,
} from '@/core/constants/formFields';
import type { ValueOf } from '@/core/constants/valueTable';

/** A field of a form that the server configures. */
export type FormFieldConfig = {
  /** The field's code: its value is kept and sent under this name. */
  ma: string;
  ten?: string;
  kieuDuLieu: ValueOf<typeof EKieuDuLieu>;
  batBuoc?: boolean;
  readonly?: boolean;
  textDisplay?: 'TEXT_EDITOR' | 'TEXT_AREA';
  textarea?: boolean;
  /** The catalogue that holds the choices, unless the field brings its own in `data`. */
  maDanhMuc?: string;
  data?: { label: string; value: string | number }[];
  /** Several choices instead of one. */
  laDangMang?: boolean;
  /** The columns of a table, and the codes of those that show in its grid. */
  danhSachCot?: FormFieldConfig[];
  danhSachCotHienThi?: string[];
  loaiDefaultValue?: ValueOf<typeof LoaiDefaultValue>;
  customDefaultValue?: unknown;
  /** The field shows only while the named field has one of these values. */
  truongThongTinLienQuan?: string;
  giaTriLienQuan?: unknown;
};

/** A fixed field of a research type. */
export type StaticFieldConfig = {
  loaiTruongThongTinTinh?: ValueOf<typeof ELoaiTruongThongTinTinh>;
  label?: string;
  display?: boolean;
  /** The field after which it stands; without one it has its usual place. */
  maTruongThongTinDungSau?: string;
};

/** A kind of research work and the form to declare one. */
export type ResearchType = {
  _id: string;
  ten?: string;
  cauHinhLoaiHinh?: FormFieldConfig[];
  danhSachCauHinhTruongThongTinTinh?: StaticFieldConfig[];
  loaiThoiGianThucHien?: ValueOf<typeof ELoaiThoiGianThucHien>;
  startLabel?: string;
  endLabel?: string;
  timelineLabel?: string;
  /** Members earn points. */
  tinhDiem?: boolean;
  /** Hours are counted year by year, not for the work as a whole. */
  tinhTheoTungNam?: boolean;
  danhSachVaiTroThanhVienKhaDung?: string[];
  /** The field by which similar declarations are found. */
  searchKey1?: string;
};
