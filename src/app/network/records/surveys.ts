import type { EQUESTION_TYPE } from '@/core/constants/surveys';
import type { ValueOf } from '@/core/constants/valueTable';
import type { Period } from './common';

/** An option, a row or a column of a question. */
export type SurveyChoice = { _id: string; noiDung?: string };

export type SurveyQuestion = {
  _id: string;
  /** "diemMinhChung" stands on conduct sheets: points that come from declared evidence. */
  loai?: ValueOf<typeof EQUESTION_TYPE> | 'diemMinhChung';
  noiDungCauHoi?: string;
  batBuoc?: boolean;
  luaChon?: SurveyChoice[];
  /** Offers "other" with a free text beside the options. */
  cauTraLoiKhac?: boolean;
  luaChonHang?: SurveyChoice[];
  luaChonCot?: SurveyChoice[];
  /** The bounds of a numeric range or of a score. */
  gioiHanDuoiTuyenTinh?: number;
  gioiHanTrenTuyenTinh?: number;
  /** Scores outside the bounds are accepted. */
  choPhepVuotKhung?: boolean;
};

export type SurveyBlock = {
  _id?: string;
  tieuDe?: string;
  moTa?: string;
  /** The title is the heading of a category. */
  isTieuDeDanhMuc?: boolean;
  danhSachCauHoi?: SurveyQuestion[];
};

/** A form of questions: a survey, a lecturer evaluation, a conduct sheet or a staff evaluation. */
export type SurveyForm = {
  _id?: string;
  /** A `LoaiKhaoSat` text, or another kind. */
  loai?: string;
  tieuDe?: string;
  moTa?: string;
  danhSachKhoi?: SurveyBlock[];
  /** The commitment that must be ticked before the answers are sent. */
  coCamKet?: boolean;
  noiDungCamKet?: string;
};

export type GridCell = { idCauHoi?: string; idHang: string; idCot: string };

/** An answer has the fields of its question's kind. */
export type SurveyAnswer = {
  idCauHoi: string;
  /** Ids of the chosen options when sent, their texts when read back. */
  listLuaChon?: string[];
  traLoiKhac?: string;
  listLuaChonBang?: GridCell[];
  luaChonTuyenTinh?: number | null;
  traLoiText?: string;
  listUrlFile?: string[];
};

/** The answers that somebody gave earlier. */
export type SurveyResponse = { danhSachTraLoi?: SurveyAnswer[]; createdAt?: string; updatedAt?: string };

export type LecturerEvaluationRecord = SurveyResponse & { giangVienSsoId?: string };

/** A round in which a form is open for answers. */
export type SurveyRound = Period & {
  _id: string;
  idKhaoSat: string;
  ten?: string;
  loai?: string;
  kichHoat?: boolean;
  /** The signed-in person has answered. */
  daLam?: boolean;
};

/** Who answers, as it stands in the submission itself. */
export type RespondentProfile =
  | {
      vaiTroNguoiKhaoSat: 'sinh_vien';
      gioiTinh: string;
      trangThaiSinhVien: string;
      danToc: string;
    }
  | {
      vaiTroNguoiKhaoSat: 'nhan_vien';
      gioiTinh: string;
      idDonVi: string;
      maDonVi: string;
      tenDonVi: string;
      trangThaiLamViec: string;
    };

/** The lecturer whom a student evaluates, and in which class. */
export type EvaluatedLecturer = {
  maLop: string;
  lopHocPhanId: string;
  giangVienSsoId: string;
  maGiangVien: string;
  hoTenGiangVien: string;
  vaiTroNguoiKhaoSat: 'sinh_vien';
};

/** Which of an event's three surveys. */
export type EventSurveyKind = 'DANG_KY' | 'CHECK_IN' | 'CHECK_OUT';

/** Answers to send; a question that cannot be answered in the app leaves null in its place. */
export type SurveyAnswers = { danhSachTraLoi: (SurveyAnswer | null)[]; idKhaoSat: string };

export type RoundAnswers = SurveyAnswers & { idDot: string };

export type SurveySubmission =
  | (RoundAnswers & Partial<RespondentProfile>)
  | (SurveyAnswers & RespondentProfile & { idSuKien: string; loaiKhaoSatSuKien: EventSurveyKind; ssoId: string });

export type LecturerEvaluation = RoundAnswers & Partial<EvaluatedLecturer>;

/** A student's evaluation of one session of a class. */
export type LessonEvaluation = { cauTraLoi: RoundAnswers; idTkb: string };
