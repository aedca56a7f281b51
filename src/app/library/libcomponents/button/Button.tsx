/*
 * A touchable with three looks that draws either its children or a text of its own. The preset
 * lays down the base style, the button's colour goes over it and the caller's style over both; the
 * text's style is layered the same way. Other touchable properties pass straight through, so a
 * caller can also replace the accessibility role.
 */
import { StyleSheet, type TextStyle, type StyleProp, TouchableOpacity, type TouchableOpacityProps } from 'react-native';

import type { TextKey } from '@/core/i18n/translate';
import { ColorDefault, type ColorTheme, useThemeColor } from '@/core/theme/navigationTheme';
import { sizeScale } from '@/core/utils/sizing';
import { useOwnPress } from '@/platform/kit/ownPress';

import { FontDefault } from '../text/presets';
import { Text } from '../text/Text';

export type ButtonProps = TouchableOpacityProps & {
  preset?: 'default' | 'primary' | 'outline';
  /** Shown when there are no children; `t18n` is the key of a text that goes before it. */
  text?: string;
  t18n?: TextKey;
  textColor?: string;
  textColorTheme?: ColorTheme;
  buttonColor?: string;
  /** A colour of the navigation theme; goes before `buttonColor`. */
  buttonColorTheme?: ColorTheme;
  textStyle?: StyleProp<TextStyle>;
};

export function Button(props: ButtonProps) {
  // Children other than null or undefined take the place of the whole Text, and the text
  // properties then have no effect.
  const { preset = 'default', text, t18n, textColor, textColorTheme, textStyle, style, children, ...others } = props;
  // `onPress` is taken out because it goes through `useOwnPress` first. `disabled` stays in
  // `rest`, so both the hook and the touchable get it.
  const { buttonColor, buttonColorTheme, onPress, ...rest } = others;
  const backgroundColor = useThemeColor(buttonColorTheme) ?? buttonColor;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...rest}
      onPress={useOwnPress(onPress, props.disabled)}
      style={[stylesView[preset], !!backgroundColor && { backgroundColor }, style]}
    >
      {children ?? (
        <Text
          t18n={t18n}
          text={text}
          color={textColor}
          colorTheme={textColorTheme}
          style={[stylesText[preset], textStyle]}
        />
      )}
    </TouchableOpacity>
  );
}

const stylesView = StyleSheet.create({
  default: {},
  primary: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 5,
    borderRadius: 4,
    backgroundColor: ColorDefault.primary,
  },
  outline: { paddingVertical: 0, paddingHorizontal: 0, borderRadius: 4 },
});

/**
 * Shared by two presets and computed once, when the module loads.
 */
const title: TextStyle = { fontFamily: FontDefault.primary, fontSize: sizeScale(16) };
const stylesText = StyleSheet.create({ default: {}, primary: title, outline: title });
