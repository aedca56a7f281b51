/*
 * Draws a chip on top of FieldButton: it sets the look and the small label, and hands all other
 * props, such as the press handler, on to that button.
 */
import { StyleSheet } from 'react-native';

import { FieldButton, type FieldButtonProps } from '@/common/components/fields/FieldButton';
import { WIDTH } from '@/core/utils/sizing';
import { Text } from '@/platform/kit/Text';

/** The chip that shows a date and opens its choice. */
export function ButtonPick({ label, ...props }: Omit<FieldButtonProps, 'children'> & { label: string }) {
  return (
    <FieldButton baseStyle={styles.chip} {...props}>
      <Text fontSize="xs" style={styles.text}>
        {label}
      </Text>
    </FieldButton>
  );
}

/**
 * Width and height are minimums, so a longer label can stretch the chip.
 */
const styles = StyleSheet.create({
  chip: {
    minWidth: WIDTH(60),
    minHeight: 36,
    paddingHorizontal: WIDTH(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: '#ABABAB66',
  },
  text: { lineHeight: 24 },
});
