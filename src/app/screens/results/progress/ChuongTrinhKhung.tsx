/*
 * Loads the programme of the first or second major and passes it through SemesterPage, which picks
 * the semester, to the function that draws the cards. Common courses come first, then each
 * specialisation under a heading that folds. The semester is applied before this split, so a
 * specialisation shows only its courses of that semester.
 */
import type { FormsLoad } from '@/common/components/courses/GradeModal';
import type { Majors } from '@/common/components/courses/useMajors';
import { evenWithout } from '@/common/components/load/allOf';
import { useLoad } from '@/common/components/load/useLoad';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { rowsOf } from '@/network/calls/answers';
import { getChuongTrinhKhung, getSongNganh } from '@/network/calls/results';

import { ItemChuyenNganh } from './ItemChuyenNganh';
import { plannedLook, ProgrammeCards } from './ProgrammeCards';
import { SemesterPage } from './SemesterPage';
import { isCommon, plannedSemesters, specialisationsOf } from './semesters';

type Props = { majors: Majors; forms: FormsLoad };

/** All courses of the programme, those of the specialisations apart. */
export function ChuongTrinhKhung({ majors, forms }: Props) {
  const { isSecond } = majors;
  // The two majors have separate calls, so `isSecond` is the dependency that loads again on a
  // switch. majors.test.tsx expects the programme to show even when the majors fail to load.
  const courses = useLoad(() => rowsOf(isSecond ? getSongNganh() : getChuongTrinhKhung()), [isSecond], {
    after: evenWithout(majors),
  });
  // Pressing a group of electives opens MONTUCHON with that group. Opening a course's grades
  // changes only the state of ProgrammeCards, so `look` stays the same there and the memoised
  // cards are kept.
  const look = plannedLook((data) => navigateScreen(APP_SCREEN.MONTUCHON, { data }));
  return (
    <SemesterPage
      courses={courses}
      semestersOf={plannedSemesters}
      allText={translate('tavlo:Toan_bo_chuong_trinh_dao_tao')}
    >
      {(planned) => (
        <>
          <ProgrammeCards courses={planned.filter(isCommon)} forms={forms} look={look} />
          {specialisationsOf(planned).map(([name, added]) => (
            <ItemChuyenNganh key={name} name={name}>
              <ProgrammeCards courses={added} forms={forms} look={look} />
            </ItemChuyenNganh>
          ))}
        </>
      )}
    </SemesterPage>
  );
}
