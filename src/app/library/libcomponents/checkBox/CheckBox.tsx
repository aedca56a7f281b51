/*
 * Draws a small square with an optional label and leaves state and presses to Toggle. Toggle hands
 * the current state to the function passed as its child, which shows or hides the fill
 * accordingly.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import type { TextKey } from '@/core/i18n/translate';
import { ColorDefault } from '@/core/theme/navigationTheme';
import { ThemeResources } from '@/core/theme/resources';

import { Text } from '../text/Text';
import { Toggle, type ToggleProps } from '../toggle/Toggle';
import { useTransition } from '../useTransition';

export type CheckBoxProps = ToggleProps & {
  disable?: boolean;
  /** The label; `t18n` is the key of a text that replaces it. */
  text?: string;
  /**
   * Only used together with `text`, which decides whether a label is drawn at all.
   */
  t18n?: TextKey;
  style?: StyleProp<ViewStyle>;
  outlineStyle?: StyleProp<ViewStyle>;
  fillStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function CheckBox(props: CheckBoxProps) {
  // What is left in `toggle`, such as the value and `onToggle`, goes to Toggle unchanged; only
  // `disable` is passed under another name.
  const { disable, text, t18n, style, outlineStyle, fillStyle, textStyle, ...toggle } = props;
  // The fill stays mounted and switches between opacity 0 and 1, so there is something to fade
  // both ways.
  const fade = useTransition('opacity');
  return (
    <Toggle {...toggle} role="checkbox" isDisabled={disable} hitSlop={10} style={[styles.row, style]}>
      {(isOn) => (
        <>
          <View style={[styles.outline, outlineStyle]}>
            <Animated.View style={[styles.fill, fillStyle, { opacity: isOn ? 1 : 0 }, fade]} />
          </View>
          {!!text && <Text t18n={t18n} text={text} style={[styles.label, textStyle]} />}
        </>
      )}
    </Toggle>
  );
}

/**
 * The 12 point fill is centred in the 16 point outline, which leaves 2 points on each side, border
 * included.
 */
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
  label: { flexShrink: 1, marginLeft: 8, fontFamily: ThemeResources.fonts.BeVietnamProRegular },
});
