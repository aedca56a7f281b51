/*
 * Shows a group of checkboxes in a field frame and keeps the ticks in its own state, seeded from
 * `defaultValue`. A tick changes that state first and is then reported, so the group also works
 * for a caller that just listens.
 */
import type { OptionItem } from '@/core/constants/options';
import { CheckboxGroup } from '@/platform/kit/Checkbox';

import { FieldFrame, type FieldFrameProps } from './FieldFrame';
import { useSeededState } from './useSeededState';

export type MultiChoicesNBProps<Value = OptionItem['value']> = Omit<
  FieldFrameProps,
  'children' | 'action' | 'inRow'
> & {
  data?: readonly OptionItem<Value>[];
  /** The ticks that are shown; nobody is told of them. */
  defaultValue?: readonly Value[] | null;
  isDisabled?: boolean;
  /**
   * Gets the whole list of ticked values, not the one that changed.
   */
  onChangeValue?: (values: Value[]) => void;
};

export function MultiChoicesNB<Value = OptionItem['value']>(props: MultiChoicesNBProps<Value>) {
  const { data = [], defaultValue, isDisabled, onChangeValue, ...frame } = props;
  // May be null or undefined, which the group gets as an empty list.
  const [ticked, setTicked] = useSeededState(defaultValue);
  return (
    <FieldFrame {...frame}>
      <CheckboxGroup
        choices={data}
        values={ticked ?? []}
        isDisabled={isDisabled}
        onChange={(values) => {
          setTicked(values);
          onChangeValue?.(values);
        }}
      />
    </FieldFrame>
  );
}
