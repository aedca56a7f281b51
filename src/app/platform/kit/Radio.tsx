/*
 * Draws one `Mark` per choice and checks the one whose value equals `value`. The group keeps no
 * choice of its own: a press hands the value to `onChange`, and the mark changes once the caller
 * passes it back. The ref from `useFieldNotes` goes to the first radio, its notes to the group,
 * and `isInvalid` to each radio.
 */
import { StyleSheet, View } from 'react-native';

import { Box, type BoxProps } from './Box';
import { useFieldNotes } from './fieldNotes';
import { Mark, type MarkProps, TOUCHABLE } from './Mark';
import type { Choice } from './Select';

function Radio(props: MarkProps) {
  // A radius of 10 makes a circle of the mark, which is 20 wide.
  return <Mark accessibilityRole="radio" {...props} radius={10} sign={<View style={styles.dot} />} />;
}

export type RadioGroupProps<Value> = BoxProps & {
  choices: readonly Choice<Value>[];
  /**
   * Compared with `===`, so objects must be the very ones in `choices`.
   */
  value?: Value;
  /**
   * Called also when the checked radio is pressed again.
   */
  onChange: (value: Value) => void;
  isDisabled?: boolean;
  isInvalid?: boolean;
  /** Side by side, with the labels under the marks. */
  inRow?: boolean;
};

export function RadioGroup<Value>(props: RadioGroupProps<Value>) {
  const { choices, value: chosen, onChange, isDisabled = false, inRow = false, style, ...others } = props;
  const { isInvalid: isWrong, accessibilityLabel, ...box } = others;
  const { ref, isInvalid, notes } = useFieldNotes({ name: accessibilityLabel, isInvalid: isWrong });
  return (
    <Box role="radiogroup" {...box} {...notes} style={[inRow && styles.row, style]}>
      {choices.map(({ label, value, isDisabled: isClosed }, i) => (
        <Radio
          key={i}
          minHeight={TOUCHABLE}
          ref={i ? undefined : ref}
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
