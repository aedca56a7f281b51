/*
 * Wraps a pressable whose content shrinks while it is pressed and grows back on release. Both
 * press handlers write to one shared scale, which the animated style reads, so a press needs no
 * render.
 */
import { type GestureResponderEvent, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { PlainPressable } from '@/platform/kit/Pressable';

const AnimatedPressable = Animated.createAnimatedComponent(PlainPressable);

export type TouchableScaleProps = Omit<PressableProps, 'style'> & {
  /** How small the content becomes while it is pressed. */
  minScale?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Its content shrinks under the finger. */
export function TouchableScale(props: TouchableScaleProps) {
  const { minScale = 0.9, containerStyle, onPressIn, onPressOut, ...rest } = props;
  const scale = useSharedValue(1);
  const shrink = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  // Makes the handler for one target size. It has to pass the event on, because the caller's
  // handlers were taken out of `rest`. A release midway animates back from the size reached so
  // far.
  const scaleTo = (size: number, callback?: PressableProps['onPressIn']) => (event: GestureResponderEvent) => {
    scale.set(withTiming(size, { duration: 150 }));
    callback?.(event);
  };
  // `shrink` comes last in the style list, so a `transform` in `containerStyle` has no effect.
  return (
    <AnimatedPressable
      accessibilityRole="button"
      {...rest}
      onPressIn={scaleTo(minScale, onPressIn)}
      onPressOut={scaleTo(1, onPressOut)}
      style={[{ justifyContent: 'center' }, containerStyle, shrink]}
    />
  );
}
