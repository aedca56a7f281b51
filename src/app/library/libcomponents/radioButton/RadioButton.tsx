/*
 * Draws a radio button as a ring with a dot that grows when it is chosen. `Toggle` holds the
 * behaviour and hands the on state to the function that draws; sizes and colours are worked out
 * here, and transitions carry the changes.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { Toggle, type ToggleProps } from '../toggle/Toggle';
import { useTransition } from '../useTransition';

const SIZE = 30;
const ACTIVE_COLOR = '#ff00a9';
const UN_ACTIVE_COLOR = '#999999';
const DISABLED_COLOR = '#add6e8';
const STROKE_WIDTH = 3;

export type RadioButtonProps = ToggleProps & {
  disabled?: boolean;
  /** The ring is 10 larger. */
  sizeDot?: number;
  strokeWidth?: number;
  activeColor?: string;
  unActiveColor?: string;
};

export function RadioButton(props: RadioButtonProps) {
  const { disabled, sizeDot = SIZE - 10, strokeWidth = STROKE_WIDTH, ...others } = props;
  const { activeColor = ACTIVE_COLOR, unActiveColor = UN_ACTIVE_COLOR, ...toggle } = others;
  const recolor = useTransition('borderColor', 200);
  const grow = useTransition(['width', 'height', 'backgroundColor'], 200);

  // With the defaults the dot's size is 20, so the ring is 30 wide and the full dot 17, which
  // leaves a gap inside the stroke of 3.
  const size = sizeDot + 10;
  const ring = { width: size, height: size, borderRadius: size / 2, borderWidth: strokeWidth };
  const fullDot = sizeDot - strokeWidth;
  // The slop widens the touch area to 44: a ring of 30 gets 7 on each side, and one of 44 or more
  // gets none.
  return (
    <Toggle {...toggle} role="radio" isDisabled={disabled} hitSlop={Math.max(0, (44 - size) / 2)}>
      {(isOn) => {
        // Being off is asked first, so a disabled button has its own colour only while it is on.
        const color = !isOn ? unActiveColor : disabled ? DISABLED_COLOR : activeColor;
        // When off, the dot stays mounted at size 0, so there is something to grow from.
        const dot = { width: isOn ? fullDot : 0, height: isOn ? fullDot : 0, borderRadius: fullDot / 2 };
        return (
          <Animated.View style={[styles.centred, ring, { borderColor: color }, recolor]}>
            <Animated.View style={[dot, { backgroundColor: color }, grow]} />
          </Animated.View>
        );
      }}
    </Toggle>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
