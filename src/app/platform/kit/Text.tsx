/*
 * Draws text in the kit's look and lets nested text know that it stands inside another one. Text
 * hands that fact from the InsideText context to textStyle and sends its presses through
 * useOwnPress; Heading and Link only preset props and leave the rest to Text.
 */
import { createContext, type Ref, use } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';

import { useOwnPress } from './ownPress';
import { textStyle, type TextStyleProps } from './textStyle';

export type TextProps = NativeTextProps & TextStyleProps & { ref?: Ref<NativeText> };

const InsideText = createContext(false);

export function Text({ fontSize, color, fontWeight, italic, style, onPress, children, ...props }: TextProps) {
  const isInside = use(InsideText);
  // A plain string can hold no nested Text, so only other children need the provider around them.
  return (
    <NativeText
      {...props}
      onPress={useOwnPress(onPress, props.disabled)}
      style={textStyle({ fontSize, color, fontWeight, italic, style }, isInside)}
    >
      {typeof children === 'string' ? children : <InsideText value>{children}</InsideText>}
    </NativeText>
  );
}

export function Heading({ fontSize = 'xl', fontWeight = '600', ...props }: TextProps) {
  return <Text accessibilityRole="header" {...props} fontSize={fontSize} fontWeight={fontWeight} />;
}

export type LinkProps = Omit<TextProps, 'onPress'> & { onPress: () => void };

export function Link({ color = 'blue.600', style, ...props }: LinkProps) {
  return (
    <Text accessibilityRole="link" {...props} color={color} style={[{ textDecorationLine: 'underline' }, style]} />
  );
}
