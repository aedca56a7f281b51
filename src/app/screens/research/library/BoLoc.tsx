/*
 * Draws two date fields and a drop-down that narrow a list of visits. It keeps no state: the days
 * come in with the filter, and each choice goes out through onChange. Each date limits the other,
 * so the start can't be picked after the end.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { DatePickerQuyTrinhDong } from '@/common/components/fields/DatePickerQuyTrinhDong';
import { FieldFrame } from '@/common/components/fields/FieldFrame';
import { textOptions } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { readDate } from '@/core/utils/dateText';
import { dayOf } from '@/core/utils/days';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { DropDown } from '@/library/libcomponents/dropDown/DropDown';
import { Divider } from '@/platform/kit/Divider';

import type { VisitFilter } from './visitFilter';

/**
 * Both the text of the option and the mark for no limit. Choosing it hands on part as undefined,
 * while 'Sáng' is handed on as it is; an empty choice counts as the whole day too.
 */
const WHOLE_DAY = 'Cả ngày';
const parts = textOptions([WHOLE_DAY, 'Sáng', 'Chiều']);

/**
 * A change holds either both days or the part alone, so the receiver has to merge it into its
 * filter. An undefined part is still a key of the change, and so clears an earlier one when
 * spread.
 */
type Props = { filter: VisitFilter; onChange: (change: Partial<VisitFilter>) => void };

/** Narrows the visits to some days, and to a part of the day. */
export const BoLoc = ({ filter: { from, to }, onChange }: Props) => (
  <Card style={styles.box}>
    <DatePickerQuyTrinhDong
      mode="date"
      customContainerStyle={styles.row}
      label={translate('tavlo:Start')}
      defaultValue={from}
      maxDate={readDate(to)}
      onDateChange={(date) => onChange({ from: dayOf(date), to })}
    />
    <Divider />
    <DatePickerQuyTrinhDong
      mode="date"
      customContainerStyle={styles.row}
      label={translate('tavlo:End')}
      defaultValue={to}
      minDate={readDate(from)}
      onDateChange={(date) => onChange({ from, to: dayOf(date) })}
    />
    <Divider />
    <FieldFrame inRow label={translate('tavlo:Select')} style={[styles.row, styles.select]}>
      <DropDown
        data={parts}
        defaultValue={WHOLE_DAY}
        accessibilityLabel={translate('tavlo:Select')}
        containerDropDownStyle={styles.parts}
        placeholderStyle={styles.part}
        onChangeItem={(part) => onChange({ part: part === WHOLE_DAY ? undefined : part || undefined })}
      />
    </FieldFrame>
  </Card>
);

const styles = StyleSheet.create({
  box: { gap: HEIGHT(8), marginTop: HEIGHT(16), marginHorizontal: WIDTH(16) },
  row: { marginBottom: 0 },
  // As high as the days above it.
  select: { minHeight: 36, justifyContent: 'center' },
  parts: { width: WIDTH(110) },
  part: { textAlign: 'right' },
});
