/*
 * Gives a Pressable the rounded white ground, the shadow, the hit area and the pressed look from
 * the theme. A caller's props come after the hit area and pressed look and can replace them, while
 * its style is merged last and so adds to the ground instead of removing it.
 */
import { StyleSheet } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { Pressable, type PressableProps } from '@/platform/kit/Pressable';

const { colors, themes } = ThemeResources;

/** The white ground of cards and rows that open something. */
export const PressableCard = ({ style, ...props }: PressableProps) => (
  <Pressable
    hitSlop={themes.hitSlop}
    pressedStyle={themes.pressed}
    {...props}
    style={[styles.card, themes.shadowOffset, style]}
  />
);

const styles = StyleSheet.create({ card: { borderRadius: WIDTH(8), backgroundColor: colors.white } });
