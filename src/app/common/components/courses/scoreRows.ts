import type { CourseGrade } from '@/network/records/results';
import type { AssessmentForm, AssessmentWeights } from '@/network/records/syllabi';

export type ScoreRow = { name?: string; field: number; weight?: number; score?: number };

/** Each assessment form with its weight in percent and its score, as far as there are any; in the order of the forms. */
export const scoreRows = (forms: readonly AssessmentForm[], weights?: AssessmentWeights, grades?: CourseGrade) =>
  forms.map(({ ten, field }): ScoreRow => ({
    name: ten,
    field,
    weight: weights?.[`trongSo${field}`],
    score: grades?.[`diemThanhPhan${field}`],
  }));
