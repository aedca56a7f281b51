import { use, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { isAndroid, isIos, isWeb } from '../device';
import { type BoxStyleProps, takeBoxStyle } from './boxStyle';
import { FieldNotes, useFieldNotes } from './fieldNotes';
import { faceOf } from './textStyle';
import { colorOf } from './theme';

export type InputProps = Omit<TextInputProps, 'editable' | 'readOnly'> &
  BoxStyleProps & { isInvalid?: boolean; isReadOnly?: boolean };

export function Input({
  isInvalid: isWrong,
  isReadOnly = false,
  accessibilityLabel,
  baseStyle,
  style,
  onFocus,
  onBlur,
  ...props
}: InputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const { ref, isInvalid, notes } = useFieldNotes({ name: accessibilityLabel, isInvalid: isWrong });
  const labelId = use(FieldNotes)?.labelId;
  const border = isInvalid ? 'red.600' : isFocused ? 'primary.500' : 'gray.300';
  const { box, rest } = takeBoxStyle({
    baseStyle: [styles.input, baseStyle],
    bg: isReadOnly ? 'gray.200' : 'white',
    borderColor: border,
    ...props,
  });
  return (
    <TextInput
      ref={ref}
      // Android would cover the whole screen with its own editor when the phone lies on its side.
      disableFullscreenUI
      placeholderTextColor={colorOf('gray.500')}
      cursorColor={colorOf('primary.500')}
      // An iPhone's caret takes it too, and makes it light by itself for what is selected.
      selectionColor={colorOf(isIos ? 'primary.500' : 'primary.200')}
      {...notes}
      // Android reads what stands in a text field in place of its name.
      accessibilityLabelledBy={isAndroid && !accessibilityLabel ? labelId : undefined}
      // Phones would begin an address with a capital and replace parts of it with words.
      {...(rest.keyboardType === 'email-address' && { autoCapitalize: 'none', autoCorrect: false })}
      {...rest}
      // An iPhone would refuse the backspace, too, where a longer text has come from elsewhere.
      maxLength={rest.maxLength && Math.max(rest.maxLength, (!isWeb && rest.value?.length) || 0)}
      editable={!isReadOnly}
      onFocus={(event) => {
        setIsFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setIsFocused(false);
        onBlur?.(event);
      }}
      style={[{ color: colorOf('gray.900') }, box, style]}
    />
  );
}

/** Four lines high; scrolls inside when there are more. */
export function TextArea(props: InputProps) {
  return <Input baseStyle={styles.area} {...props} multiline />;
}

const styles = StyleSheet.create({
  input: {
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
    fontFamily: faceOf('400'),
    fontSize: 14,
  },
  area: { height: 106, lineHeight: 21, textAlignVertical: 'top' },
});
