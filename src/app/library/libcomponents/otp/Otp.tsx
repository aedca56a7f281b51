/*
 * Draws a row of boxes for a code and takes the typing through one transparent text field laid
 * over them. The code lives in state here: a preset or the field sets it, the boxes show it one
 * character each, and an effect reports whether it has its full length. Focus is tracked only to
 * mark the box that is next to be filled.
 */
import { Fragment, useEffect, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { ColorDefault } from '@/core/theme/navigationTheme';
import { sizeScale } from '@/core/utils/sizing';
import { PlainPressable } from '@/platform/kit/Pressable';

import { Spacer } from '../spacer/Spacer';
import { Text } from '../text/Text';

export type OtpProps = Omit<TextInputProps, 'value' | 'defaultValue' | 'onChangeText' | 'style'> & {
  /**
   * When left out it is 0, which draws no boxes.
   */
  length?: number;
  /** A code to start with. */
  defaultOtp?: string;
  /** Its first character is shown in place of each typed one. */
  textEntry?: string;
  /**
   * Called after the code reaches its full length, and again whenever a new function is passed. A
   * caller that sets state in it should keep the function stable.
   */
  onOtpValid?: () => void;
  onOtpInValid?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  wrapInputStyle?: StyleProp<ViewStyle>;
  wrapInputActiveStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A row of boxes for a short code. One unseen field over them takes the typing, so that a whole code can be pasted. */
export function Otp(props: OtpProps) {
  const { length = 0, defaultOtp = '', textEntry, onOtpValid, onOtpInValid, ...others } = props;
  // What remains in `input` goes to the text field, so its usual props, such as the keyboard type,
  // can be given to this component.
  const { containerStyle, wrapInputStyle, wrapInputActiveStyle, textStyle, ...input } = others;
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [code, setCode] = useState('');

  // A preset of '123456' with a length of 4 becomes '1234'.
  const preset = defaultOtp.slice(0, length);
  const [applied, setApplied] = useState('');
  // Set during the render, so the boxes aren't drawn with the old code first. `applied` remembers
  // the preset, so later renders with the same one don't overwrite what has been typed.
  if (preset !== applied) {
    setApplied(preset);
    if (preset) setCode(preset);
  }

  // Runs on mounting too, so with a length above 0 and no preset `onOtpInValid` is called at the
  // start.
  useEffect(() => {
    if (code.length === length) onOtpValid?.();
    else onOtpInValid?.();
  }, [code, length, onOtpValid, onOtpInValid]);

  const type = (text: string) => {
    const typed = text.trim();
    // A longer text is refused as a whole, not cut, and the controlled `value` puts the field
    // back. Blanks are trimmed first, so a pasted ' 1234 ' fits a length of 4.
    if (typed.length <= length) setCode(typed);
  };
  // With a length of 4, '12' marks box 2, counted from 0, and the full '1234' stays on box 3.
  // Without focus -1 matches no box.
  const active = isFocused ? Math.min(code.length, length - 1) : -1;

  return (
    <PlainPressable
      accessible={false}
      tabIndex={-1}
      onPress={() => field.current?.focus()}
      style={[styles.row, containerStyle]}
    >
      {Array.from({ length }, (_, i) => (
        <Fragment key={i}>
          <View style={[styles.box, wrapInputStyle, i === active && [styles.active, wrapInputActiveStyle]]} aria-hidden>
            <Text style={[styles.character, textStyle]}>
              {i < code.length && (textEntry ?? code.slice(i)).charAt(0)}
            </Text>
          </View>
          <Spacer width={15} />
        </Fragment>
      ))}
      <TextInput
        ref={field}
        autoCapitalize="none"
        caretHidden
        underlineColorAndroid="transparent"
        selectionColor="transparent"
        {...input}
        value={code}
        onChangeText={type}
        onFocus={(event) => {
          // The handlers here replace the ones spread from `input`, so those have to be called by
          // hand.
          setIsFocused(true);
          input.onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          input.onBlur?.(event);
        }}
        style={styles.field}
      />
    </PlainPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start' },
  box: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    width: 32,
    height: 40,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ColorDefault.border,
    borderRadius: 5,
  },
  active: { borderColor: ColorDefault.primary },
  character: { color: ColorDefault.primary, fontSize: sizeScale(14) },
  field: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 40,
    opacity: 0,
    color: 'transparent',
    backgroundColor: 'transparent',
    textAlign: 'center',
  },
});
