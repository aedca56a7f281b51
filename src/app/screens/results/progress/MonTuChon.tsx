/*
 * Shows the courses inside one elective group, which arrives whole as a route parameter; only the
 * grading forms are loaded here, for the grades that a card opens.
 */
import { useLoad } from '@/common/components/load/useLoad';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import type { ScreenProps } from '@/core/navigation/screens';
import { rowsOf } from '@/network/calls/answers';
import { getHinhThucDanhGia } from '@/network/calls/syllabi';
import type { ProgrammeCourse } from '@/network/records/results';

import { plannedLook, ProgrammeCards } from './ProgrammeCards';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    MONTUCHON: { data: ProgrammeCourse };
  }
}

/** The courses among which a student chooses. */
export default function MonTuChon({ route: { params } }: ScreenProps<'MONTUCHON'>) {
  // The load is handed on as it is, so the cards don't wait for the forms.
  const forms = useLoad(() => rowsOf(getHinhThucDanhGia()), []);
  // A group without a list counts as empty. plannedLook gets no `openGroup` below, so a group
  // nested in this one has an undefined `onPress`, which replaces the card's own and leaves it
  // without a press.
  const courses = params.data.hocPhanCtdtList ?? [];
  return (
    <ScreenFrame title={params.data.ten ?? ''}>
      <PageScroll>
        {courses.length ? <ProgrammeCards courses={courses} forms={forms} look={plannedLook()} /> : <ItemTrong />}
      </PageScroll>
    </ScreenFrame>
  );
}
