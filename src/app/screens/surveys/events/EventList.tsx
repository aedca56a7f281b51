/*
 * Shows one page-by-page list of events with a button for typing a code, and leads on to the
 * surveys that events ask for. The rows come from `useEvents`, which the parent calls, so that a
 * change made in one tab can renew the other tab too. Local state holds only the event whose
 * details are open and whether the code form shows. Both the details and the code form hand a
 * survey to the same function, which opens the survey screen.
 */
import { useState } from 'react';

import { AddPlus, endsAboveAddPlus } from '@/common/components/buttons/AddPlus';
import type { EventSurvey } from '@/common/components/events/sendEventCode';
import { PagedList } from '@/common/components/list/PagedList';
import { type PagedRows, usePagedList } from '@/common/components/list/usePagedList';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { rowsOf } from '@/network/calls/answers';
import { getSuKienDaThamGia } from '@/network/calls/events';
import type { EventAttendance, EventListKind } from '@/network/records/events';

import { ItemSuKienDaThamGia } from './ItemSuKienDaThamGia';
import { ModalThamGia } from './ModalThamGia';
import { ModalThongTinSk } from './ModalThongTinSk';

/** Somebody may come to an event more than once. */
const keyOf = ({ _id, idSuKien, thoiGian, thoiGianCheckIn }: EventAttendance) =>
  _id ?? [idSuKien, thoiGian, thoiGianCheckIn].join(' ');

/**
 * The kind is the server's filter and also the dependency of the list. `keyOf` keeps two visits to
 * one event apart, yet lets a row that comes again with a later page be recognised.
 */
export const useEvents = (kind: EventListKind) =>
  usePagedList((page, limit) => rowsOf(getSuKienDaThamGia({ page, limit, condition: { loaiQR: kind } })), [kind], {
    keyOf,
  });

type Props = {
  kind: EventListKind;
  events: PagedRows<EventAttendance>;
  /** Called when a code or a survey was sent. */
  renew: () => void;
};

/** One tab of the person's events. The codes typed here register, or check in and out. */
export function EventList({ kind, events, renew }: Props) {
  const [shown, setShown] = useState<EventAttendance>();
  const [isTyping, setIsTyping] = useState(false);

  // `isNhapMa` stops the survey screen from replacing itself with a new events screen after
  // sending, and `renew` goes along so that the lists here catch up with the answers.
  const openSurvey = (survey: EventSurvey & { disable?: boolean }) =>
    navigateScreen(APP_SCREEN.KHAOSATSUKIEN, { ...survey, isNhapMa: true, refreshData: renew });
  return (
    <>
      <PagedList
        list={events}
        contentContainerStyle={{ paddingTop: 0, ...endsAboveAddPlus }}
        renderItem={({ item }) => <ItemSuKienDaThamGia item={item} showModal={setShown} />}
      />
      <AddPlus label={kind} onAdd={() => setIsTyping(true)} />
      <ModalThongTinSk
        kind={kind}
        itemData={shown}
        onClose={() => setShown(undefined)}
        onSurvey={(survey) => {
          // Clears the chosen event first, or its details would still be open over the list on the
          // way back from the survey.
          setShown(undefined);
          openSurvey(survey);
        }}
      />
      {isTyping && (
        <ModalThamGia
          kind={kind}
          closeButton={() => setIsTyping(false)}
          // Who is registered already may have done that on another device.
          onRefused={renew}
          onDone={(survey) => {
            // The form goes away for a survey and for none alike. `survey` is undefined when the
            // event asks for nothing or the opening was aborted, and then only the lists are
            // renewed.
            setIsTyping(false);
            renew();
            if (survey) openSurvey(survey);
          }}
        />
      )}
    </>
  );
}
