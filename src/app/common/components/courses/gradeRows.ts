import { translate, type TextName } from '@/core/i18n/translate';
import type { CourseGrade } from '@/network/records/results';
import type { AssessmentForm, AssessmentWeights } from '@/network/records/syllabi';

import { everyScoreRow } from './scoreRows';

export type GradeRowsOptions = {
  forms: readonly AssessmentForm[];
  /** Those of the syllabus; where it has none, the grades' own hold. */
  weights?: AssessmentWeights;
  grades?: CourseGrade;
  /** Stands for a weight that isn't known. */
  missingWeight?: 0 | '--';
};

/**
 * All that makes up the grade of a course: its components, the last one first, the exams and the totals. 0 is a score,
 * but a second exam of 0 never took place.
 */
export function gradeRows({ forms, grades, weights, missingWeight = '--' }: GradeRowsOptions) {
  const total = (key: TextName, value?: number | string) => ({
    label: translate(`tavlo:${key}`),
    value: value ?? '--',
  });
  const components =
    [weights, grades]
      .map((given) => everyScoreRow(forms, given, grades).filter(({ weight }) => weight))
      .find(({ length }) => length) ?? everyScoreRow(forms, undefined, grades);
  return [
    ...components.reverse().map(({ name, weight, score }) => ({
      label: `${name} (${weight ?? missingWeight}%)`,
      value: score ?? '--',
    })),
    total(grades?.diemThi2 ? 'Point_1' : 'Point', grades?.diemThi1),
    ...(grades?.diemThi2 ? [total('Point_2', grades.diemThi2)] : []),
    total('Score_4', grades?.diemThang4),
    total('Score_10', grades?.diemTongKet),
    total('Summary', grades?.diemChu || undefined),
  ];
}
