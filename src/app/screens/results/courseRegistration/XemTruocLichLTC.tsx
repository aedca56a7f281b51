import { useMemo, useState } from 'react';

import { Calendar } from '@/common/components/calendar/Calendar';
import { marksOf, sectionsOf } from '@/common/components/calendar/sections';
import { Card } from '@/common/components/cards/Card';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { today } from '@/core/utils/days';

import type { ChosenClass } from './plan';
import { SessionLine } from './SessionLine';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    XEMTRUOCLICHLTC: { listMonHoc: readonly ChosenClass[] };
  }
}

/** The timetable that the planned classes would make, day by day. */
export default function XemTruocLichLTC({ route: { params } }: ScreenProps<'XEMTRUOCLICHLTC'>) {
  const sections = useMemo(() => {
    const sessions = params.listMonHoc.flatMap(({ thoiKhoaBieuList = [], hocPhan, ten }) =>
      thoiKhoaBieuList.map((session) => ({ ...session, name: hocPhan?.ten, code: ten })),
    );
    return sectionsOf(sessions, ({ ngay }) => ngay?.slice(0, 10));
  }, [params.listMonHoc]);
  const marks = useMemo(() => marksOf(sections), [sections]);
  const [day, setDay] = useState(sections[0]?.title ?? today());
  const [isOpen, setIsOpen] = useState(true);
  const shown = sections.find(({ title }) => title === day);
  return (
    <ScreenFrame title={translate('tavlo:Expected_class_schedule')}>
      <Calendar day={day} onDayChange={setDay} marks={marks} isOpen={isOpen} onOpenChange={setIsOpen} />
      <PageScroll>
        {shown ? (
          <Card>
            {shown.data.map((session) => (
              <SessionLine key={session._id} session={session} />
            ))}
          </Card>
        ) : (
          <ItemTrong />
        )}
      </PageScroll>
    </ScreenFrame>
  );
}
