/*
 * Previews the timetable of the plan, with registered and picked classes side by side. The
 * sessions are flattened and grouped by day, and ScheduleFrame says which day is chosen. Unlike a
 * list of all days, only that day's sessions are drawn.
 */
import { useMemo } from 'react';

import { sectionsOf } from '@/common/components/calendar/sections';
import { Card } from '@/common/components/cards/Card';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { PageScroll } from '@/common/components/screen/PageScroll';
import type { ScreenProps } from '@/core/navigation/screens';

import { type ChosenClass, sessionDay } from './plan';
import { ScheduleFrame } from './ScheduleFrame';
import { type NamedSession, SessionLine } from './SessionLine';

/**
 * Merges this screen's params into the shared interface that types navigation.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    XEMTRUOCLICHLTC: { listMonHoc: readonly ChosenClass[] };
  }
}

/** The timetable that the planned classes would make, day by day. */
export default function XemTruocLichLTC({ route: { params } }: ScreenProps<'XEMTRUOCLICHLTC'>) {
  // The memo keeps the sections the same array until other classes are passed, which spares the
  // frame new marks.
  const sections = useMemo(() => {
    // A chosen class has its timetable at the top level, with no lopHocPhan around it. One without
    // a timetable adds nothing.
    const sessions = params.listMonHoc.flatMap(({ thoiKhoaBieuList, hocPhan, ten }) =>
      (thoiKhoaBieuList ?? []).map((session) => ({ ...session, name: hocPhan?.ten, code: ten })),
    );
    return sectionsOf(sessions, sessionDay);
  }, [params.listMonHoc]);
  // The frame's setter is left unused, since content that shows a single day has no other day to
  // report.
  return (
    <ScheduleFrame sections={sections}>
      {(day) => (
        <PageScroll>
          <Sessions sessions={sections.find(({ title }) => title === day)?.data} />
        </PageScroll>
      )}
    </ScheduleFrame>
  );
}

/**
 * A day without sessions has no section, so undefined arrives here and the empty notice is shown.
 */
const Sessions = ({ sessions }: { sessions?: readonly NamedSession[] }) =>
  sessions ? (
    <Card>
      {sessions.map((session) => (
        <SessionLine key={session._id} session={session} />
      ))}
    </Card>
  ) : (
    <ItemTrong />
  );
