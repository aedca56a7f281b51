import { use, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { HoldField } from '@/common/components/fields/formState';
import { ARRAY_MONTH, LIST_VALUE_MONTH } from '@/core/constants/dates';
import { translate } from '@/core/i18n/translate';
import type { DateValue } from '@/core/utils/dateText';
import { Box, HStack } from '@/platform/kit/Box';
import { Button } from '@/platform/kit/Button';

import { getYearList, monthOf, monthValue, yearValue } from './monthValues';
import { Wheel } from './Wheel';

export type WheelPanelProps = {
  /** Where the wheels start; today's month, if there is none. */
  defaultValue?: DateValue;
  /** Years. */
  min?: string | number | null;
  max?: string | number | null;
  onMonthChange: (value: string) => void;
  onClose: () => void;
};

/** A month and its year, chosen on two wheels below a field. */
export const MonthYearPicker = (props: WheelPanelProps) => <WheelPanel {...props} hasMonths />;

/** The same for a year alone. */
export const YearPicker = (props: WheelPanelProps) => <WheelPanel {...props} />;

function WheelPanel(props: WheelPanelProps & { hasMonths?: boolean }) {
  const { defaultValue, min, max, hasMonths = false, onMonthChange, onClose } = props;
  const [start] = useState(() => monthOf(defaultValue));
  // A stored year is offered even outside the bounds, so that pressing "Agree" at once changes nothing.
  const [years] = useState(() =>
    [...new Set([...getYearList(min, max), ...(defaultValue ? [start.year] : [])])].sort((a, b) => a - b),
  );
  const [turnedMonth, setMonth] = useState<number>();
  const [turnedYear, setYear] = useState<number>();
  const month = turnedMonth ?? LIST_VALUE_MONTH.indexOf(start.month);
  const year = turnedYear ?? years.findLastIndex((one) => one <= start.year);
  const chosenYear = years[Math.max(year, 0)];
  const chosenMonth = LIST_VALUE_MONTH[month]!;
  // A stored date may name a day, too, which stays when nobody turned the wheels.
  const isStored = !!defaultValue && chosenYear === start.year && chosenMonth === start.month;

  // Whoever has turned the wheels takes what they show for the answer.
  const isUndecided = !isStored && (turnedMonth ?? turnedYear) !== undefined;
  const hold = use(HoldField);
  useEffect(() => (isUndecided ? hold('Hãy bấm Đồng ý hoặc Huỷ') : undefined), [isUndecided, hold]);

  const agree = () => {
    if (chosenYear && !isStored) onMonthChange(hasMonths ? monthValue(chosenYear, chosenMonth) : yearValue(chosenYear));
    onClose();
  };

  return (
    <Box style={styles.panel}>
      <HStack>
        {hasMonths && <Wheel label="Tháng" labels={ARRAY_MONTH} chosen={month} onChange={setMonth} />}
        <Wheel label="Năm" labels={years.map(String)} chosen={Math.max(year, 0)} onChange={setYear} />
      </HStack>
      <HStack space={3} style={styles.buttons}>
        <Button variant="outline" minWidth={110} onPress={onClose}>
          {translate('tavlo:Cancel')}
        </Button>
        <Button minWidth={110} onPress={agree}>
          {translate('tavlo:Agree')}
        </Button>
      </HStack>
    </Box>
  );
}

const styles = StyleSheet.create({
  panel: { marginTop: 8, borderRadius: 8, overflow: 'hidden', backgroundColor: 'rgba(171, 171, 171, 0.4)' },
  buttons: { justifyContent: 'center', padding: 12 },
});
