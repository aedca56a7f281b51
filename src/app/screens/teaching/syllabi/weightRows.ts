import { scoreRows } from '@/common/components/courses/scoreRows';
import { sum } from '@/core/utils/numbers';
import type { AssessmentForm, AssessmentWeights } from '@/network/records/syllabi';

/** The parts of a course's grade in percent. What the assessment forms leave falls to the final exam. */
export function weightRows(forms: AssessmentForm[], syllabus: AssessmentWeights) {
  const rows = scoreRows(forms, syllabus).map(({ name, weight = 0 }) => ({ name, weight }));
  const left = sum([100, ...rows.map(({ weight }) => -weight)]);
  return [...rows, { name: 'Điểm thi KTHP', weight: left }];
}
