/*
 * Adds the kit's style props and a pressed look to the system's pressable. `Pressable` splits its
 * props with `takeBoxStyle` and hands the rest to `PlainPressable`, which passes `onPress` through
 * `useOwnPress`. In the style list later entries win: `pressedStyle` over `style`, and `style`
 * over the box.
 */
import type { Ref } from 'react';
import {
  Pressable as NativePressable,
  type PressableProps as NativeProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';

import { type BoxStyleProps, takeBoxStyle } from './boxStyle';
import { useOwnPress } from './ownPress';

export type PressableProps = Omit<NativeProps, 'style' | 'disabled'> &
  BoxStyleProps & {
    ref?: Ref<View>;
    isDisabled?: boolean;
    /**
     * Can't be a function as in React Native, since that form is used up for the pressed look;
     * `pressedStyle` takes its place.
     */
    style?: StyleProp<ViewStyle>;
    pressedStyle?: StyleProp<ViewStyle>;
  };

/** The system's own, without a look. */
export const PlainPressable = ({ onPress, ...props }: NativeProps & { ref?: Ref<View> }) => (
  <NativePressable {...props} onPress={useOwnPress(onPress, props.disabled)} />
);

const PRESSED: ViewStyle = { opacity: 0.6 };

export function Pressable({ isDisabled = false, style, pressedStyle = PRESSED, ...props }: PressableProps) {
  const { box, rest } = takeBoxStyle(props);
  return (
    <PlainPressable
      accessibilityRole="button"
      // Rows that touch one another need 0: each would take presses from the one above it.
      hitSlop={5}
      {...rest}
      disabled={isDisabled}
      style={({ pressed }) => [box, style, pressed && pressedStyle]}
    />
  );
}
