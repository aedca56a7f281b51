import type { OptionItem } from '@/core/constants/options';
import { CheckboxGroup } from '@/platform/kit/Checkbox';

import { FieldFrame, type FieldFrameProps } from './FieldFrame';
import { useSeededState } from './useSeededState';

export type MultiChoicesNBProps = Omit<FieldFrameProps, 'children' | 'action' | 'inRow'> & {
  data?: readonly OptionItem[];
  /** The ticks that are shown; nobody is told of them. */
  defaultValue?: readonly OptionItem['value'][] | null;
  isDisabled?: boolean;
  onChangeValue?: (values: OptionItem['value'][]) => void;
};

export function MultiChoicesNB({ data = [], defaultValue, isDisabled, onChangeValue, ...frame }: MultiChoicesNBProps) {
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
