import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';
import { colorOf } from './theme';

export type MarkProps = Omit<PressableProps, 'children' | 'onPress'> & {
  isChecked: boolean;
  onPress: () => void;
  isInvalid?: boolean;
  /** A text is drawn small beside the mark; anything else as it is. */
  children?: ReactNode;
  /** Puts the label under the mark. */
  labelBelow?: boolean;
};

/** The least height in a group, where marks touch one another and can't be pressed beyond their edge. */
export const TOUCHABLE = 44;

type Look = { radius: number; sign: ReactNode };

/** The shared body of check box and radio: a small outline that fills when checked, and its label. */
export function Mark(props: MarkProps & Look) {
  const { isChecked, isInvalid, isDisabled, children, labelBelow, radius, sign, ...pressable } = props;
  const edge = isInvalid ? 'red.600' : isChecked ? 'primary.500' : 'gray.400';
  const look = {
    borderRadius: radius,
    borderColor: colorOf(edge),
    backgroundColor: isChecked ? colorOf('primary.500') : 'white',
  };
  return (
    <Pressable
      accessibilityLabel={typeof children === 'string' ? children : undefined}
      aria-checked={isChecked}
      baseStyle={[styles.row, labelBelow && styles.column, isDisabled && styles.disabled]}
      {...pressable}
      isDisabled={isDisabled}
    >
      <View style={[styles.mark, look]}>{isChecked && sign}</View>
      {typeof children === 'string' ? (
        <Text fontSize="xs" style={styles.label}>
          {children}
        </Text>
      ) : (
        children
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 36, paddingVertical: 6 },
  column: { flexDirection: 'column', gap: 4 },
  disabled: { opacity: 0.5 },
  mark: { width: 20, height: 20, borderWidth: 1.5, alignItems: 'center', justifyContent: 'center' },
  // Browsers would let a label without blanks reach beyond its card.
  label: { flexShrink: 1, minWidth: 0 },
});
