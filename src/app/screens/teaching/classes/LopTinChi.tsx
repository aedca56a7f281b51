/*
 * Lists classes as cards, two in a row, for the chosen semester and major. The account's role
 * decides which call is made and whether a card shows a class code. Role, semester and major are
 * read by fetchPage and are also the dependencies of the paged list, so the two must stay in step.
 * A press on a card hands the class and the semester's code to the next screen.
 */
import { StyleSheet } from 'react-native';

import { MajorFrame } from '@/common/components/courses/MajorFrame';
import { SubjectCard } from '@/common/components/courses/SubjectCard';
import { useMajors } from '@/common/components/courses/useMajors';
import { SelectHocKy, useSemester } from '@/common/components/filters/SelectHocKy';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { allOf, evenWithout } from '@/common/components/load/allOf';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';
import { recordIfAny, rowsOf } from '@/network/calls/answers';
import { getLopTinChiGVTheoKyHoc, getLopTinChiSVTheoKyHoc } from '@/network/calls/classes';

/** The classes that somebody takes or teaches in one semester. */
export default function LopTinChi() {
  const { isStaff } = useAccount();
  const majors = useMajors();
  const semester = useSemester({ hasBegun: true });
  const maHocKy = semester.value;
  const maKhoaNganh = majors.chosen?.ma;

  const fetchPage = async (page: number, limit: number) => {
    // Without a semester there is nothing to ask for, so the page is empty and no request goes
    // out.
    if (!maHocKy) return [];
    const condition = { loai: 'C', maHocKy };
    // Only the students' call is narrowed by major; maKhoaNganh is undefined while no major is
    // chosen.
    const asked = isStaff
      ? getLopTinChiGVTheoKyHoc({ page, limit, condition })
      : getLopTinChiSVTheoKyHoc({ page, limit, condition: { ...condition, maKhoaNganh } });
    return rowsOf(recordIfAny(asked, page > 1));
  };
  // The list depends on the semester, but evenWithout keeps a failure of the majors from blocking
  // it: the classes of all majors are then listed.
  const classes = usePagedList(fetchPage, [isStaff, maHocKy, maKhoaNganh], {
    after: allOf(semester, evenWithout(majors)),
  });

  return (
    <MajorFrame title={translate('tavlo:Lop_tin_chi')} majors={majors}>
      <SelectHocKy choice={semester} />
      <PagedList
        list={classes}
        numColumns={2}
        columnWrapperStyle={styles.pair}
        renderItem={({ item }) => (
          <SubjectCard
            name={item.hocPhan?.ten}
            credits={item.stc ?? item.hocPhan?.soTinChi}
            classCode={isStaff ? item.maLop || item.ten || '--' : undefined}
            grades={item.diem?.diemChu ? [item.diem.diemChu] : undefined}
            onPress={() => navigateScreen(APP_SCREEN.CHITIETLOPTINCHI, { item, idKyHoc: maHocKy })}
          />
        )}
      />
    </MajorFrame>
  );
}

const styles = StyleSheet.create({ pair: { justifyContent: 'space-between' } });
