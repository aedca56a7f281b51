/*
 * Shows a lecturer's hours for a chosen school year, as a chart by form of training and a table by
 * class. The chosen year drives both loads, while the chosen form narrows only the table. The
 * chart's rows also supply the options of the form field. Hours by form that can't be read give
 * way to a retry notice, and the table still shows.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { BarChart } from '@/common/components/charts/BarChart';
import { SingleSelect } from '@/common/components/fields/SingleSelect';
import { useChoice } from '@/common/components/filters/useChoice';
import { Loaded } from '@/common/components/load/Loaded';
import { emptyTextOf } from '@/common/components/load/emptyText';
import { useLoad } from '@/common/components/load/useLoad';
import { useRenewal } from '@/common/components/load/useRenewal';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { type Column, Table } from '@/common/components/table/Table';
import { translate } from '@/core/i18n/translate';
import { roundNumberWith2DigitsAfterComma, sum, twoDecimals } from '@/core/utils/numbers';
import { rowsOf } from '@/network/calls/answers';
import { getAllNamHoc, getChiTietTKGioGiang, getTKGioGiang } from '@/network/calls/teachingHours';
import type { ClassHours, TrainingFormHours } from '@/network/records/teachingHours';
import { Text } from '@/platform/kit/Text';

/** Stands for all forms of training; 0 is asked for where one has no id. */
const ALL = -1;

/** A lecturer's hours in a school year, by form of training and by class. */
export default function ThongKeGioGiang() {
  const year = useChoice(() => rowsOf(getAllNamHoc()), { label: 'ten_nam_hoc', value: 'id' });
  const yearId = year.chosen?.id;
  // Without a chosen year the load gives an empty list and sends no request. It runs again
  // whenever the id changes.
  const hours = useLoad(async () => (yearId ? rowsOf(getTKGioGiang(yearId)) : []), [yearId], { after: year });

  // Compared strictly with ALL below, because 0 is a real choice and a plain truth test would drop
  // its filter. ALL sends no idHinhThuc at all.
  const [form, chooseForm] = useState(ALL);
  const classes = useLoad(
    async () => (yearId ? rowsOf(getChiTietTKGioGiang(yearId, form === ALL ? {} : { idHinhThuc: form })) : []),
    [yearId, form],
    { after: year },
  );
  useRenewal(hours);
  useRenewal(classes);

  // A form without an id gets the value 0, and choosing it asks for idHinhThuc=0. Without loaded
  // hours the field offers ALL alone.
  const forms = (hours.data ?? []).map(({ hinhThuc = '--', hinhThucDaoTaoId = 0 }) => ({
    label: hinhThuc,
    value: hinhThucDaoTaoId,
  }));
  // The retry notice is for hours that failed while the years were read; if the years failed, the
  // table is left out. Otherwise the table waits until the hours stop loading, whether they came
  // or not.
  return (
    <ScreenFrame title={translate('tavlo:Statistics_lecture_hours')}>
      <PageScroll>
        <Card style={styles.choices}>
          <SingleSelect
            label={translate('tavlo:Training_system')}
            data={[{ label: translate('tavlo:All'), value: ALL }, ...forms]}
            defaultValue={form}
            onChangeValue={chooseForm}
          />
          <SingleSelect
            label={translate('tavlo:School_year')}
            data={year.options}
            defaultValue={year.value}
            emptyText={emptyTextOf(year)}
            onChangeValue={(value) => {
              // Both states change in one handler, so the classes are requested once, for the new
              // year and all forms. Keeping the old form would filter by an id the new year may
              // not have.
              year.choose(value);
              // Another year has other forms.
              chooseForm(ALL);
            }}
          />
        </Card>
        {hours.hasFailed && !year.hasFailed ? (
          <NotLoaded what="Giờ giảng theo hệ đào tạo" onRetry={hours.reload} />
        ) : (
          <Loaded of={hours}>{(rows) => <ViewChart rows={rows} />}</Loaded>
        )}
        {!hours.isLoading && !year.hasFailed && (
          <Loaded of={classes}>{(rows) => <Table columns={columns} rows={rows} />}</Loaded>
        )}
      </PageScroll>
    </ScreenFrame>
  );
}

function ViewChart({ rows }: { rows: TrainingFormHours[] }) {
  // A missing gio is drawn as 0 and adds nothing to the total. map builds a new array, so the sort
  // below, largest first, leaves the loaded rows in their own order.
  const bars = rows.map(({ hinhThuc, gio }) => ({ label: hinhThuc, values: [gio ?? 0] as const }));
  const total = sum(bars.map(({ values }) => values[0]));
  return (
    <Card style={styles.chart}>
      <Text fontSize="xs" color="gray.500">
        {translate('tavlo:Unit')}: {translate('tavlo:Hour')}
      </Text>
      <BarChart
        label={translate('tavlo:Statistics_lecture_hours')}
        bars={bars.sort((a, b) => b.values[0] - a.values[0])}
        formatValue={twoDecimals}
      />
      <Text fontWeight="500">
        {translate('tavlo:Tong_so_gio')}: {roundNumberWith2DigitsAfterComma(total)}
      </Text>
    </Card>
  );
}

const missing = translate('tavlo:Chua_cap_nhat');

/** Of the parts that there are: a class without practice has a total all the same, as in the chart. */
function hoursText(...parts: (number | undefined)[]) {
  // Only undefined is left out, so a known 0 still shows as 0. Parts of 12.5 and 3 give 15.5, 7
  // and undefined give 7, and no known part gives the missing text.
  const known = parts.filter((part) => part !== undefined);
  return known.length ? roundNumberWith2DigitsAfterComma(sum(known)) : missing;
}

const columns: Column<ClassHours>[] = [
  { title: 'Tên lớp', width: 150, cell: ({ tenLop }) => tenLop ?? missing },
  { title: 'Tên học phần', width: 180, cell: ({ tenHocPhan }) => tenHocPhan ?? missing },
  { title: 'Giờ giảng lý thuyết', width: 150, cell: ({ gioLyThuyet }) => hoursText(gioLyThuyet) },
  { title: 'Giờ giảng thực hành', width: 150, cell: ({ gioThucHanh }) => hoursText(gioThucHanh) },
  { title: 'Tổng giờ giảng', width: 150, cell: ({ gioLyThuyet, gioThucHanh }) => hoursText(gioLyThuyet, gioThucHanh) },
];

const styles = StyleSheet.create({
  // The fields keep their own distance.
  choices: { paddingBottom: 0 },
  chart: { gap: 12 },
});
