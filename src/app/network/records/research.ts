import type { ELoaiCanBo, ETrangThaiSanPham } from '@/core/constants/research';
import type { ValueOf } from '@/core/constants/valueTable';
import type { ResearchType } from './forms';

export type ResearchYear = { _id: string; tenNamHoc?: string };

export type ResearchMember = {
  loai?: ValueOf<typeof ELoaiCanBo>;
  hoVaTen?: string;
  /** The staff code; empty for somebody from outside. */
  maDinhDanh?: string;
  maDonVi?: string;
  ssoId: string;
  danhSachVaiTro?: string[];
  tongGio?: number | string;
  tongDiem?: number | string;
  donVi?: string;
  soDienThoai?: string;
  email?: string;
  hocHam?: string;
  hocVi?: string;
};

/** Asks for a work to be converted into hours or points; for points, `tongGio` holds the points. */
export type ConversionRequest = {
  namHocId?: string;
  danhSachKetQuaTinhGioThanhVien?: { ssoId: string; tongGio: number }[];
  danhSachMinhChung: string[];
};

export type ConversionMode = 'GIO' | 'DIEM';

/** What a person declares about a research work. */
export type NewResearchDeclaration = {
  loaiHinhNckhId: string;
  dotId?: string;
  /** The form's values, each under its field's code. */
  thongTinKhaiBao: { ma: string; value: unknown }[];
  soLuongThanhVien: number;
  danhSachThanhVien: ResearchMember[];
  danhSachMinhChung: string[];
  thongTinThoiGian: { loaiThoiGianThucHien?: string; timeline?: string; start?: string; end?: string };
};

export type ResearchDeclaration = Partial<NewResearchDeclaration> & {
  _id: string;
  createdAt?: string;
  loaiHinhNckh?: ResearchType;
  trangThaiSanPham?: ValueOf<typeof ETrangThaiSanPham>;
  nguoiKhaiBao?: { hoVaTen?: string };
  searchValue1?: string;
  danhSachYeuCauQuyDoiGio?: ConversionRequest[];
  danhSachYeuCauQuyDoiDiem?: ConversionRequest[];
};

/** How many declarations of a research type are in each state. */
export type ResearchTypeStatusCount = { _id: string } & Partial<Record<ValueOf<typeof ETrangThaiSanPham>, number>>;

/** The hours or points that a research type has earned. */
export type ResearchConversionTotal = { loaiHinhNckhId: string; gioQuyDoi?: { tongGio?: number } };

/** The scientific CV of a member: staff are known by their id, others are described. */
export type ResearchCvBody =
  | { ssoId: string; hoVaTen: string }
  | {
      tenDonVi: string;
      email: string;
      hoVaTen: string;
      hocHam?: string;
      hocVi?: string;
      dienThoaiPersonal: string;
    };

export type ResearchDeclarationPeriod = { _id: string | number; tenDotKhaiBao?: string };
