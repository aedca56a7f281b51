import { StyleSheet, View } from 'react-native';

import { Box, type BoxProps } from './Box';
import { Mark, type MarkProps } from './Mark';
import type { Choice } from './Select';

function Radio(props: MarkProps) {
  return <Mark accessibilityRole="radio" {...props} radius={10} sign={<View style={styles.dot} />} />;
}

export type RadioGroupProps<Value> = BoxProps & {
  choices: readonly Choice<Value>[];
  value?: Value;
  onChange: (value: Value) => void;
  isDisabled?: boolean;
  isInvalid?: boolean;
  /** Side by side, with the labels under the marks. */
  inRow?: boolean;
};

export function RadioGroup<Value>(props: RadioGroupProps<Value>) {
  const { choices, value: chosen, onChange, isDisabled = false, isInvalid, inRow = false, style, ...box } = props;
  return (
    <Box role="radiogroup" {...box} style={[inRow && styles.row, style]}>
      {choices.map(({ label, value, isDisabled: isClosed }, i) => (
        <Radio
          key={i}
          hitSlop={inRow ? 8 : 0}
          isChecked={value === chosen}
          isDisabled={isDisabled || isClosed}
          isInvalid={isInvalid}
          labelBelow={inRow}
          onPress={() => onChange(value)}
        >
          {label}
        </Radio>
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: 'white' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
