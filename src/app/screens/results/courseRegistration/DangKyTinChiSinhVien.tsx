/*
 * Lets a student choose a semester and put together a plan of classes for it. The semester decides
 * what loadPlan reads; wholePlan then joins the registered classes with the student's own picks,
 * and that one list feeds both the open courses and the list of chosen classes. Both children
 * report changes upwards, where they become new picks and so a new list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PeriodText } from '@/common/components/cards/PeriodText';
import { SelectHocKy, useSemester } from '@/common/components/filters/SelectHocKy';
import { LoadedPage } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { ModalChiTietNhanSu } from '@/common/components/rows/ModalChiTietNhanSu';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { IconButton } from '@/platform/kit/IconButton';
import { KitIcon } from '@/platform/kit/icons';

import { DanhSachSelect } from './DanhSachSelect';
import { loadPlan } from './loadPlan';
import { wholePlan, withPick } from './plan';
import { ThongTinDangKyTinChi } from './ThongTinDangKyTinChi';
import { usePicks } from './usePicks';

/** Which classes a student could take beside those of the semester. It only plans: nothing is registered from here. */
export default function DangKyTinChiSinhVien() {
  const semester = useSemester();
  // Keyed by the semester's value, so another choice loads another plan.
  const plan = useLoad(() => loadPlan(semester.value), [semester.value], { after: semester });
  // During a reload the semester's code comes from the earlier plan, which keeps the picks tied to
  // a semester while there is no new data. The second argument has no such fallback: it is the
  // current answer or undefined.
  const [picks, changePicks] = usePicks((plan.data ?? plan.earlier)?.maHocKy, plan.data);
  // The dialogue stays mounted while hidden, even with no semester chosen, hence the optional
  // chaining in its rows. Without a loaded period the last entry of its data is null or undefined
  // instead of a row.
  const [showsSemester, setShowsSemester] = useState(false);

  return (
    <ScreenFrame title={translate('tavlo:Course_registration')}>
      <View style={styles.semester}>
        <SelectHocKy choice={semester} width={WIDTH(295)} marginTop={0} />
        {semester.chosen && (
          <IconButton
            accessibilityLabel="Thông tin học kỳ"
            icon={<KitIcon name="info" size={24} />}
            onPress={() => setShowsSemester(true)}
          />
        )}
      </View>
      <LoadedPage of={plan}>
        {(loaded) => {
          // Joined anew on each render and never stored, so registrations that a reload brings
          // show up at once. Changes are passed as functions of the former picks, so two in a row
          // don't overwrite each other.
          const chosen = wholePlan(picks, loaded.registered);
          return (
            <>
              {loaded.period?.thoiGianBatDau && loaded.period.thoiGianKetThuc && (
                <PeriodText period={loaded.period} color="green.600" />
              )}
              <ThongTinDangKyTinChi
                plan={loaded}
                onRetry={plan.reload}
                listLHPRegistered={chosen}
                onChangeLHP={(picked) => changePicks((before) => withPick(before, picked))}
              />
              <DanhSachSelect
                listLHPRegistered={chosen}
                mucThuMe={loaded.fees}
                onRetry={plan.reload}
                onRemove={(removed) => changePicks((before) => before.filter(({ _id }) => _id !== removed._id))}
              />
            </>
          );
        }}
      </LoadedPage>
      <ModalChiTietNhanSu
        isVisible={showsSemester}
        closeButton={() => setShowsSemester(false)}
        missing="--"
        data={[
          { label: 'Tên học kỳ', value: semester.chosen?.ten },
          { label: 'Số tuần học', value: semester.chosen?.soTuan },
          { label: 'Thời gian bắt đầu học kỳ', value: formatDate(semester.chosen?.thoiGianBatDau) },
          plan.data?.period && { label: 'Tên đợt đăng ký tín chỉ', value: plan.data.period.ten },
        ]}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  semester: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: HEIGHT(16),
    paddingHorizontal: WIDTH(16),
  },
});
