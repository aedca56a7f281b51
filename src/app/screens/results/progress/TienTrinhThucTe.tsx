/*
 * Shows the courses of the chosen major that have been taken, grouped by semester. The load's rows
 * go to `SemesterPage`, which gets `takenSemesters` for the grouping and hands courses back to the
 * child function, where they become cards.
 */
import type { FormsLoad } from '@/common/components/courses/GradeModal';
import type { Majors } from '@/common/components/courses/useMajors';
import { useLoad } from '@/common/components/load/useLoad';
import { translate } from '@/core/i18n/translate';
import { rowsOf } from '@/network/calls/answers';
import { getTienTrinhThucTeSN } from '@/network/calls/results';
import type { ProgrammeCourse } from '@/network/records/results';

import { ProgrammeCards } from './ProgrammeCards';
import { SemesterPage } from './SemesterPage';
import { takenSemesters } from './semesters';

type Props = { majors: Majors; forms: FormsLoad };

/** What the student has taken so far. */
export function TienTrinhThucTe({ majors, forms }: Props) {
  const majorCode = majors.chosen?.ma ?? '';
  const courses = useLoad(() => rowsOf(getTienTrinhThucTeSN(majorCode)), [majorCode], { after: majors });
  return (
    <SemesterPage courses={courses} semestersOf={takenSemesters} allText={translate('tavlo:All')}>
      {(taken) => <ProgrammeCards courses={taken} forms={forms} look={takenLook} />}
    </SemesterPage>
  );
}

/**
 * The card gets a list of one grade. A course without a result, or with an empty letter grade,
 * gives undefined rather than a list with an empty entry.
 */
const takenLook = ({ diemHpSvHk }: ProgrammeCourse) => ({
  grades: diemHpSvHk?.diemChu ? [diemHpSvHk.diemChu] : undefined,
});
