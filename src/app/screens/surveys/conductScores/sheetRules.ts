import { EPhanLoaiTrongFormDanhGia } from '@/core/constants/conductScores';
import { handleCheckUniq } from '@/core/utils/surveyAnswers';
import type { ConductSheetRecord, ScoreAnswer, Scorer } from '@/network/records/conductScores';

const { XUAT_SAC, TOT_A, TOT_B, HOAN_THANH, KHONG_HOAN_THANH } = EPhanLoaiTrongFormDanhGia;

/** The points of a scorer. Where evidence earned points, those count. */
export const pointsBy = (scorer: Scorer, sheet: ConductSheetRecord | null, evidence: ScoreAnswer[]) =>
  handleCheckUniq(evidence, sheet?.diemCham?.find(({ nguoiTraLoi }) => nguoiTraLoi === scorer)?.danhSachTraLoi);

export function totalOf(points: ScoreAnswer[]) {
  const sum = points.reduce((total, { traLoiText }) => total + (Number(traLoiText) || 0), 0);
  // Tenths don't add up exactly.
  return Number(sum.toFixed(6));
}

const classes = [
  [90, XUAT_SAC],
  [80, TOT_A],
  [70, TOT_B],
  [50, HOAN_THANH],
] as const;

export const classOf = (total: number) => classes.find(([from]) => total >= from)?.[1] ?? KHONG_HOAN_THANH;
