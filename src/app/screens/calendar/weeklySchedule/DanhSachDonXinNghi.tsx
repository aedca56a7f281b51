/*
 * Lists the people on leave in the week around a given day, one card for each summary. The day
 * from the route gives the year and week number for the request and the Monday from which
 * leaveSummaries counts. The loaded summaries go straight into the list, which draws name, unit,
 * number of days and times.
 */
import { ListCard } from '@/common/components/cards/ListCard';
import { PagedList } from '@/common/components/list/PagedList';
import { useLoad } from '@/common/components/load/useLoad';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { ThemeResources } from '@/core/theme/resources';
import { addDays, dayOf, today, weekday, weekNumber } from '@/core/utils/days';
import { rowsOf } from '@/network/calls/answers';
import { getLichNghiTuan } from '@/network/calls/weeklySchedule';

import { leaveSummaries } from './leaveSummaries';

/**
 * Merges this screen's parameters into the shared ScreenParams, which is what lets ScreenProps and
 * navigation calls check them by screen name.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    DANHSACHDONXINNGHI: { /** When the week begins; this week when it is missing. */ curDate?: string };
  }
}

/** Who is on leave in one week. */
export default function DanhSachDonXinNghi({ route: { params } }: ScreenProps<'DANHSACHDONXINNGHI'>) {
  const day = dayOf(params.curDate) ?? today();
  const { year, week } = weekNumber(day);
  // Numbered weeks begin on Sunday.
  const monday = addDays(day, 1 - weekday(day));
  // A missing answer is passed on as it is, so it isn't taken for a week without leave; an empty
  // answer still gives an empty list of summaries.
  const leave = useLoad(async () => {
    const entries = await rowsOf(getLichNghiTuan(year, week));
    return entries && leaveSummaries(entries, monday);
  }, [year, week, monday]);
  return (
    <ScreenFrame title="Lịch nghỉ">
      <PagedList
        list={leave}
        renderItem={({ item: { ten, tenDonVi, totalDaysOff, restTimes } }) => (
          <ListCard
            barColor={ThemeResources.colors.primaryColor}
            title={ten ?? translate('tavlo:Chua_cap_nhat')}
            lines={[
              tenDonVi ?? translate('tavlo:Chua_cap_nhat'),
              ['Số lượng ngày nghỉ', totalDaysOff],
              !!restTimes && ['Thời gian nghỉ', restTimes],
            ]}
          />
        )}
      />
    </ScreenFrame>
  );
}
