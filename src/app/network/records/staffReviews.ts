import type { ETrangThaiDanhGia } from '@/core/constants/staffReviews';
import type { ValueOf } from '@/core/constants/valueTable';
import type { PersonnelRecord } from '@/core/store/types';
import type { Period } from './common';

export type ReviewState = ValueOf<typeof ETrangThaiDanhGia>;

/** A period in which staff are evaluated. */
export type StaffEvaluationRound = Period & {
  _id: string;
  tenDot?: string;
  loaiDot?: string;
  ghiChu?: string;
  /** How far the signed-in person's own evaluation has got; in the list of own periods only. */
  trangThaiLam?: ReviewState;
  /** The id of the form that is filled in. */
  idBieuMau?: string;
};

/** Who gave the scores: the person evaluated, or the unit. */
export type Reviewer = 'Cá nhân' | 'Lãnh đạo phòng ban';

/** One side's scores for one person, as texts by question. */
export type StaffEvaluationSubmission = {
  danhSachTraLoi: { idCauHoi: string; traLoiText: string }[];
  nguoiTraLoi: Reviewer;
  idDot: string;
  idKhaoSat: string;
  ssoId: string;
  /** Hands it on; otherwise it is only kept. */
  guiNgay: boolean;
  /** What the unit as a whole says, and the class that its head proposes. */
  yKienDonVi?: string;
  ketQuaKetLuan?: string;
};

/** All that a period holds on one person. */
export type StaffEvaluationSheet = {
  data?: Partial<StaffEvaluationSubmission>[];
  thongTinNhanSu?: PersonnelRecord;
  yKienDonVi?: string;
  ketQuaKetLuan?: string;
};

/** A member of the unit in a period: totals and classes by either side. */
export type StaffEvaluationSummaryRow = {
  ssoId: string;
  hoTen?: string;
  trangThai?: ReviewState;
  ghiChu?: string;
  tongDiemCaNhan?: number;
  phanLoaiCaNhan?: string;
  tongDiemDonVi?: number;
  phanLoaiDonVi?: string;
};

/** The unit's note stands under its head's `ssoId`. */
export type StaffEvaluationNote = { ghiChu: string; idDot: string; ssoId: string };
