import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { PlainPressable } from '@/platform/kit/Pressable';

export type ToggleProps = {
  /** Whoever passes this owns the state: a press then only reports what it asks for. */
  value?: boolean;
  initialValue?: boolean;
  onToggle?: (next: boolean) => void;
  /** What a mark without a label is about. */
  accessibilityLabel?: string;
};

type Props = ToggleProps & {
  role: 'checkbox' | 'radio' | 'switch';
  isDisabled?: boolean;
  /** How far beyond its edges it can be pressed. */
  hitSlop: number;
  style?: StyleProp<ViewStyle>;
  children: (isOn: boolean) => ReactNode;
};

/** What check box, radio button and switch have in common: all but their look. */
export function Toggle(props: Props) {
  const { value, initialValue = false, onToggle, accessibilityLabel, role, isDisabled = false, hitSlop, style } = props;
  const [own, setOwn] = useState(initialValue);
  const isOwned = typeof value === 'boolean';
  const isOn = value ?? own;

  const toggle = () => {
    if (!isOwned) setOwn(!isOn);
    onToggle?.(!isOn);
  };
  return (
    <PlainPressable
      accessibilityRole={role}
      accessibilityLabel={accessibilityLabel}
      aria-checked={isOn}
      // One that only shows a state leaves the press to the row around it.
      pointerEvents={isOwned && !onToggle ? 'none' : 'auto'}
      disabled={isDisabled}
      hitSlop={hitSlop}
      onPress={toggle}
      style={style}
    >
      {props.children(isOn)}
    </PlainPressable>
  );
}
