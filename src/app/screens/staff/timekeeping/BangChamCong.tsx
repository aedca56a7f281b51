import { StyleSheet, View } from 'react-native';

import { StandIn } from '@/common/components/load/StandIn';
import { usePerson } from '@/common/components/load/usePerson';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { EMapColorTrangThaiChamCong } from '@/core/constants/personnel';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { type Day, dayOf, dayText } from '@/core/utils/days';
import { HEIGHT } from '@/core/utils/sizing';
import { recordOf, rowsOf } from '@/network/calls/answers';
import { getBangChamCongTheoThang, getThongTinChamCong } from '@/network/calls/staff';
import type { TimekeepingHalfDay, TimekeepingSummary } from '@/network/records/staff';
import { Text } from '@/platform/kit/Text';

import { ColorCard } from './ColorCard';
import { halfDayMarks } from './halfDayMarks';
import { Legend } from './Legend';
import { MonthPage } from './MonthPage';
import type { Month } from './periods';

/** The own timesheet, a month at a time. */
export default function BangChamCong() {
  const person = usePerson();
  return (
    <ScreenFrame title={translate('tavlo:Attendance_sheet')}>
      {person.ssoId ? <Timesheets ownId={person.ssoId} /> : <StandIn for={person} />}
    </ScreenFrame>
  );
}

const Timesheets = ({ ownId }: { ownId: string }) => (
  <MonthPage load={(month) => loadMonth(month, ownId)} marksOf={marksOf} legend={<Legend />}>
    {({ summary, halfDays }, day) => (
      <View style={styles.page}>
        {summary !== undefined && <Totals {...summary} />}
        {halfDays && <HalfDays day={day} records={halfDays.filter(({ ngayCong }) => dayOf(ngayCong) === day)} />}
      </View>
    )}
  </MonthPage>
);

type Timesheet = { summary?: TimekeepingSummary | null; halfDays?: TimekeepingHalfDay[]; missing: string[] };

/** The half days are asked for by the person's id, also where the summary doesn't tell it. */
async function loadMonth(month: Month, ownId: string): Promise<Timesheet | undefined> {
  const asked = recordOf(getThongTinChamCong({ condition: month }));
  const [summary, halfDays] = await Promise.all([
    asked,
    // Begins at once, though it asks later: only then does a renewal keep what it brought before.
    rowsOf(asked.then((found) => getBangChamCongTheoThang({ condition: { ...month, ssoId: found?.ssoId ?? ownId } }))),
  ]);
  if (!summary && !halfDays) return undefined;
  return {
    summary,
    halfDays,
    missing: [...(summary === undefined ? ['Số công'] : []), ...(halfDays ? [] : ['Ngày công'])],
  };
}

const marksOf = ({ halfDays = [] }: Timesheet) => halfDayMarks(halfDays);

const Totals = ({ soCongHuongTheoThoiGian, soCongNghiKhongLuong, soCongHuongBHXH }: Partial<TimekeepingSummary>) => (
  <View>
    <Total label={translate('tavlo:Paid_by_time')} days={soCongHuongTheoThoiGian} />
    <Total label={translate('tavlo:Unpaid_leave')} days={soCongNghiKhongLuong} />
    <Total label={translate('tavlo:BHXH_Paid')} days={soCongHuongBHXH} />
  </View>
);

const Total = ({ label, days }: { label: string; days?: number }) => (
  <Text fontWeight="600" color="black">
    {label}: <Text fontWeight="500">{days ?? 0}</Text>
  </Text>
);

const HalfDays = ({ day, records }: { day: Day; records: TimekeepingHalfDay[] }) => (
  <>
    <Text fontWeight="700" color={ThemeResources.colors.colorPink}>
      {translate('tavlo:Date')} {dayText(day)}
    </Text>
    <HalfDay title={translate('tavlo:Morning')} record={records.find(({ buoi }) => buoi === 'Sáng')} />
    <HalfDay title={translate('tavlo:Afternoon')} record={records.find(({ buoi }) => buoi === 'Chiều')} />
  </>
);

function HalfDay({ title, record }: { title: string; record?: TimekeepingHalfDay }) {
  const { trangThaiChamCong = '', huongBHXH } = record ?? {};
  return (
    <ColorCard
      color={EMapColorTrangThaiChamCong[trangThaiChamCong]}
      title={title}
      lines={[
        [translate('tavlo:State_cham_cong'), trangThaiChamCong || '--'],
        [translate('tavlo:BHXH'), record ? translate(huongBHXH ? 'tavlo:Yes' : 'tavlo:Deny') : '--'],
      ]}
    />
  );
}

const styles = StyleSheet.create({ page: { gap: HEIGHT(8) } });
