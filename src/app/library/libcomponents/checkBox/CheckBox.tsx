import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { ColorDefault } from '@/core/theme/navigationTheme';
import { useMotion } from '@/platform/kit/useMotion';

import { Text } from '../text/Text';
import { type ToggleProps, useToggle } from '../useToggle';

export type CheckBoxProps = ToggleProps & {
  disable?: boolean;
  /** The label; `t18n` is the key of a text that replaces it. */
  text?: string;
  t18n?: string;
  style?: StyleProp<ViewStyle>;
  outlineStyle?: StyleProp<ViewStyle>;
  fillStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** What a box without a label is about. */
  accessibilityLabel?: string;
};

export function CheckBox(props: CheckBoxProps) {
  const { disable = false, text, t18n, style, outlineStyle, fillStyle, textStyle, accessibilityLabel } = props;
  const [isOn, toggle] = useToggle(props);
  const transitionDuration = useMotion(300);
  const fade = { opacity: isOn ? 1 : 0, transitionProperty: 'opacity' as const, transitionDuration };
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ checked: isOn, disabled: disable }}
      disabled={disable}
      hitSlop={10}
      onPress={toggle}
      style={[styles.row, style]}
    >
      <View style={[styles.outline, outlineStyle]}>
        <Animated.View style={[styles.fill, fillStyle, fade]} />
      </View>
      {!!text && <Text t18n={t18n} text={text} style={[styles.label, textStyle]} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start', paddingVertical: 4 },
  outline: {
    width: 16,
    height: 16,
    marginTop: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ColorDefault.primary,
    borderRadius: 1,
  },
  fill: { width: 12, height: 12, backgroundColor: ColorDefault.primary },
  label: { flexShrink: 1, marginLeft: 8 },
});
