/*
 * Lists the classes of the plan with their state, expected fee and obstacle, and adds up credits
 * and fees. The list belongs to the caller; the only state here is the class whose details are
 * open. Taking out a pick goes up through onRemove, and the rows and totals follow from the list
 * that comes back. The same list is handed to the timetable preview.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type DetailRow, ModalChiTietNhanSu } from '@/common/components/rows/ModalChiTietNhanSu';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ColorTrangThaiDangKyTinChi } from '@/core/constants/courseRegistration';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { formatVND, knownVND, sum } from '@/core/utils/numbers';
import { WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import type { TuitionFeeLevels } from '@/network/records/courseRegistration';
import { Badge } from '@/platform/kit/Badge';
import { Button } from '@/platform/kit/Button';
import { IconButton } from '@/platform/kit/IconButton';
import { Text } from '@/platform/kit/Text';

import { LabelBox } from './LabelBox';
import { NumberedRow } from './NumberedRow';
import { type ChosenClass, isPicked, obstacleTexts, obstacleTo, tinhHocPhi } from './plan';
import { NO_SCHEDULE, renderLich } from './renderLich';

type Props = {
  /**
   * Registered and picked classes together. Rows are numbered in this order, and obstacles are
   * looked for within this list.
   */
  listLHPRegistered: ChosenClass[];
  /** Missing when it couldn't be loaded. */
  mucThuMe?: TuitionFeeLevels | null;
  /**
   * Offered only when the fees are missing, though the planner reloads its whole plan with it.
   */
  onRetry: () => unknown;
  /**
   * Called for picks only, as the dialogue of a registered class has no button to take it out.
   */
  onRemove: (removed: ChosenClass) => void;
};

/** The classes of the plan, and what they come to. */
export function DanhSachSelect({ listLHPRegistered, mucThuMe, onRetry, onRemove }: Props) {
  // Holds the class itself and not its _id, so an open dialogue keeps showing what was pressed
  // even if the list changes meanwhile.
  const [shown, setShown] = useState<ChosenClass>();
  // Null and undefined both mean a calculation without prices, but they part again in the total:
  // undefined shows '--' with a retry, while null, where there are no levels to be had, shows the
  // formatted sum.
  const fees = listLHPRegistered.map((chosen) => tinhHocPhi(chosen, mucThuMe ?? undefined));
  // A class without a number of credits counts as 0, so 3, unknown and 2 make 5.
  const credits = listLHPRegistered.map(({ hocPhan }) => hocPhan?.soTinChi ?? 0);
  return (
    <>
      <LabelBox label={'Danh sách lớp tín chỉ\nđã đăng ký / đã chọn'} />
      {listLHPRegistered.map((chosen, i) => (
        <NumberedRow
          key={chosen._id}
          number={i + 1}
          course={chosen.hocPhan}
          right={<Badge scheme={ColorTrangThaiDangKyTinChi[chosen.trangThai]}>{chosen.trangThai}</Badge>}
          onPress={() => setShown(chosen)}
        >
          <Text fontSize="xs" color="primary.500">
            {translate('tavlo:Hoc_phi_du_kien')}: {knownVND(fees[i]) ?? '--'}
          </Text>
          <Obstacle chosen={chosen} plan={listLHPRegistered} />
        </NumberedRow>
      ))}
      {!listLHPRegistered.length && <ItemTrong />}
      <Text>
        {translate('tavlo:Tong_so_tin_chi')}:{' '}
        <Text fontWeight="800" color="red.600">
          {`${sum(credits)} ${translate('tavlo:Credits')}`}
        </Text>
      </Text>
      <Text>
        {translate('tavlo:Hoc_phi_du_kien')}:{' '}
        <Text fontWeight="800">{mucThuMe === undefined ? '--' : formatVND(sum(fees))}</Text>
      </Text>
      {mucThuMe === undefined && <NotLoaded what="Mức thu học phí" onRetry={onRetry} />}
      <View style={styles.buttons}>
        <IconButton
          accessibilityLabel={translate('tavlo:Expected_class_schedule')}
          icon={<VectorIcon icon="calendar" size={WIDTH(28)} color="black" />}
          onPress={() => navigateScreen(APP_SCREEN.XEMTRUOCLICHLTC, { listMonHoc: listLHPRegistered })}
        />
        <Button isDisabled width={WIDTH(287)}>
          {translate('tavlo:Register')}
        </Button>
      </View>

      <ModalChiTietNhanSu
        isVisible={!!shown}
        closeButton={() => setShown(undefined)}
        missing="--"
        data={shown ? detailsOf(shown, mucThuMe) : []}
      >
        {shown && isPicked(shown) && (
          <Button
            variant="outline"
            alignSelf="center"
            onPress={() => {
              // The dialogue has to be closed here, because it depends on this state and not on
              // the list: it would stay open on a class that has left the plan. The next line can
              // still use the class, since setting state doesn't change the constant of this
              // render.
              setShown(undefined);
              onRemove(shown);
            }}
          >
            Bỏ chọn lớp này
          </Button>
        )}
      </ModalChiTietNhanSu>
    </>
  );
}

/** Says why a picked class can't be had any more. */
function Obstacle({ chosen, plan }: { chosen: ChosenClass; plan: readonly ChosenClass[] }) {
  // Only picks are checked; a registered class is the student's already, whatever its seats or
  // state are now. The plan passed in contains the pick itself, so obstacleTo must not take a
  // class for an obstacle to itself.
  const obstacle = isPicked(chosen) && obstacleTo(chosen, plan);
  return (
    !!obstacle && (
      <Text fontSize="xs" fontWeight="500" color="red.600">
        {obstacleTexts[obstacle]}
      </Text>
    )
  );
}

/**
 * Values that aren't known stay undefined, for which the dialogue is given '--'. The schedule
 * brings its own text instead. The fee comes from the same calculation as in the list, so row and
 * dialogue agree.
 */
const detailsOf = (shown: ChosenClass, mucThuMe: Props['mucThuMe']): DetailRow[] => [
  { label: 'Tên học phần', value: shown.hocPhan?.ten },
  { label: 'Mã học phần', value: shown.hocPhan?.ma },
  { label: 'Thứ tự lớp', value: shown.soThuTuLop },
  { label: translate('tavlo:Number_of_credits'), value: shown.hocPhan?.soTinChi },
  { label: 'Thông tin chi tiết', value: renderLich(shown) ?? NO_SCHEDULE, mutiline: true },
  { label: 'Mã khoá ngành', value: shown.maKhoaNganh },
  {
    label: translate('tavlo:Hoc_phi_du_kien'),
    value: knownVND(tinhHocPhi(shown, mucThuMe ?? undefined)),
  },
];

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
