import { scoreRows } from '@/common/components/courses/scoreRows';
import type { AssessmentForm, AssessmentWeights } from '@/network/records/syllabi';

/** The parts of a course's grade in percent. What the assessment forms leave falls to the final exam. */
export function weightRows(forms: AssessmentForm[], syllabus: AssessmentWeights) {
  const rows = scoreRows(forms, syllabus).map(({ name, weight = 0 }) => ({ name, weight }));
  const sum = rows.reduce((total, { weight }) => total + weight, 0);
  return [...rows, { name: 'Điểm thi KTHP', weight: 100 - sum }];
}
