import type { ENguoiTraLoiDrl, ETrangThaiPhieuDiemRL } from '@/core/constants/conductScores';
import type { ValueOf } from '@/core/constants/valueTable';
import type { Period } from './common';
import type { FormFieldConfig } from './forms';

export type Scorer = ValueOf<typeof ENguoiTraLoiDrl>;
export type SheetState = ValueOf<typeof ETrangThaiPhieuDiemRL>;

/** The points given for a question of a conduct sheet: sent as text, but those from evidence may be read as a number. */
export type ScoreAnswer = { idCauHoi: string; traLoiText?: string | number };

export type ConductScoringRound = {
  _id: string;
  tenDot?: string;
  /** The year's four digits and the term. */
  kyHoc?: string;
  /** The form that serves as the round's sheet. */
  idBieuMau: string;
  thoiGianSVChamDiem?: Period;
  thoiGianTiepNhanMinhChung?: Period;
  ketQua?: { trangThaiChamSinhVien?: string };
};

/** A student's stored sheet with the points of everybody who scored it. */
export type ConductSheetRecord = {
  trangThaiNopSV?: SheetState;
  diemCham?: { nguoiTraLoi?: Scorer; danhSachTraLoi?: ScoreAnswer[] }[];
};

export type ConductSheetSubmission = {
  danhSachTraLoi: { idCauHoi: string; traLoiText?: string }[];
  /** Sends the sheet; false only saves it. */
  guiNgay: boolean;
  idDotChamDiemRenLuyen: string;
  idKhaoSat: string;
  nguoiTraLoi: Scorer;
  ssoId: string;
  trangThaiNopSV: SheetState;
};

/** A kind of conduct evidence and the form to declare it. */
export type EvidenceConfig = {
  _id: string;
  tenMinhChung?: string;
  /** Who may declare it, such as "SINH_VIEN". */
  doiTuongNhap?: string[];
  dungChoSuKien?: boolean;
  danhSachCauHinhMinhChung?: FormFieldConfig[];
  /** The person picks the points from the scale below. */
  isDanhMucDiemQuyDoi?: boolean;
  tenDanhMucQuyDoi?: string;
  danhMucDiemQuyDoi?: { tieuDe?: string; diemQuyDoi?: number }[];
  /** Points that are the same for every declaration. */
  diemQuyDoi?: number;
};

/** A declaration to send. */
export type NewEvidenceDeclaration = {
  cauHinhMinhChungId: string;
  diemQuyDoi?: number;
  dotChamDiemId: string;
  /** The form's values by field code. */
  thongTinKhaiBao: Record<string, { value: unknown }>;
  ssoId: string;
  hoTen: string;
  maSinhVien: string;
  lopHanhChinh: string;
  trangThai: string;
};

export type EvidenceDeclaration = Partial<NewEvidenceDeclaration> & {
  _id: string;
  createdAt?: string;
  /** The kind as it was at the time. */
  cauHinhMinhChung?: EvidenceConfig;
};
