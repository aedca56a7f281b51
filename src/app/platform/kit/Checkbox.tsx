import { useState } from 'react';

import { Box, type BoxProps } from './Box';
import { KitIcon } from './icons';
import { Mark, type MarkProps } from './Mark';
import type { Choice } from './Select';

export type CheckboxProps = Omit<MarkProps, 'onPress'> & { onChange: (isChecked: boolean) => void };

export function Checkbox({ onChange, ...props }: CheckboxProps) {
  return (
    <Mark
      accessibilityRole="checkbox"
      {...props}
      radius={5}
      sign={<KitIcon name="check" size={16} color="white" strokeWidth={3} />}
      onPress={() => onChange(!props.isChecked)}
    />
  );
}

export type CheckboxGroupProps<Value> = BoxProps & {
  choices: readonly Choice<Value>[];
  /** The values ticked at the start; from then on the group keeps them itself. */
  defaultValue?: readonly Value[];
  /** Gets all ticked values, in the order of the choices. */
  onChange: (values: Value[]) => void;
  isDisabled?: boolean;
  isInvalid?: boolean;
};

export function CheckboxGroup<Value>(props: CheckboxGroupProps<Value>) {
  const { choices, defaultValue = [], onChange, isDisabled = false, isInvalid, ...box } = props;
  const [ticked, setTicked] = useState(defaultValue);

  const change = (value: Value, isTicked: boolean) => {
    const next = choices
      .map((choice) => choice.value)
      .filter((other) => (other === value ? isTicked : ticked.includes(other)));
    setTicked(next);
    onChange(next);
  };

  return (
    <Box {...box}>
      {choices.map(({ label, value, isDisabled: isClosed }, i) => (
        <Checkbox
          key={i}
          hitSlop={0}
          isChecked={ticked.includes(value)}
          isDisabled={isDisabled || isClosed}
          isInvalid={isInvalid}
          onChange={(isTicked) => change(value, isTicked)}
        >
          {label}
        </Checkbox>
      ))}
    </Box>
  );
}
