/*
 * Shows the sessions of one class and opens the pressed one. Whether the account is staff decides
 * which list is read, which attendance field counts and which screen opens. Without a filter, the
 * row of today's first session reports its position once laid out, and the page scrolls there a
 * single time. With a filter, the page stays at its top and shows only the sessions in the wanted
 * states.
 */
import { useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, View } from 'react-native';

import { LoadedPage } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { sessionTitle } from '@/common/components/schedule/sessionTitle';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';
import { HEIGHT } from '@/core/utils/sizing';
import { rowsOf } from '@/network/calls/answers';
import { getDanhSachBuoiHocGV, getDanhSachBuoiHocSV } from '@/network/calls/classes';
import type { AttendanceState, ClassSession, CreditClass } from '@/network/records/classes';

import { isToday, ItemThongTinBuoiHoc } from './ItemThongTinBuoiHoc';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THONGTINBUOIHOC: {
      infoClass: CreditClass;
      /** Only the sessions that a student missed in one of these ways. */
      filter?: AttendanceState[];
    };
  }
}

/** Left above today's session, so that the end of the one before shows. */
const GAP = HEIGHT(40);

/** All sessions of a class; it opens at today's. */
export default function ThongTinBuoiHoc({ route: { params } }: ScreenProps<'THONGTINBUOIHOC'>) {
  const { infoClass, filter } = params;
  const { isStaff } = useAccount();
  const sessions = useLoad(
    () => rowsOf((isStaff ? getDanhSachBuoiHocGV : getDanhSachBuoiHocSV)(infoClass.ten ?? '')),
    [infoClass.ten, isStaff],
  );
  // Staff see the state of the session's attendance as a whole, students their own state in it.
  // The filter and the rows both use this choice.
  const stateOf = (session: ClassSession) => (isStaff ? session.trangThaiDiemDanh : session.trangThaiDiemDanhCaNhan);
  // No filter shows everything, but an empty filter list matches no session and shows none.
  const shownOf = (all: ClassSession[]) =>
    filter ? all.filter((session) => filter.some((state) => state === stateOf(session))) : all;

  const page = useRef<ScrollView>(null);
  const isAtToday = useRef(false);
  const startAt = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A row reports its layout again whenever it moves or changes size. Without the flag, each
    // such report would pull the page away from where the reader has scrolled. A row at 500
    // scrolls the page to 500 less the gap.
    if (!isAtToday.current) page.current?.scrollTo({ y: layout.y - GAP });
    isAtToday.current = true;
  };

  // The opened screen gets the list's renew as funGoBack, through which it can have this list read
  // anew.
  const open = (session: ClassSession) =>
    navigateScreen(isStaff ? APP_SCREEN.BUOIHOCGIANGVIEN : APP_SCREEN.CHITIETBUOIHOC, {
      infoCard: session,
      title: sessionTitle(session),
      infoClass,
      funGoBack: sessions.renew,
    });

  // An empty page has two meanings: sessions were read but the filter leaves none, or there are no
  // sessions at all. The text depends on the unfiltered data.
  return (
    <ScreenFrame title={translate('tavlo:Buoi_hoc_information')}>
      <LoadedPage
        ref={page}
        of={sessions}
        isEmpty={(all) => !shownOf(all).length}
        emptyText={sessions.data?.length ? 'Bạn chưa vắng buổi nào' : translate('tavlo:Khong_co_thong_tin_lop_hoc')}
      >
        {(all) => {
          // Rows are compared with this very object, so of several sessions today only the first
          // one sets the scroll position.
          const firstToday = filter ? undefined : all.find(isToday);
          return shownOf(all).map((session) => (
            <View key={session._id} onLayout={session === firstToday ? startAt : undefined}>
              <ItemThongTinBuoiHoc data={session} state={stateOf(session)} onPress={open} />
            </View>
          ));
        }}
      </LoadedPage>
    </ScreenFrame>
  );
}
