import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { Pressable } from '@/platform/kit/Pressable';

type Props = {
  children?: ReactNode;
  onPress?: () => void;
  isDisabled?: boolean;
  accessibilityLabel?: string;
  /** Adds the red mark of classes and their people at the left edge. */
  isMarked?: boolean;
  /** Adds a bar in this colour at the left, which tells kinds or states apart. */
  barColor?: string;
  style?: StyleProp<ViewStyle>;
};

const { colors, themes } = ThemeResources;

/** The white ground on which lists and records stand. As wide as its place; the list keeps the cards apart. */
export function Card({ isMarked = false, barColor, style, onPress, isDisabled, children, ...props }: Props) {
  const look = [styles.card, barColor && styles.besideBar, themes.shadowOffset, style];
  const content = (
    <>
      {isMarked && (
        <View style={styles.mark}>
          <ItemIconSVG title="card-LTC-3" />
        </View>
      )}
      {barColor && <View style={[styles.bar, { backgroundColor: barColor }]} />}
      {children}
    </>
  );
  if (!onPress && !isDisabled) {
    return (
      <View {...props} style={look}>
        {content}
      </View>
    );
  }
  return (
    <Pressable {...props} isDisabled={isDisabled} pressedStyle={themes.pressed} style={look} onPress={onPress}>
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: WIDTH(16),
    paddingVertical: HEIGHT(12),
    borderRadius: WIDTH(8),
    backgroundColor: colors.white,
  },
  besideBar: { paddingLeft: WIDTH(24) },
  bar: {
    position: 'absolute',
    left: WIDTH(8),
    top: HEIGHT(8),
    bottom: HEIGHT(8),
    width: WIDTH(4),
    borderRadius: WIDTH(2),
  },
  mark: { position: 'absolute', left: 0, top: HEIGHT(14) },
});
