/*
 * Lists the classes of one course page by page and lets the student pick one, unless a class of
 * that course is already registered. The plan comes in through the params, and a pick goes back
 * through `onChangeLHP`; this screen sends nothing itself. The plan's entry for the course decides
 * which box is ticked and whether all are locked. Each other class is compared with the plan for
 * an obstacle, which colours its card, disables its box and gives the reason below.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { EColorLopDangKy } from '@/core/constants/courseRegistration';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import type { RegistrationClass, RegistrationCourse } from '@/network/records/courseRegistration';
import { Checkbox } from '@/platform/kit/Checkbox';
import { Text } from '@/platform/kit/Text';

import { type ChosenClass, isPicked, obstacleTexts, obstacleTo } from './plan';
import { NO_SCHEDULE, renderLich } from './renderLich';
import { classesOf } from './usePicks';

/**
 * Adds the params to the navigation's types. The callback among them is how a pick reaches the
 * screen that holds the plan.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    CHITIETHOCPHAN: {
      data: RegistrationCourse;
      maHocKy: string;
      maChuongTrinh: string;
      listLHPRegistered: readonly ChosenClass[];
      onChangeLHP: (picked: RegistrationClass) => void;
    };
  }
}

/** The classes of a course, of which the student picks one into the plan. */
export default function ChiTietHocPhan({ route: { params } }: ScreenProps<'CHITIETHOCPHAN'>) {
  const { data: course, maHocKy, maChuongTrinh, listLHPRegistered, onChangeLHP } = params;
  const chosen = listLHPRegistered.find(({ maHocPhan }) => maHocPhan === course.ma);
  // An entry of the plan that wasn't picked there is a registration, and its id locks the whole
  // list.
  const registered = chosen && !isPicked(chosen) ? chosen : undefined;
  // Kept in state so that the tick moves at once; it starts from the plan and isn't read from the
  // params again.
  const [pickedId, setPickedId] = useState(chosen?._id);
  const classes = usePagedList(
    (page, limit) => classesOf(maHocKy, maChuongTrinh, course.ma, { page, limit }),
    [maHocKy, maChuongTrinh, course.ma],
  );
  return (
    <ScreenFrame title={course.ten || '--'} subTitle={course.ma || '--'}>
      <PagedList
        list={classes}
        renderItem={({ item }) => (
          <ItemChiTietHocPhan
            data={item}
            isChosen={item._id === pickedId}
            registeredId={registered?._id}
            obstacle={item._id === registered?._id ? undefined : obstacleTo(item, listLHPRegistered)}
            onPick={() => {
              setPickedId(item._id);
              onChangeLHP(item);
            }}
          />
        )}
      />
    </ScreenFrame>
  );
}

type ItemProps = {
  data: RegistrationClass;
  isChosen: boolean;
  /** The class of the course for which the student is registered, if any: then none can be picked. */
  registeredId?: string;
  obstacle?: ReturnType<typeof obstacleTo>;
  onPick: () => void;
};

/**
 * `registeredId` and `obstacle` can both be set for another class of the course: the card then has
 * the obstacle's colour, but the text is about the registration.
 */
function ItemChiTietHocPhan({ data, isChosen, registeredId, obstacle, onPick }: ItemProps) {
  const schedule = renderLich(data);
  // The registration comes first, since it rules out every class of the course, whatever else
  // stands in the way.
  const reason = registeredId ? registeredText(data._id === registeredId) : obstacle && obstacleTexts[obstacle];
  return (
    <Card style={obstacle && { backgroundColor: EColorLopDangKy[obstacle] }}>
      <Checkbox isChecked={isChosen} isDisabled={!!registeredId || !!obstacle} hitSlop={12} onChange={onPick}>
        <View style={styles.texts}>
          <Text fontWeight="500">
            {translate('tavlo:Thu_tu_lop')}: {data.soThuTuLop ?? '--'}
          </Text>
          <Text fontSize="sm">
            {translate('tavlo:Number_of_students')}: {seatsText(data)}
          </Text>
          <Text fontSize="sm" italic={!schedule} color={schedule ? 'black' : 'gray.500'}>
            {schedule ?? NO_SCHEDULE}
          </Text>
        </View>
      </Checkbox>
      {reason && (
        <Text fontSize="xs" fontWeight="500" style={styles.reason}>
          {reason}
        </Text>
      )}
    </Card>
  );
}

/**
 * 38 of 40 gives "38/40 (còn 2 chỗ)". An overfull class, 42 of 40, shows 0 free places and not -2.
 * Without a maximum just the number of students is shown.
 */
const seatsText = ({ siSo = 0, siSoToiDa }: RegistrationClass) =>
  siSoToiDa === undefined ? siSo : `${siSo}/${siSoToiDa} (còn ${Math.max(0, siSoToiDa - siSo)} chỗ)`;

const registeredText = (isThisOne: boolean) =>
  isThisOne ? 'Bạn đã đăng ký lớp này' : 'Bạn đã đăng ký lớp khác của học phần';

const styles = StyleSheet.create({ texts: { flex: 1, gap: 4 }, reason: { marginLeft: 30 } });
