/*
 * Draws the row of format buttons above or below an editor, one for each entry of formats and in
 * that order. It keeps no state: active decides which buttons look switched on, and a press only
 * reports its format through onPress, so a button changes its look once the parent passes a new
 * active.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';

import { Pressable } from '../kit/Pressable';
import { colorOf } from '../kit/theme';
import { type Format, formats } from './messages';

/**
 * Typed by Format, so a new format doesn't compile until it has a label and a sign here. The label
 * is read aloud, while the sign is what is seen, drawn in the look that it switches on.
 */
const signs: Record<Format, { label: string; sign: string; style: TextStyle }> = {
  bold: { label: 'Đậm', sign: 'B', style: { fontWeight: 'bold' } },
  italic: { label: 'Nghiêng', sign: 'I', style: { fontStyle: 'italic' } },
  underline: { label: 'Gạch chân', sign: 'U', style: { textDecorationLine: 'underline' } },
  heading: { label: 'Tiêu đề', sign: 'H1', style: {} },
};

type Props = { active: Format[]; isDisabled: boolean; onPress: (format: Format) => void };

export const Toolbar = ({ active, isDisabled, onPress }: Props) => (
  <View role="toolbar" style={[styles.bar, isDisabled && styles.disabled]}>
    {formats.map((format) => {
      const { label, sign, style } = signs[format];
      // Several formats can be on at once, such as bold and italic, which is why each button is a
      // checkbox of its own.
      const isActive = active.includes(format);
      return (
        <Pressable
          key={format}
          accessibilityRole="checkbox"
          accessibilityLabel={label}
          aria-checked={isActive}
          isDisabled={isDisabled}
          onPress={() => onPress(format)}
          style={styles.button}
        >
          <Text style={[styles.sign, style, { color: colorOf(isActive ? 'primary.500' : 'gray.600') }]}>{sign}</Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center', backgroundColor: '#f6f7f9' },
  disabled: { opacity: 0.4 },
  button: { width: 52, height: 44, alignItems: 'center', justifyContent: 'center' },
  sign: { fontSize: 18 },
});
