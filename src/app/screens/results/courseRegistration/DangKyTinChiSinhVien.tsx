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
import { type ChosenClass, withPick } from './plan';
import { ThongTinDangKyTinChi } from './ThongTinDangKyTinChi';

/** Which classes a student could take beside those of the semester. It only plans: nothing is registered from here. */
export default function DangKyTinChiSinhVien() {
  const semester = useSemester();
  const plan = useLoad(() => loadPlan(semester.value), [semester.value], { after: semester });
  const [shown, setShown] = useState(plan.data);
  const [chosen, setChosen] = useState<ChosenClass[]>([]);
  if (plan.data && shown !== plan.data) {
    setShown(plan.data);
    // What was picked before belongs to the plan from before.
    setChosen(plan.data?.registered ?? []);
  }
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
        {(loaded) => (
          <>
            {loaded.period?.thoiGianBatDau && loaded.period.thoiGianKetThuc && (
              <PeriodText period={loaded.period} color="green.600" />
            )}
            <ThongTinDangKyTinChi
              plan={loaded}
              onRetry={plan.reload}
              listLHPRegistered={chosen}
              onChangeLHP={(picked) => setChosen((before) => withPick(before, picked))}
            />
            <DanhSachSelect
              listLHPRegistered={chosen}
              mucThuMe={loaded.fees}
              onRemove={(removed) => setChosen((before) => before.filter((one) => one !== removed))}
            />
          </>
        )}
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
