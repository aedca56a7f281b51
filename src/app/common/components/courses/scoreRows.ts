import type { CourseGrade } from '@/network/records/results';
import type { AssessmentForm, AssessmentWeights } from '@/network/records/syllabi';

type Forms = readonly AssessmentForm[];

/** The assessment forms that count, in the order of their numbers: each with its weight in percent and its score. */
export const scoreRows = (forms: Forms, weights?: AssessmentWeights, grades?: CourseGrade) =>
  everyScoreRow(forms, weights, grades)
    .filter(({ weight }) => weight)
    .sort((a, b) => a.field - b.field);

/** The same for all forms, as the gateway orders them. */
export const everyScoreRow = (forms: Forms, weights?: AssessmentWeights, grades?: CourseGrade) =>
  forms.map(({ ten, field }) => ({
    name: ten ?? '--',
    field,
    weight: weights?.[`trongSo${field}`],
    score: grades?.[`diemThanhPhan${field}`],
  }));

/** Until a course is graded, what isn't known may be written as 0. */
export const knownOf = (grades: CourseGrade = {}) =>
  grades.diemChu || grades.diemTongKet
    ? grades
    : (Object.fromEntries(Object.entries(grades).filter(([, value]) => value !== 0)) as CourseGrade);
