/*
 * Draws a text field with an optional label, content on either side and a border that follows
 * focus, error and the disabled state. Focus lives in a shared value that the border and the
 * underlines read, while the other two arrive as props. Typed text goes through `change`, which
 * filters it, reports it and then asks the caller's form for a check. In the colours, disabled
 * outranks wrong, and wrong outranks focus.
 */
import type { ReactNode, Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, useSharedValue } from 'react-native-reanimated';

import { translate, type TextKey } from '@/core/i18n/translate';
import { type ColorTheme, useThemeColor } from '@/core/theme/navigationTheme';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT } from '@/core/utils/sizing';
import { colorOf } from '@/platform/kit/theme';

import { Label, type LabelProps, labelText } from './Label';
import { ErrorLine, FocusedLine } from './Underlines';

/**
 * There is no plain `style`, since two boxes can be styled: `styleView` is for the bordered row
 * and `styleInput` for the text itself.
 */
export type TextInputProps = Omit<NativeTextInputProps, 'style'> &
  LabelProps & {
    ref?: Ref<NativeTextInput>;
    error?: boolean;
    /** What it matches is taken out of every reported text. */
    rxFormat?: RegExp;
    /** The key of a text, for a field without a `placeholder`. */
    placeholderI18n?: TextKey;
    /** For a field without a `placeholderTextColor`. */
    placeholderTextColorTheme?: ColorTheme;
    /** Which fields `trigger`, the check of the caller's form, has to look at after every change. */
    nameTrigger?: string | string[];
    trigger?: (names: string | string[]) => unknown;
    leftChildren?: ReactNode;
    rightChildren?: ReactNode;
    /** Whether the bottom edge is drawn anew when the field gets the focus or an error. */
    hasAnimation?: boolean;
    styleView?: StyleProp<ViewStyle>;
    styleInput?: StyleProp<TextStyle>;
  };

export function TextInput(props: TextInputProps) {
  const {
    label,
    labelI18n,
    required,
    error,
    editable,
    multiline,
    rxFormat,
    placeholder,
    placeholderI18n,
    placeholderTextColor,
    placeholderTextColorTheme,
    nameTrigger,
    trigger,
    onChangeText,
    onFocus,
    onBlur,
    leftChildren,
    rightChildren,
    hasAnimation = true,
    styleView,
    styleInput,
    ...rest
  } = props;
  // Only an explicit `false` disables the field; leaving `editable` out keeps it open for typing.
  const isDisabled = editable === false;
  const isWrong = error === true;
  // Not a state: getting the focus redraws nothing.
  const isFocused = useSharedValue(false);
  // `isDisabled` is an ordinary value captured from the render, so it has to be listed as a
  // dependency. The shared value is followed without that.
  const hasFocusedLine = useDerivedValue(() => isFocused.get() && !isDisabled, [isDisabled]);
  const hasErrorLine = useDerivedValue(() => isWrong && !isDisabled, [isWrong, isDisabled]);

  // With `error` alone both colours are `error`, and with `editable: false` both are `border`, so
  // focus changes nothing in either case. Otherwise it goes from `line` to `primary`.
  const idle = useThemeColor(isDisabled ? 'border' : isWrong ? 'error' : 'line');
  const active = useThemeColor(isDisabled ? 'border' : isWrong ? 'error' : 'primary');
  const border = useAnimatedStyle(() => ({ borderColor: isFocused.get() ? active : idle }), [active, idle]);
  const selectionColor = useThemeColor('primary');
  const themePlaceholder = useThemeColor(placeholderTextColorTheme);

  const change = (typed: string) => {
    // Only the reported text is filtered: with `/\D+/g`, `12a3` is reported as `123`, but the
    // input itself shows that only once the caller passes it back as `value`.
    onChangeText?.(rxFormat ? typed.replace(rxFormat, '') : typed);
    // This comes after the report, so that a form that stores the text at once is checked with the
    // new one. `length` serves a single name and a list alike: an empty one asks for no check.
    if (nameTrigger?.length) trigger?.(nameTrigger);
  };

  // On the input, what stands before `rest` is a default that a caller can replace, and what
  // stands after it can't be overridden through `rest`.
  return (
    <View>
      {!!(label || labelI18n) && <Label label={label} labelI18n={labelI18n} required={required} />}
      <Animated.View style={[styles.row, border, styleView]}>
        {leftChildren}
        <NativeTextInput
          accessibilityLabel={labelText(props) || undefined}
          aria-invalid={isWrong}
          {...rest}
          autoCorrect={false}
          clearButtonMode="never"
          underlineColorAndroid="transparent"
          selectionColor={selectionColor}
          editable={editable}
          multiline={multiline}
          placeholder={placeholder || translate(placeholderI18n)}
          placeholderTextColor={isDisabled ? idle : (placeholderTextColor ?? themePlaceholder ?? colorOf('gray.500'))}
          onChangeText={change}
          onFocus={(event) => {
            // `onFocus` and `onBlur` are taken out of `rest`, so the caller's own handlers run
            // only because they are called here.
            isFocused.set(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            isFocused.set(false);
            onBlur?.(event);
          }}
          style={[styles.input, multiline && styles.area, styleInput]}
        />
        {rightChildren}
        {hasAnimation && (
          <>
            <FocusedLine isOpen={hasFocusedLine} />
            <ErrorLine isOpen={hasErrorLine} />
          </>
        )}
      </Animated.View>
    </View>
  );
}

/**
 * The row clips its content to keep the underlines within its rounded corners. `area` follows
 * `input` in the style list and so replaces its height and vertical padding in a multiline field.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderRadius: 5, overflow: 'hidden' },
  input: {
    flex: 1,
    height: HEIGHT(46),
    // Android's own would leave too little of this height for the letters.
    paddingVertical: 0,
    paddingHorizontal: 10,
    color: '#000',
    fontFamily: ThemeResources.fonts.BeVietnamProRegular,
    fontSize: 14,
  },
  area: { height: 100, paddingVertical: 10, textAlignVertical: 'top' },
});
