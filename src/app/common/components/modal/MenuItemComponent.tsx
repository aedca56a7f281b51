/*
 * Draws one entry of a menu: a picture and a title in one shared colour, grey when disabled. The
 * title also picks the picture, and `MenuItem` gets the press and the disabled state.
 */
import { StyleSheet } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { MenuItem } from '@/platform/kit/Menu';
import { Text } from '@/platform/kit/Text';

/**
 * `MenuComponent` takes the title as React key too, so titles within one menu must differ.
 */
export type MenuItemComponentProps = {
  /** Also tells which picture stands before it. */
  title: string;
  onPress: () => void;
  isDisabled?: boolean;
};

export function MenuItemComponent({ title, onPress, isDisabled = false }: MenuItemComponentProps) {
  const color = isDisabled ? 'gray.400' : 'black';
  return (
    <MenuItem isDisabled={isDisabled} onPress={onPress}>
      <ItemIconSVG title={title} width={WIDTH(24)} height={WIDTH(24)} color={color} />
      <Text fontSize="xs" fontWeight="500" color={color} style={styles.title}>
        {title}
      </Text>
    </MenuItem>
  );
}

const styles = StyleSheet.create({ title: { flexShrink: 1 } });
