/*
 * Draws a single tick box and a group of them, both on the inner `Tick`, which answers a press
 * with the opposite of `isChecked`. Neither keeps the ticked state: it comes in through props, and
 * a press only tells the caller what it should become. The notes from `useFieldNotes` go on the
 * box itself when it stands alone, and on the `Box` around the ticks in a group.
 */
import { Box, type BoxProps } from './Box';
import { useFieldNotes } from './fieldNotes';
import { KitIcon } from './icons';
import { Mark, type MarkProps, TOUCHABLE } from './Mark';
import type { Choice } from './Select';
import { useTicks } from './useTicks';

export type CheckboxProps = Omit<MarkProps, 'onPress'> & { onChange: (isChecked: boolean) => void };

export function Checkbox(props: CheckboxProps) {
  const { accessibilityLabel = typeof props.children === 'string' ? props.children : undefined } = props;
  const { ref, isInvalid, notes } = useFieldNotes({ name: accessibilityLabel, isInvalid: props.isInvalid });
  // `notes` and `isInvalid` follow the props, so what `useFieldNotes` returns wins over what the
  // caller passed.
  return <Tick ref={ref} {...props} {...notes} isInvalid={isInvalid} />;
}

const Tick = ({ onChange, ...props }: CheckboxProps) => (
  <Mark
    accessibilityRole="checkbox"
    {...props}
    radius={5}
    sign={<KitIcon name="check" size={16} color="white" strokeWidth={3} />}
    onPress={() => onChange(!props.isChecked)}
  />
);

export type CheckboxGroupProps<Value> = BoxProps & {
  choices: readonly Choice<Value>[];
  /** Those that are ticked. */
  values: readonly Value[];
  /** Gets all ticked values, in the order of the choices. */
  onChange: (values: Value[]) => void;
  isDisabled?: boolean;
  isInvalid?: boolean;
};

export function CheckboxGroup<Value>(props: CheckboxGroupProps<Value>) {
  const { choices, values, onChange, isDisabled = false, isInvalid: isWrong, accessibilityLabel, ...box } = props;
  const own = { name: accessibilityLabel, isInvalid: isWrong, canBeRequired: false };
  const { ref, isInvalid, notes } = useFieldNotes(own);

  const change = useTicks(values, onChange);
  // Keeps a choice if it was ticked or is the one pressed, but not both. With choices a, b, c and
  // c ticked, pressing a gives [a, c] and pressing c gives []. Filtering the choices gives their
  // order, and drops ticked values that no choice has.
  const toggle = (value: Value) =>
    change((ticked) =>
      choices.map((choice) => choice.value).filter((other) => ticked.includes(other) !== (other === value)),
    );

  return (
    <Box role="group" {...box} {...notes}>
      {choices.map(({ label, value, isDisabled: isClosed }, i) => (
        <Tick
          key={i}
          minHeight={TOUCHABLE}
          ref={i ? undefined : ref}
          hitSlop={0}
          isChecked={values.includes(value)}
          isDisabled={isDisabled || isClosed}
          isInvalid={isInvalid}
          onChange={() => toggle(value)}
        >
          {label}
        </Tick>
      ))}
    </Box>
  );
}
