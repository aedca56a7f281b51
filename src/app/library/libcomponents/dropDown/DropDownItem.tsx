/*
 * Draws one option as a pressable row with its label and, when selected, a mark. The row holds no
 * state: a press hands the option's value to onPressItem, and the new choice comes back as the
 * selected prop.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import type { OptionItem } from '@/core/constants/options';
import { deepEqual } from '@/core/store/deepEqual';
import { ThemeResources } from '@/core/theme/resources';
import { sizeScale } from '@/core/utils/sizing';
import { PlainPressable } from '@/platform/kit/Pressable';

import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';
import { valueOf } from './selection';

export type RowLook = {
  /** Draws the mark of a chosen row. */
  customTickIcon?: () => ReactNode;
  labelStyle?: StyleProp<TextStyle>;
  activeLabelStyle?: StyleProp<TextStyle>;
  containerStyleItem?: StyleProp<ViewStyle>;
  /**
   * Comes after containerStyleItem and so wins over it in a selected row.
   */
  activeItemStyle?: StyleProp<ViewStyle>;
};

export type DropDownItemProps = RowLook & {
  item: OptionItem;
  /** Whether others can be chosen beside it. */
  multiple?: boolean;
  selected?: boolean;
  /**
   * Gets the value as valueOf gives it: a number 5 arrives as "5" and a missing value as an empty
   * string, the same form that the selection holds.
   */
  onPressItem?: (value: string) => void;
};

/** One row of the list. In a long one, only those that a tap changes are drawn again. */
export const DropDownItem = memo(function DropDownItem(props: DropDownItemProps) {
  // When customTickIcon returns null or undefined, the check icon is drawn instead.
  const { item, multiple, selected = false, onPressItem, customTickIcon } = props;
  const { labelStyle, activeLabelStyle, containerStyleItem, activeItemStyle } = props;
  return (
    <PlainPressable
      accessibilityRole={multiple ? 'checkbox' : 'radio'}
      aria-checked={selected}
      onPress={() => onPressItem?.(valueOf(item))}
      style={({ pressed }) => [styles.row, containerStyleItem, selected && activeItemStyle, pressed && styles.pressed]}
    >
      <Text style={[styles.label, labelStyle, selected && activeLabelStyle]}>{item.label}</Text>
      <View style={styles.tick}>{selected && (customTickIcon?.() ?? <Icon icon="check" size={15} />)}</View>
    </PlainPressable>
  );
}, deepEqual);

/**
 * The tick's box is rendered in unselected rows too, so a mark no higher than its minHeight leaves
 * the row's height alone when it appears.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', paddingVertical: 5 },
  pressed: { opacity: 0.6 },
  label: { flex: 1, fontFamily: ThemeResources.fonts.BeVietnamProRegular },
  tick: { minHeight: sizeScale(24), justifyContent: 'center' },
});
