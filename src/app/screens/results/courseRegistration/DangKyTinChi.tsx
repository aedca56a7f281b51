/*
 * Shows a student's registered classes for the semester chosen at the top. The choice feeds the
 * load, which runs again when its value changes, and the loaded list goes both to the cards and,
 * through the header button, to the schedule screen. That screen is handed the classes rather than
 * the semester, so the button depends on the load.
 */
import { StyleSheet, View } from 'react-native';

import { ListCard } from '@/common/components/cards/ListCard';
import { SelectHocKy, useSemester } from '@/common/components/filters/SelectHocKy';
import { PagedList } from '@/common/components/list/PagedList';
import { useLoad } from '@/common/components/load/useLoad';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { LoaiHocPhanDangKyTinChi } from '@/core/constants/courseRegistration';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { withCode } from '@/core/utils/text';
import { recordIfAny, rowsOf } from '@/network/calls/answers';
import { getDSMonHocByHK } from '@/network/calls/courseRegistration';
import type { ClassRegistration } from '@/network/records/courseRegistration';
import { Text } from '@/platform/kit/Text';

/** The classes for which a student is registered in a semester. */
export default function DangKyTinChi() {
  // Shared by the selector and the load below, so that both work with the same semester.
  const semester = useSemester();
  // Without a semester the result is an empty list and no request is made. `after` ties this load
  // to that of the semesters, on which it depends.
  const classes = useLoad(
    async () => (semester.value ? rowsOf(recordIfAny(getDSMonHocByHK(semester.value))) : []),
    [semester.value],
    { after: semester },
  );
  // Undefined while there is no result, which hides the header button. An empty list is truthy, so
  // a semester without classes still has the button.
  const { data: listMonHoc } = classes;
  return (
    <ScreenFrame
      title={translate('tavlo:Course_registration_results')}
      // Shows once the classes are there: the schedule gets them when it opens, and would stay empty.
      right={
        listMonHoc && (
          <HeaderButton
            icon="calendar"
            label={translate('tavlo:Expected_class_schedule')}
            onPress={() => navigateScreen(APP_SCREEN.LICHHOCTINCHI, { listMonHoc })}
          />
        )
      }
    >
      <SelectHocKy choice={semester} />
      <PagedList
        list={classes}
        keyExtractor={({ lopHocPhanId }) => lopHocPhanId}
        renderItem={({ item }) => <ItemMonHoc data={item} />}
      />
    </ScreenFrame>
  );
}

/**
 * The class and its course may be missing from a registration: its numbers and an unknown kind
 * then show as "--", and the credits as 0.
 */
const ItemMonHoc = ({ data: { lopHocPhan, loai = '' } }: { data: ClassRegistration }) => (
  <ListCard title={withCode(lopHocPhan?.hocPhan?.ten, lopHocPhan?.hocPhan?.ma)}>
    <View style={styles.line}>
      <Text fontSize="xs" color="gray.500">
        TT lớp: {lopHocPhan?.soThuTuLop ?? '--'}
      </Text>
      <Text fontSize="xs" color="gray.500">
        TT nhóm: {lopHocPhan?.soThuTuNhom ?? '--'}
      </Text>
    </View>
    <View style={styles.line}>
      <Text fontSize="sm" color="primary.500">
        {lopHocPhan?.hocPhan?.soTinChi ?? 0} {translate('tavlo:Credits')}
      </Text>
      <Text fontSize="sm" color="gray.500">
        {LoaiHocPhanDangKyTinChi[loai] ?? '--'}
      </Text>
    </View>
  </ListCard>
);

const styles = StyleSheet.create({ line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 } });
