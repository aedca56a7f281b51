import { EPhanLoaiTrongFormDanhGia } from '@/core/constants/conductScores';
import { sum } from '@/core/utils/numbers';
import { handleCheckUniq } from '@/core/utils/surveyAnswers';
import type { ConductSheetRecord, ScoreAnswer, Scorer } from '@/network/records/conductScores';

const { XUAT_SAC, TOT_A, TOT_B, HOAN_THANH, KHONG_HOAN_THANH } = EPhanLoaiTrongFormDanhGia;

/** The points of a scorer. Where evidence earned points, those count. */
export const pointsBy = (scorer: Scorer, sheet: ConductSheetRecord | null, evidence: ScoreAnswer[]) =>
  handleCheckUniq(evidence, sheet?.diemCham?.find(({ nguoiTraLoi }) => nguoiTraLoi === scorer)?.danhSachTraLoi);

export const totalOf = (points: ScoreAnswer[]) => sum(points.map(({ traLoiText }) => Number(traLoiText) || 0));

const classes = [
  [90, XUAT_SAC],
  [80, TOT_A],
  [70, TOT_B],
  [50, HOAN_THANH],
] as const;

export const classOf = (total: number) => classes.find(([from]) => total >= from)?.[1] ?? KHONG_HOAN_THANH;
