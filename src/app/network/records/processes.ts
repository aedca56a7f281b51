import type { EDoiTuongDieuPhoi, TrangThaiTiepNhanDon } from '@/core/constants/services';
import type { ValueOf } from '@/core/constants/valueTable';
import type { FormFieldConfig } from './forms';

/** A step of an administrative service. A request has its own copies, with the state each step is in. */
export type ProcessStep = {
  ma: string;
  ten?: string;
  maFormKhaiBao?: string;
  maBoPhanXuLy?: string;
  doiTuongDieuPhoi?: ValueOf<typeof EDoiTuongDieuPhoi>;
  /** May hold HTML. */
  ghiChu?: string;
  /** The gateway checks the step before it is sent. */
  cauHinhValidateDon?: { isValidate?: boolean };
  laBuocHienTai?: boolean;
  trangThaiTiepNhan?: ValueOf<typeof TrangThaiTiepNhanDon>;
  /** The person has filled in this step. */
  coKhaiBao?: boolean;
};

/** An administrative service with its steps, its forms and the units that handle them. */
export type ServiceProcess = {
  _id: string;
  ten?: string;
  linhVuc?: string;
  phanHe?: string;
  active?: boolean;
  order?: number;
  cauHinhDotQuyTrinh?: { nguonDot?: string };
  cauTrucThanhToan?: {
    yeuCauTraPhi?: boolean;
    soTien?: number | string;
    currency?: string;
    /** The fee item that tells the price of a unit. */
    idMucThu?: string;
  };
  boPhanChiuTrachNhiem?: { ten?: string };
  danhSachBuocXuLy?: ProcessStep[];
  danhSachFormKhaiBao?: { ma: string; cauHinhLoaiHinh?: FormFieldConfig[] }[];
  danhSachBoPhanXuLy?: { ma: string; ten?: string }[];
  /** May hold HTML. */
  ghiChu?: string;
};

/** When a service can be asked for. */
export type ProcessPeriod = { _id: string; ten?: string };

/** A form's values by field code. */
export type Declaration = Record<string, { value: unknown }>;

export type ServiceRequest = {
  _id: string;
  quyTrinhId: string;
  quyTrinh?: ServiceProcess;
  danhSachBuocXuLy?: ProcessStep[];
  /** One entry for each form; the archive keeps what was declared at a step. */
  danhSachKhaiBao?: {
    ma: string;
    thongTinKhaiBao?: Declaration;
    danhSachKhaiBaoArchive?: { maBuoc?: string; thongTinKhaiBao?: Declaration }[];
  }[];
  createdAt?: string;
};

export type StepSubmission = {
  /** The unit that the person chose, where a step leaves it to them. */
  maBoPhanXuLy?: string;
  thongTinKhaiBao: Declaration;
};

/** A filled-in step for the gateway to look at before it is sent. */
export type StepCheck = { info: Record<string, unknown>; maBuoc: string; quyTrinhId: string };
