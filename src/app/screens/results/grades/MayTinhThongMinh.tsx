/*
 * Lets a student type expected scores for their courses and shows the average that would follow.
 * The loaded courses become rows of local state, and typing changes only the row concerned. The
 * button checks all rows, works out the average and writes the scores back as they were counted.
 * How typed text is read and averaged is left to expectedAverage.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { useRenewal } from '@/common/components/load/useRenewal';
import { ItemLabel } from '@/common/components/rows/ItemLabel';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { type Column, Table } from '@/common/components/table/Table';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { popupOk } from '@/core/utils/interaction';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { recordOf } from '@/network/calls/answers';
import { getDSMonGiaLap } from '@/network/calls/results';
import type { CalculatorCourse } from '@/network/records/results';
import { Input } from '@/platform/kit/Input';

import { expectedAverage, type ExpectedCourse, expectedScore } from './expectedAverage';

/** Where expected scores would lead. Nothing of it is kept. */
export default function MayTinhThongMinh() {
  const courses = useLoad(async () => {
    const record = await recordOf(getDSMonGiaLap());
    // A record without courses gives an empty table, while undefined still means that nothing was
    // loaded.
    return record === undefined ? undefined : (record?.dsDiem ?? []);
  }, []);
  // Without courses nothing can be typed that would get lost.
  useRenewal({ ...courses, isLoading: courses.isLoading || !!courses.data?.length });
  // The form reads its courses only when it mounts. With their number as key it mounts anew when a
  // renewal brings some where there were none.
  return (
    <ScreenFrame title={translate('tavlo:Smart_computer')}>
      <Loaded of={courses} isEmpty={() => false}>
        {(loaded) => <GiaLapDiem key={loaded.length} courses={loaded} />}
      </Loaded>
    </ScreenFrame>
  );
}

function GiaLapDiem({ courses }: { courses: CalculatorCourse[] }) {
  // An undefined typed marks a row that the student hasn't touched. An emptied field holds ''
  // instead, and that counts as a score of 4.
  const [rows, setRows] = useState(() => courses.map((course): ExpectedCourse => ({ course })));
  // Changes only on the button, so it doesn't follow the typing.
  const [average, setAverage] = useState(() => expectedAverage(rows));

  // Works on the rows handed to the setter and needs no dependencies. That keeps the function, and
  // with it the columns below, the same from one keystroke to the next.
  const onChangeDiem = useCallback(
    (typed: string, changed: number) =>
      setRows((before) => before.map((row, index) => (index === changed ? { ...row, typed } : row))),
    [],
  );
  const columns = useMemo(() => columnsOf(onChangeDiem), [onChangeDiem]);

  const onCalculateCPA = () => {
    // Untouched rows pass. One text such as "abc" stops the whole calculation and leaves average
    // and fields as they were.
    const isNumber = ({ typed }: ExpectedCourse) => typed === undefined || expectedScore(typed) !== undefined;
    if (!rows.every(isNumber)) return popupOk(translate('tavlo:Notice_t'), translate('tavlo:From_1_to_10'));
    // The fields are rewritten afterwards: "3" turns into "4", "11" into "10" and "8,5" into
    // "8.5".
    setAverage(expectedAverage(rows));
    // Shows what the scores were counted as.
    setRows(rows.map((row) => (row.typed === undefined ? row : { ...row, typed: expectedScore(row.typed) })));
  };

  return (
    <>
      <View style={styles.head}>
        <Card>
          <ItemLabel
            isLast
            numberOfLines={0}
            label={translate('tavlo:CPA')}
            value={average}
            textValue={styles.average}
          />
        </Card>
        <BaseButtonNB marginTop={0} title={translate('tavlo:Expect_score')} onPress={onCalculateCPA} />
      </View>
      <Table fillsScreen columns={columns} rows={rows} />
    </>
  );
}

const columnsOf = (onChange: (typed: string, index: number) => void): Column<ExpectedCourse>[] => [
  { title: translate('tavlo:Course_name'), width: 150, cell: ({ course }) => course.ten },
  { title: translate('tavlo:Number_of_credits_short'), width: 60, cell: ({ course }) => course.soTinChi },
  {
    title: translate('tavlo:Summary_expected'),
    width: 90,
    // The present score shows until something is typed. With ?? an emptied field stays empty,
    // where || would bring the old score back. The index must be the row's place in the state, so
    // the table gets the rows unfiltered.
    cell: ({ course, typed }, index) => (
      <Input
        width={WIDTH(72)}
        accessibilityLabel={course.ten}
        keyboardType="numeric"
        autoCorrect={false}
        value={typed ?? String(course.diemTongKet ?? '')}
        onChangeText={(text) => onChange(text, index)}
        style={styles.score}
      />
    ),
  },
];

const styles = StyleSheet.create({
  head: { gap: HEIGHT(12), padding: WIDTH(16) },
  average: { fontSize: 20, fontWeight: '600', color: 'red' },
  score: { textAlign: 'center' },
});
