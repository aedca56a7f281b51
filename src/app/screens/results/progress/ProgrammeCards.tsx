import { type ComponentProps, useMemo, useState } from 'react';

import type { FormsLoad } from '@/common/components/courses/GradeModal';
import { ProgrammeGradeModal } from '@/common/components/courses/ProgrammeGradeModal';
import { SubjectCard } from '@/common/components/courses/SubjectCard';
import type { ProgrammeCourse } from '@/network/records/results';

import { CardGrid } from '../CardGrid';

type Look = Pick<ComponentProps<typeof SubjectCard>, 'grades' | 'onPress'>;
type Props = {
  courses: ProgrammeCourse[];
  forms: FormsLoad;
  /** The letters on each card, and what a press does if it isn't to open the grades. */
  look: (course: ProgrammeCourse) => Look;
};

export function ProgrammeCards({ courses, forms, look }: Props) {
  const [shown, setShown] = useState<ProgrammeCourse>();
  // A programme has many: they needn't be drawn again to show the grades of one.
  const cards = useMemo(
    () =>
      courses.map((course, i) => (
        <SubjectCard
          key={course._id ?? i}
          name={course.ten ?? course.hocPhan?.ten}
          credits={course.soTinChiTuChonPhaiHoc || course.soTinChi}
          onPress={() => setShown(course)}
          {...look(course)}
        />
      )),
    [courses, look],
  );
  return (
    <>
      <CardGrid>{cards}</CardGrid>
      <ProgrammeGradeModal course={shown} forms={forms} closeButton={() => setShown(undefined)} />
    </>
  );
}

/** A planned course with its attempts. A group of elective courses has none, and opens by itself where it can. */
export const plannedLook =
  (openGroup?: (group: ProgrammeCourse) => void) =>
  (course: ProgrammeCourse): Look =>
    course.loaiHocPhanCtdt === 'Tự chọn'
      ? { onPress: openGroup && (() => openGroup(course)) }
      : { grades: course.lichSuDiem?.map(({ diemChu }) => diemChu) ?? [] };
