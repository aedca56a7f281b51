/*
 * Draws one row of a list as a button that hands its own item and index back to `onPress`. The row
 * holds the result of `customItem` when that is given, and the item's text otherwise.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import type { SheetOption } from '../actionSheet/ActionSheet';
import { Button } from '../button/Button';
import { Text } from '../text/Text';

export type SelectItemProps<Option extends Partial<SheetOption>> = {
  item: Option;
  index: number;
  onPress?: (item: Option, index: number) => void;
  customItem?: (item: Option, index: number) => ReactNode;
  /**
   * Reaches the built-in text only; a row drawn by `customItem` has to style itself.
   */
  textItemStyle?: StyleProp<TextStyle>;
};

export function SelectItem<Option extends Partial<SheetOption>>(props: SelectItemProps<Option>) {
  const { item, index, onPress, customItem, textItemStyle } = props;
  return (
    <Button activeOpacity={0.85} onPress={() => onPress?.(item, index)}>
      <View style={styles.row}>
        {customItem ? (
          customItem(item, index)
        ) : (
          <Text fontSize={14} style={textItemStyle}>
            {item.text}
          </Text>
        )}
      </View>
    </Button>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 15, paddingLeft: 5, backgroundColor: 'white' },
});
