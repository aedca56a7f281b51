/*
 * Shows the courses that the student can choose from, once the plan's standing allows it. The
 * outer component settles the cases without a list; the inner one reads the courses of the chosen
 * programme page by page and marks those that are in the plan. Pressing a course opens its detail
 * screen, which gets a callback, and a class picked there travels through it back to the planner.
 */
import { type ComponentProps, useState } from 'react';
import { type NativeScrollEvent, ScrollView, StyleSheet } from 'react-native';

import { SingleSelect } from '@/common/components/fields/SingleSelect';
import { usePagedList } from '@/common/components/list/usePagedList';
import { StandIn } from '@/common/components/load/StandIn';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { LoadMore } from '@/common/components/screen/LoadMore';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ETrangThaiSinhVienDKTinChi } from '@/core/constants/courseRegistration';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { useMounted } from '@/core/utils/hooks';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import { rowsOf } from '@/network/calls/answers';
import { getDSHocPhan } from '@/network/calls/courseRegistration';
import type { RegistrationCourse } from '@/network/records/courseRegistration';
import { Text } from '@/platform/kit/Text';

import { LabelBox } from './LabelBox';
import type { Plan } from './loadPlan';
import { NumberedRow } from './NumberedRow';
import { type ChosenClass, isPicked, type PickedClass } from './plan';

type ListProps = {
  plan: Plan;
  listLHPRegistered: ChosenClass[];
  /**
   * Receives the pick with the programme under which it was found already added.
   */
  onChangeLHP: (picked: PickedClass) => void;
  onRetry: () => unknown;
};

/** The courses that are open to the student, or why none are. */
export function ThongTinDangKyTinChi(props: ListProps) {
  const { plan, onRetry } = props;
  const { standing } = plan;
  // The strict comparisons keep two cases apart: undefined is a failed load and offers a retry,
  // null is a certain answer that there is nothing. Both must be dealt with before standing is
  // taken apart below.
  if (standing === undefined) return <NotLoaded what="Đợt đăng ký tín chỉ" onRetry={onRetry} />;
  if (standing === null) return <ItemTrong content={'Không có đợt đăng ký tín chỉ\ntrong học kỳ này !'} />;
  const { trangThaiSvDangKyTinChi: state, ghiChu } = standing;
  // The state is itself a text that can be shown. Filtering leaves out a missing note, so no empty
  // line follows it.
  if (state === ETrangThaiSinhVienDKTinChi.KHONG_DUOC_DK) {
    return <ItemTrong content={[state, ghiChu].filter(Boolean).join('\n')} />;
  }
  return <OpenCourses {...props} />;
}

