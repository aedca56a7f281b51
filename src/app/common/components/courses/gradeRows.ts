import { translate, type TextName } from '@/core/i18n/translate';
import type { CourseGrade } from '@/network/records/results';
import type { AssessmentForm, AssessmentWeights } from '@/network/records/syllabi';

import { everyScoreRow } from './scoreRows';

export type GradeRowsOptions = {
  forms: readonly AssessmentForm[];
  /** The grades' own unless a syllabus is given. */
  weights?: AssessmentWeights;
  grades?: CourseGrade;
  /** Whether 0 is a score like any other. Elsewhere it says that there is none yet. */
  showsZero?: boolean;
};

/** All that makes up the grade of a course: its components, the last one first, the exams and the totals. */
export function gradeRows({ forms, grades, weights = grades, showsZero = false }: GradeRowsOptions) {
  const shown = (value?: number | string) => String((showsZero ? value : value || undefined) ?? '--');
  const total = (key: TextName, value?: number | string) => ({ label: translate(`tavlo:${key}`), value: shown(value) });
  const all = everyScoreRow(forms, weights, grades).reverse();
  const weighted = all.filter(({ weight }) => weight);
  return [
    ...(weighted.length ? weighted : all).map(({ name, weight, score }) => ({
      label: `${name} (${weight ?? (showsZero ? 0 : '--')}%)`,
      value: shown(score),
    })),
    total(grades?.diemThi2 ? 'Point_1' : 'Point', grades?.diemThi1),
    ...(grades?.diemThi2 ? [total('Point_2', grades.diemThi2)] : []),
    total('Score_4', grades?.diemThang4),
    total('Score_10', grades?.diemTongKet),
    total('Summary', grades?.diemChu || undefined),
  ];
}
