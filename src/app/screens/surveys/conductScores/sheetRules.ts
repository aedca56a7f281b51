import { EPhanLoaiTrongFormDanhGia } from '@/core/constants/conductScores';
import { sum } from '@/core/utils/numbers';
import { handleCheckUniq, questionsOf } from '@/core/utils/surveyAnswers';
import type { ConductScoringRound, ConductSheetRecord, ScoreAnswer, Scorer } from '@/network/records/conductScores';
import type { SurveyBlock } from '@/network/records/surveys';

const { XUAT_SAC, TOT_A, TOT_B, HOAN_THANH, KHONG_HOAN_THANH } = EPhanLoaiTrongFormDanhGia;

/** The points of a scorer. Where evidence earned points, those count. */
export const pointsBy = (scorer: Scorer, record: ConductSheetRecord | null, evidence: ScoreAnswer[]) =>
  handleCheckUniq(evidence, record?.diemCham?.find(({ nguoiTraLoi }) => nguoiTraLoi === scorer)?.danhSachTraLoi);

type SheetParts = { blocks: SurveyBlock[]; evidence: ScoreAnswer[]; points: ScoreAnswer[] };

/**
 * The points with which students go on scoring themselves. Some questions take only those that evidence earns: what was
 * saved for them may come from evidence that has been refused since.
 */
export function startOf({ blocks, evidence, points }: SheetParts) {
  const byEvidence = questionsOf({ danhSachKhoi: blocks }).filter(({ loai }) => loai === 'diemMinhChung');
  return points.filter((one) => evidence.includes(one) || !byEvidence.some(({ _id }) => _id === one.idCauHoi));
}

export const isHandedIn = ({ ketQua }: ConductScoringRound) => ketQua?.trangThaiChamSinhVien === 'Đã nộp';

export const totalOf = (points: ScoreAnswer[]) => sum(points.map(({ traLoiText }) => Number(traLoiText) || 0));

const classes = [
  [90, XUAT_SAC],
  [80, TOT_A],
  [70, TOT_B],
  [50, HOAN_THANH],
] as const;

export const classOf = (total: number) => classes.find(([from]) => total >= from)?.[1] ?? KHONG_HOAN_THANH;