function OpenCourses({ plan, listLHPRegistered, onChangeLHP, onRetry }: ListProps) {
  // The value goes into the request for courses and into each pick made under it, so it has to be
  // one that the server knows.
  const [maChuongTrinh, setMaChuongTrinh] = useState('lop_hanh_chinh');
  // Another semester or programme changes the keys and so starts a different list.
  const courses = usePagedList(
    (page, limit) => rowsOf(getDSHocPhan(plan.maHocKy, maChuongTrinh, { page, limit, condition: {} })),
    [plan.maHocKy, maChuongTrinh],
  );
  // With the page, the courses are read anew. They keep their place.
  useMounted(() => {
    // A silent reload leaves the rows on the screen. If a read is under way already, no second one
    // is started.
    if (!courses.isLoading) void courses.reload({ silent: true });
  }, [plan]);
  // While a new list is on its way the earlier rows stay, dimmed and closed to touch, so that
  // nobody opens a course of the former choice.
  const rows = courses.data ?? courses.earlier;
  return (
    <>
      <LabelBox label="Thông tin đăng ký" />
      <SingleSelect
        name="Thông tin đăng ký"
        data={[
          { label: 'Lớp theo kế hoạch giảng dạy', value: 'lop_hanh_chinh' },
          { label: 'Theo chương trình đào tạo', value: 'khoa-nganh' },
          ...(plan.majors?.khoaNganhPhu ? [{ label: 'Theo chương trình ngành 2', value: 'khoa-nganh-2' }] : []),
          { label: 'Tất cả học phần', value: 'tat-ca' },
        ]}
        defaultValue={maChuongTrinh}
        onChangeValue={setMaChuongTrinh}
      />
      {plan.majors === undefined && <NotLoaded what="Ngành học của bạn" onRetry={onRetry} />}
      <ScrollView
        // Another choice starts at its first course.
        key={maChuongTrinh}
        nestedScrollEnabled
        style={[styles.list, !!courses.earlier && styles.outdated]}
        contentContainerStyle={styles.rows}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          // Scrolling reports its position many times. After a failed page it must not ask again
          // by itself, or every movement would repeat the request; the retry below the rows does
          // that instead.
          if (isNearEnd(nativeEvent) && !courses.hasMoreFailed) void courses.loadMore();
        }}
      >
        {rows?.length ? (
          rows.map((course, i) => (
            <CourseRow
              key={course._id ?? course.ma ?? i}
              number={i + 1}
              course={course}
              chosen={listLHPRegistered.find(({ maHocPhan }) => maHocPhan === course.ma)}
              onPress={() =>
                navigateScreen(APP_SCREEN.CHITIETHOCPHAN, {
                  data: course,
                  maHocKy: plan.maHocKy,
                  maChuongTrinh,
                  listLHPRegistered,
                  // Detail screen and plan both use the class, but only this list knows the
                  // programme. It is added last, so it wins over one the class may bring along.
                  onChangeLHP: (picked) => onChangeLHP({ ...picked, maChuongTrinh }),
                })
              }
            />
          ))
        ) : (
          <StandIn for={courses} />
        )}
        {courses.isLoadingMore && <LoadMore />}
        {courses.hasMoreFailed && <NotLoaded what="Các học phần tiếp theo" onRetry={courses.loadMore} />}
      </ScrollView>
    </>
  );
}

/**
 * Takes the types of number and onPress from NumberedRow, so the two can't drift apart.
 */
type RowProps = Pick<ComponentProps<typeof NumberedRow>, 'number' | 'onPress'> & {
  course: RegistrationCourse;
  /**
   * The class of this course that is in the plan, whether registered or picked; it is found by the
   * course's code.
   */
  chosen?: ChosenClass;
};

/**
 * NumberedRow has no use for chosen itself, so it is split off here and turned into the greying
 * and the line below the credits.
 */
const CourseRow = ({ chosen, ...row }: RowProps) => (
  <NumberedRow
    {...row}
    isMarked={!!chosen}
    right={<VectorIcon icon="arrow_right_1" size={WIDTH(20)} color="#848A95" />}
  >
    {chosen && (
      <Text fontSize="xs" fontWeight="500">
        {isPicked(chosen) ? 'Đã chọn' : 'Đã đăng ký'} lớp {chosen.soThuTuLop ?? '--'}
      </Text>
    )}
  </NumberedRow>
);

/**
 * True when less than half a view is left below. With a view of 400 and a content of 1000, that is
 * beyond an offset of 400: 400 + 600 is just 1000.
 */
const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentOffset.y + 1.5 * layoutMeasurement.height > contentSize.height;

/**
 * The negative margin of the list and the equal padding of its rows cancel out: the cards stay in
 * line with the page, while their shadows have room inside the clipped area.
 */
const styles = StyleSheet.create({
  list: { maxHeight: HEIGHT(400), marginHorizontal: -WIDTH(16) },
  // Room for the cards' shadows.
  rows: { gap: HEIGHT(8), paddingHorizontal: WIDTH(16), paddingVertical: HEIGHT(4) },
  outdated: { opacity: 0.5, pointerEvents: 'none' },
});
