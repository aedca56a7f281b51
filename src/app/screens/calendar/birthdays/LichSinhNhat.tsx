/*
 * Loads the staff birthdays of one month, moves each into the current year and lists them by day.
 * The month comes from the clock until one is picked, and a change of month or year loads again.
 * Pressing a card stores its person in state, which opens the popup with the details; closing the
 * popup clears that state.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DayList, type DaySection } from '@/common/components/calendar/DayList';
import { sectionsOf } from '@/common/components/calendar/sections';
import { SingleSelect } from '@/common/components/fields/SingleSelect';
import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { PersonModal } from '@/common/components/people/PersonModal';
import { RowBoundary } from '@/common/components/screen/RowBoundary';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { MONTH_OPTIONS } from '@/core/constants/dates';
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import { type Day, dayOf } from '@/core/utils/days';
import { WIDTH } from '@/core/utils/sizing';
import { useToday } from '@/core/utils/useClock';
import { rowsOf } from '@/network/calls/answers';
import { lichSinhNhat } from '@/network/calls/staff';
import type { StaffBirthday } from '@/network/records/staff';
import { Heading } from '@/platform/kit/Text';

import { CardInfo, dashed, nameOf } from './CardInfo';

const ROW_HEIGHT = 90;

/** The birthdays of the staff, a month at a time. */
export default function LichSinhNhat() {
  // The day is text and is cut by position: '2030-05-06' gives month '05' and year '2030'.
  const now = useToday();
  // Undefined until a month is picked, so until then the month moves on with the clock; a picked
  // month stays.
  const [chosen, setChosen] = useState<string>();
  const month = chosen ?? now.slice(5, 7);
  const year = now.slice(0, 4);
  const [shown, setShown] = useState<StaffBirthday>();
  // When people is falsy it is passed on as it came, so Loaded can tell a failed load from a month
  // without birthdays. The year is a dependency because the section days are built with it.
  const birthdays = useLoad(async () => {
    const people = await rowsOf(lichSinhNhat(month));
    return people && sectionsOf(people, birthdayIn(year));
  }, [month, year]);

  // The empty dependency list counts one view per opening of the screen, not one per change of
  // month.
  useEffect(() => trackEvent(MixPanelEvent.XEM_LICH_SINH_NHAT), []);

  // Depends on the day alone, so opening or closing the popup gives the list the same function
  // again. The boundary around each card keeps an odd record from taking the other rows with it. A
  // person without maCanBo is keyed by position.
  const renderDay = useCallback(
    ({ title, data }: DaySection<StaffBirthday>) => (
      <View style={styles.day}>
        <Heading fontSize="md">
          {title === now && `${translate('tavlo:toDay')}, `}
          {dashed(title)}
        </Heading>
        {data.map((person, i) => (
          <RowBoundary key={person.maCanBo ?? i} of={person}>
            <CardInfo person={person} isToday={title === now} onPress={setShown} />
          </RowBoundary>
        ))}
      </View>
    ),
    [now],
  );
  // The popup stays mounted while nobody is chosen, so its texts must also work without a person:
  // that is why nameOf gets {} and the other rows use optional access.
  return (
    <ScreenFrame title={translate('tavlo:BirthDayCal')}>
      <View style={styles.month}>
        <SingleSelect
          data={MONTH_OPTIONS}
          defaultValue={month}
          placeholder={translate('tavlo:Select_month')}
          onChangeValue={(value) => setChosen(String(value))}
        />
      </View>
      <Loaded of={birthdays}>
        {(days) => <DayList sections={days} day={startOf(days, now)} renderDay={renderDay} rowHeight={ROW_HEIGHT} />}
      </Loaded>
      <PersonModal
        title="Thông tin cán bộ"
        name={nameOf(shown ?? {})}
        missing={translate('tavlo:Chua_cap_nhat')}
        rows={[
          { label: translate('tavlo:Fullname'), value: nameOf(shown ?? {}) },
          { label: 'Mã định danh', value: shown?.maCanBo },
          { label: translate('tavlo:Date_of_birth'), value: formatDate(shown?.ngaySinh) },
          { label: 'Chức vụ', value: shown?.chucVuChinh?.ten },
          { label: 'Đơn vị', value: shown?.donViChinh?.ten },
        ]}
        isVisible={!!shown}
        closeButton={() => setShown(undefined)}
      />
    </ScreenFrame>
  );
}

/** Today, if it is somebody's birthday, else the top of the month. */
function startOf(days: readonly DaySection<StaffBirthday>[], now: Day) {
  // With sections on the 3rd and the 17th, the list starts at the 17th if that is today, otherwise
  // at the 3rd. Without sections it falls back to today.
  return days.some(({ title }) => title === now) ? now : (days[0]?.title ?? now);
}

/** 29 February counts as a day of every year. */
const birthdayIn =
  (year: string) =>
  ({ ngaySinh }: StaffBirthday): Day | undefined => {
    // '1990-05-06' in 2030 becomes '2030' + '-05-06'. The parts are joined as text: a Date built
    // from them would roll 29 February into March in a common year. A person without a day gives
    // undefined.
    const day = dayOf(ngaySinh);
    return day && year + day.slice(4);
  };

const styles = StyleSheet.create({
  month: { paddingHorizontal: WIDTH(16), paddingTop: 16 },
  day: { gap: 16, paddingHorizontal: WIDTH(16), paddingTop: 24 },
});
