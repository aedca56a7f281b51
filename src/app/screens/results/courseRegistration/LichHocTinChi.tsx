/*
 * Shows the sessions of the registered classes as a list of days below a calendar. The classes
 * arrive with the navigation params; their sessions are flattened, named after their course, put
 * in order of time and grouped by day. ScheduleFrame holds the chosen day, which DayList receives
 * and also sets as another day comes into view, so calendar and list move together.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { DayList, type DaySection } from '@/common/components/calendar/DayList';
import { sectionsOf } from '@/common/components/calendar/sections';
import { RowBoundary } from '@/common/components/screen/RowBoundary';
import type { ScreenProps } from '@/core/navigation/screens';
import { dayText } from '@/core/utils/days';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import type { ClassRegistration } from '@/network/records/courseRegistration';
import { Heading } from '@/platform/kit/Text';

import { sessionDay } from './plan';
import { ScheduleFrame } from './ScheduleFrame';
import { type NamedSession, SessionLine } from './SessionLine';

/**
 * Merges the params of this screen into the shared interface, from which ScreenProps takes their
 * type.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    LICHHOCTINCHI: { listMonHoc: readonly ClassRegistration[] };
  }
}

/** All sessions of the classes for which the student is registered. */
export default function LichHocTinChi({ route: { params } }: ScreenProps<'LICHHOCTINCHI'>) {
  // Choosing a day renders only the frame's content anew; the memo also keeps the sections the
  // same object when this screen itself renders again, and the frame's marks depend on that.
  const sections = useMemo(() => {
    // A registration without a class, or a class without a timetable, adds no sessions.
    const sessions = params.listMonHoc.flatMap(({ lopHocPhan }) =>
      (lopHocPhan?.thoiKhoaBieuList ?? []).map((session) => ({
        ...session,
        name: lopHocPhan?.hocPhan?.ten,
        code: lopHocPhan?.hocPhan?.ma,
      })),
    );
    // Compares the times as text, which is the order of time as long as they are written in one
    // ISO form. A session without a start counts as '' and comes first. Sorting in place is
    // harmless, as flatMap has made a new array.
    const inOrder = sessions.sort((a, b) => ((a.thoiGianBatDau ?? '') < (b.thoiGianBatDau ?? '') ? -1 : 1));
    return sectionsOf(inOrder, sessionDay);
  }, [params.listMonHoc]);
  return (
    <ScheduleFrame sections={sections}>
      {(day, setDay) => (
        <DayList sections={sections} day={day} onDayInView={setDay} renderDay={renderDay} rowHeight={58} />
      )}
    </ScheduleFrame>
  );
}

/**
 * Kept outside the component, so the list gets the same function on each render.
 */
const renderDay = ({ title, data }: DaySection<NamedSession>) => (
  <View style={styles.day}>
    <Heading fontSize="sm">{dayText(title)}</Heading>
    {data.map((session) => (
      <RowBoundary key={session._id} of={session}>
        <SessionLine session={session} />
      </RowBoundary>
    ))}
  </View>
);

const styles = StyleSheet.create({ day: { paddingTop: HEIGHT(16), paddingHorizontal: WIDTH(16) } });
