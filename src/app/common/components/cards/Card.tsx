import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Pressable } from '@/platform/kit/Pressable';

type Props = {
  children?: ReactNode;
  onPress?: () => void;
  isDisabled?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

const { colors, themes } = ThemeResources;

/** The white ground on which lists and records stand. As wide as its place; the list keeps the cards apart. */
export function Card({ style, onPress, isDisabled, ...props }: Props) {
  const look = [styles.card, themes.shadowOffset, style];
  if (!onPress && !isDisabled) return <View {...props} style={look} />;
  return <Pressable {...props} isDisabled={isDisabled} pressedStyle={themes.pressed} style={look} onPress={onPress} />;
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: WIDTH(16),
    paddingVertical: HEIGHT(12),
    borderRadius: WIDTH(8),
    backgroundColor: colors.white,
  },
});
