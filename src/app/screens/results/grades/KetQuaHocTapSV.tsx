/*
 * Shows a lecturer the students of a class as table rows, with a column for each part of the
 * grade. Students, assessment forms and syllabus weights are fetched together, and the columns are
 * built from the latter two. Without an answer for the students there is nothing to show, while
 * missing forms or weights leave the table standing under a notice with a retry. Searching filters
 * the loaded students by name.
 */
import { StyleSheet, View } from 'react-native';

import { scoreRows } from '@/common/components/courses/scoreRows';
import { Loaded } from '@/common/components/load/Loaded';
import { PullToReload } from '@/common/components/load/PullToReload';
import { useLoad } from '@/common/components/load/useLoad';
import { PersonRow } from '@/common/components/people/PersonRow';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { ItemInfor } from '@/common/components/table/ItemInfor';
import { type Column, Table } from '@/common/components/table/Table';
import { ETrangThaiThi } from '@/core/constants/exams';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { matchesSearch } from '@/core/utils/text';
import { recordOf, rowsOf } from '@/network/calls/answers';
import { gvGetDiemSVLopTC } from '@/network/calls/results';
import { getDeCuongHocPhan, getHinhThucDanhGia } from '@/network/calls/syllabi';
import type { CreditClass } from '@/network/records/classes';
import type { StudentGrade } from '@/network/records/results';
import type { AssessmentForm, AssessmentWeights } from '@/network/records/syllabi';
import { Text } from '@/platform/kit/Text';

/** What the students of a class have reached in each part of the grade, for their lecturer. */
export default function KetQuaHocTapSV({ route: { params } }: ScreenProps<'KETQUAHOCTAPSV'>) {
  const search = useListSearch(translate('tavlo:Enter_student_name'));
  const load = useLoad(() => loadGrades(params.infoClass), [params.infoClass]);
  return (
    <ScreenFrame title={translate('tavlo:Grade')} search={search}>
      <Loaded of={load} isEmpty={({ students }) => !students.length}>
        {({ students, columns, hasAllColumns }) => {
          // Filtered after the check for emptiness, which looks at all students: a search without
          // matches still shows the table, with a count of 0.
          const found = students.filter(({ sinhVien }) => matchesSearch(sinhVien?.ten, search.typed));
          return (
            <>
              {!hasAllColumns && <NotLoaded atEdge what="Điểm thành phần" onRetry={load.reload} />}
              <Text fontSize="sm" style={styles.count}>
                {`${found.length} ${translate('tavlo:Student').toLowerCase()}`}
              </Text>
              <Table fillsScreen columns={columns} rows={found} refreshControl={<PullToReload of={load} />} />
            </>
          );
        }}
      </Loaded>
    </ScreenFrame>
  );
}

async function loadGrades({ _id, deCuong, hocPhan }: CreditClass) {
  // The syllabus of the class itself goes before the current one of the course, and an empty id
  // counts as none.
  const syllabusId = deCuong?.deCuongId || hocPhan?.deCuongHienTaiId;
  // For the weights, null says that there is no syllabus to ask for, and undefined that asking
  // brought no answer.
  const [students, forms, weights] = await Promise.all([
    rowsOf(gvGetDiemSVLopTC(_id)),
    rowsOf(getHinhThucDanhGia()),
    syllabusId ? recordOf(getDeCuongHocPhan(syllabusId)) : null,
  ]);
  // An empty list of students is truthy and goes on to the screen's own check, whereas undefined
  // is returned as it is. Null weights don't count as missing columns, since a retry couldn't
  // bring any.
  return students && { students, columns: columnsOf(forms, weights), hasAllColumns: !!forms && weights !== undefined };
}

/**
 * The name and the exam ban frame the score columns. They are there even without forms, which
 * default to an empty list.
 */
const columnsOf = (forms: AssessmentForm[] = [], weights?: AssessmentWeights | null): Column<StudentGrade>[] => [
  {
    title: translate('tavlo:Fullname'),
    width: 175,
    cell: ({ sinhVien }) => (
      <View style={styles.student}>
        <PersonRow isSmall name={sinhVien?.ten} code={sinhVien?.ma} photo={sinhVien?.anhDaiDienUrl} />
      </View>
    ),
  },
  ...scoreRows(forms, weights ?? undefined).map(({ name, weight, field }) => ({
    title: `${name} (${weight}%)`,
    width: 80,
    // The row's field completes the property name: field 2 reads diemThanhPhan2.
    cell: ({ diemHpSvHk }: StudentGrade) => diemHpSvHk?.[`diemThanhPhan${field}`],
  })),
  {
    title: translate('tavlo:Khong_du_DKDT'),
    width: 80,
    // Any other state, or no grade record at all, leaves the cell empty.
    cell: ({ diemHpSvHk }) => <ItemInfor content={diemHpSvHk?.trangThaiThi === ETrangThaiThi.CAM_THI ? '❌' : ''} />,
  },
];

const styles = StyleSheet.create({
  count: { marginHorizontal: WIDTH(16), marginVertical: HEIGHT(12), textAlign: 'right' },
  student: { alignSelf: 'stretch', paddingHorizontal: WIDTH(8) },
});
