/*
 * Lists a student's grades by semester and opens a modal with the details of a pressed course. The
 * chosen major goes into the request, while the search text only filters rows that are already
 * here, so typing asks the server for nothing. A press first fetches the syllabus weights and then
 * sets the state that brings up the modal; closing it clears that state.
 */
import { useCallback, useMemo, useState } from 'react';
import { type ListRenderItem, StyleSheet } from 'react-native';

import { GradeModal } from '@/common/components/courses/GradeModal';
import { MajorFrame } from '@/common/components/courses/MajorFrame';
import { SubjectCard } from '@/common/components/courses/SubjectCard';
import { useMajors } from '@/common/components/courses/useMajors';
import { PagedList } from '@/common/components/list/PagedList';
import { evenWithout } from '@/common/components/load/allOf';
import { converted, useLoad } from '@/common/components/load/useLoad';
import { useListSearch } from '@/common/components/search/useListSearch';
import { translate } from '@/core/i18n/translate';
import { groupBy } from '@/core/utils/records';
import { HEIGHT } from '@/core/utils/sizing';
import { matchesSearch } from '@/core/utils/text';
import { recordOf, rowsOf } from '@/network/calls/answers';
import { sinhVienGetDiemMonHocTheoKy } from '@/network/calls/results';
import { getDeCuongHocPhan, getHinhThucDanhGia } from '@/network/calls/syllabi';
import type { SemesterGrade } from '@/network/records/results';
import type { AssessmentWeights } from '@/network/records/syllabi';
import { Heading } from '@/platform/kit/Text';

import { CardGrid } from '../CardGrid';

/**
 * A key and its rows as they come out of groupBy. Grades whose semester has no name share the
 * undefined key and are headed "--".
 */
type Semester = [name: string | undefined, courses: SemesterGrade[]];

/** All grades of a student, semester by semester. */
export default function KetQuaHocTapMain() {
  const majors = useMajors();
  const search = useListSearch(translate('tavlo:Nhap_ten_mon_hoc'));
  const majorCode = majors.chosen?.ma;
  // Depends on the major code. Without one the condition is empty, and the request isn't narrowed
  // to a major.
  const grades = useLoad(
    () => rowsOf(sinhVienGetDiemMonHocTheoKy({ condition: majorCode ? { maKhoaNganh: majorCode } : {} })),
    [majorCode],
    { after: evenWithout(majors) },
  );
  // Needed by the modal alone, which is handed the load itself and not just its rows.
  const forms = useLoad(() => rowsOf(getHinhThucDanhGia()), []);
  // Rows of the earlier load stand in for as long as there is no current data.
  const all = grades.data ?? grades.earlier;
  // Stays undefined while there are no rows to search, which is different from the empty list that
  // a search without matches gives.
  const semesters = useMemo(() => {
    const found = all?.filter(({ hocPhan }) => matchesSearch(hocPhan?.ten, search.typed));
    return found && [...groupBy(found, ({ hocKy }) => hocKy?.ten)];
  }, [all, search.typed]);

  // Grade and weights are set in one go, so the modal can't show a course beside the weights of
  // another.
  const [shown, setShown] = useState<{ grades: SemesterGrade; weights?: AssessmentWeights }>();
  const [isOpening, setIsOpening] = useState(false);
  // The modal opens in any case once the answer is there: a course without a syllabus id skips the
  // request, and a null record becomes undefined like a missing one.
  const open = useCallback(async (grades: SemesterGrade) => {
    const syllabusId = grades.hocPhan?.deCuongHienTaiId;
    setIsOpening(true);
    const weights = syllabusId ? await recordOf(getDeCuongHocPhan(syllabusId)) : undefined;
    setIsOpening(false);
    setShown({ grades, weights: weights ?? undefined });
  }, []);
  // The same function each time, so that a press doesn't draw all cards again.
  const renderSemester = useCallback<ListRenderItem<Semester>>(
    ({ item }) => <SemesterCards semester={item} onOpen={open} />,
    [open],
  );

  return (
    <MajorFrame title={translate('tavlo:Grade')} majors={majors} search={search} loading={isOpening}>
      <PagedList
        list={converted(grades, semesters)}
        keyExtractor={([semester]) => semester}
        renderItem={renderSemester}
      />
      {shown && (
        <GradeModal
          {...shown}
          name={shown.grades.hocPhan?.ten}
          credits={shown.grades.hocPhan?.soTinChi}
          forms={forms}
          missingWeight={0}
          isVisible
          closeButton={() => setShown(undefined)}
        />
      )}
    </MajorFrame>
  );
}

type CardsProps = { semester: Semester; onOpen: (grade: SemesterGrade) => Promise<void> };

/**
 * A grade without an _id takes its position within the semester as its key.
 */
const SemesterCards = ({ semester: [name, courses], onOpen }: CardsProps) => (
  <>
    <Heading fontSize="md" style={styles.semester}>
      {name ?? '--'}
    </Heading>
    <CardGrid>
      {courses.map((grade, i) => (
        <SubjectCard
          key={grade._id ?? i}
          name={grade.hocPhan?.ten}
          credits={grade.hocPhan?.soTinChi}
          grades={[grade.diemChu]}
          onPress={() => void onOpen(grade)}
        />
      ))}
    </CardGrid>
  </>
);

const styles = StyleSheet.create({ semester: { marginTop: HEIGHT(4), marginBottom: HEIGHT(12) } });
