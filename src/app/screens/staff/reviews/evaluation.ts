import type { OptionItem } from '@/core/constants/options';
import { sum } from '@/core/utils/numbers';
import { questionsOf } from '@/core/utils/surveyAnswers';
import { ETrangThaiDanhGia } from '@/core/constants/staffReviews';
import type { ReviewState, StaffEvaluationSubmission } from '@/network/records/staffReviews';
import type { SurveyForm, SurveyQuestion } from '@/network/records/surveys';

/** The person evaluated, or the unit: each edits and sends only its own scores. */
export type Side = 'caNhan' | 'donVi';

const { CHUA_DK_DG, CHUA_DANH_GIA, DA_DANH_GIA_CHUA_GUI, CHO_DANH_GIA, DON_VI_DANH_GIA_CHUA_GUI } = ETrangThaiDanhGia;
const turns: Record<Side, (ReviewState | undefined)[]> = {
  caNhan: [CHUA_DANH_GIA, DA_DANH_GIA_CHUA_GUI],
  donVi: [CHO_DANH_GIA, DON_VI_DANH_GIA_CHUA_GUI],
};

/** Whether that side may change its scores. */
export const isTurnOf = (side: Side, state?: ReviewState) => turns[side].includes(state);

/** Whether somebody has given scores, and so there is something stored. */
export const isBegun = (state?: ReviewState) => !!state && state !== CHUA_DANH_GIA && state !== CHUA_DK_DG;

export const scoreName = (questionId: string, side: Side) => `${questionId}.${side}`;

/** Scores by `scoreName`, and the texts of the unit. */
export type SheetValues = Record<string, string | undefined>;

export const highestTotal = (questions?: SurveyQuestion[]) =>
  sum((questions ?? []).map(({ gioiHanTrenTuyenTinh }) => gioiHanTrenTuyenTinh ?? 0));

/** The person's own scores together, whoever is looking. */
export const ownTotal = (form: SurveyForm, values: SheetValues) =>
  sum(questionsOf(form).map(({ _id }) => Number(values[scoreName(_id, 'caNhan')]) || 0));

/** Each class with the total that it begins at. */
const classes: [least: number, text: string][] = [
  [90, 'Hoàn thành xuất sắc nhiệm vụ (loại A+, từ 90 - 100 điểm)'],
  [80, 'Hoàn thành tốt nhiệm vụ (loại A, từ 80 - dưới 90 điểm)'],
  [70, 'Hoàn thành tốt nhiệm vụ (loại B, từ 70 - dưới 80 điểm)'],
  [50, 'Hoàn thành nhiệm vụ (loại C, từ 50 - dưới 70 điểm)'],
  [-Infinity, 'Không hoàn thành nhiệm vụ (loại D, dưới 50 điểm)'],
];

export const classOptions: OptionItem[] = classes.map(([value, label]) => ({ value, label }));

/** The class that a total falls into; above a hundred there is none. */
export const classOf = (total: number) => (total > 100 ? undefined : classes.find(([least]) => total >= least)?.[0]);

/** What the form holds at first: the scores that either side has given so far. */
export function startValues(given: Partial<StaffEvaluationSubmission>[]): SheetValues {
  const own = given.find(({ nguoiTraLoi }) => nguoiTraLoi === 'Cá nhân');
  const units = given.find(({ nguoiTraLoi }) => nguoiTraLoi !== 'Cá nhân');
  const scores = (side: Side, answers?: StaffEvaluationSubmission['danhSachTraLoi']) =>
    (answers ?? []).map(({ idCauHoi, traLoiText }) => [scoreName(idCauHoi, side), traLoiText]);
  return Object.fromEntries([...scores('caNhan', own?.danhSachTraLoi), ...scores('donVi', units?.danhSachTraLoi)]);
}

/** One side's answer to every question, in the form's order. */
export const answersOf = (form: SurveyForm, values: SheetValues, side: Side) =>
  questionsOf(form).map(({ _id }) => ({ idCauHoi: _id, traLoiText: values[scoreName(_id, side)] ?? '' }));
