import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import type { ScreenProps } from '@/core/navigation/screens';
import type { ProgrammeCourse } from '@/network/records/results';
import type { AssessmentForm } from '@/network/records/syllabi';

import { plannedLook, ProgrammeCards } from './ProgrammeCards';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    MONTUCHON: { data: ProgrammeCourse; hinhThucDanhGia: readonly AssessmentForm[] };
  }
}

/** The courses among which a student chooses. */
export default function MonTuChon({ route: { params } }: ScreenProps<'MONTUCHON'>) {
  const courses = params.data.hocPhanCtdtList ?? [];
  return (
    <ScreenFrame title={params.data.ten ?? ''}>
      <PageScroll>
        {courses.length ? (
          <ProgrammeCards courses={courses} forms={params.hinhThucDanhGia} look={plannedLook()} />
        ) : (
          <ItemTrong />
        )}
      </PageScroll>
    </ScreenFrame>
  );
}
