import { translate, type TextName } from '@/core/i18n/translate';
import type { CourseGrade } from '@/network/records/results';
import type { AssessmentForm, AssessmentWeights } from '@/network/records/syllabi';

import { everyScoreRow, scoreRows } from './scoreRows';

export type GradeRowsOptions = {
  forms: readonly AssessmentForm[];
  /** Those of the syllabus; the grades' own hold where it has none, or none for a part that they have. */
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
  // An earlier attempt may have had other parts than the syllabus has now.
  const isOutdated = scoreRows(forms, grades, grades).some(
    ({ field, score }) => score !== undefined && !weights?.[`trongSo${field}`],
  );
  const weighed = (isOutdated ? [grades] : [weights, grades])
    .map((given) => everyScoreRow(forms, given, grades))
    .find((rows) => rows.some(({ weight }) => weight));
  const components = weighed?.filter(({ weight, score }) => weight || score) ?? everyScoreRow(forms, undefined, grades);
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
