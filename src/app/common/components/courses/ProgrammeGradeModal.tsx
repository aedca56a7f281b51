import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { gradeBands } from '@/core/utils/grades';
import { recordOf } from '@/network/calls/answers';
import { getDeCuongHocPhan } from '@/network/calls/syllabi';
import type { CourseGrade, ProgrammeCourse } from '@/network/records/results';

import { useLoad } from '../load/useLoad';
import { type FormsLoad, GradeModal } from './GradeModal';
import { knownOf } from './scoreRows';

type Props = {
  /** Open while there is one. */
  course?: ProgrammeCourse;
  forms: FormsLoad;
  closeButton: () => void;
};

/** The grades of a programme's course, weighed by its syllabus, which it can open. One serves all cards of a list. */
export const ProgrammeGradeModal = ({ course, ...props }: Props) =>
  course && <OpenModal key={course._id} course={course} {...props} />;

/** Of several attempts, the best one that was passed: nobody knows whether the newest comes first or last. */
function countingGrade({ lichSuDiem = [], diemHpSvHk }: ProgrammeCourse) {
  const passed = lichSuDiem.filter(({ diemChu }) => diemChu && diemChu !== 'F');
  return passed.sort((a, b) => markOf(a) - markOf(b)).at(-1) ?? lichSuDiem.at(-1) ?? diemHpSvHk;
}

/** The total may be missing, but what was passed has a letter. */
const markOf = ({ diemTongKet, diemChu }: CourseGrade) =>
  diemTongKet || (gradeBands.find(({ letter }) => letter === diemChu)?.from ?? 0);

function OpenModal({ course, forms, closeButton }: Props & { course: ProgrammeCourse }) {
  const syllabusId = course.lopHocPhan?.deCuong?.deCuongId;
  const { data: weights } = useLoad(
    async () => (syllabusId ? recordOf(getDeCuongHocPhan(syllabusId)) : null),
    [syllabusId],
  );
  return (
    <GradeModal
      name={course.hocPhan?.ten ?? course.ten}
      credits={course.soTinChi}
      specialisation={course.chuyenNganh?.ten}
      forms={forms}
      weights={weights ?? undefined}
      grades={knownOf(countingGrade(course))}
      isVisible
      closeButton={closeButton}
    >
      <BaseButtonNB
        marginTop={0}
        title={translate('tavlo:De_cuong_chi_tiet')}
        onPress={() => {
          closeButton();
          navigateScreen(APP_SCREEN.DECUONGHOCPHAN, { dataTienTrinh: course });
        }}
      />
    </GradeModal>
  );
}
