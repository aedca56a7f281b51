import { useState } from 'react';

export type ToggleProps = {
  /** Whoever passes this owns the state: a press then only reports what it asks for. */
  value?: boolean;
  initialValue?: boolean;
  onToggle?: (next: boolean) => void;
};

/** The state of check box, radio button and switch, owned by the caller or kept here. */
export function useToggle({ value, initialValue = false, onToggle }: ToggleProps) {
  const [own, setOwn] = useState(initialValue);
  const isOn = value ?? own;
  const toggle = () => {
    if (typeof value !== 'boolean') setOwn(!isOn);
    onToggle?.(!isOn);
  };
  return [isOn, toggle] as const;
}
