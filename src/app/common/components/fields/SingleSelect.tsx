import type { OptionItem } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { Select } from '@/platform/kit/Select';

import { FieldFrame, type FieldFrameProps } from './FieldFrame';
import { useSeededState } from './useSeededState';

export type SingleSelectProps<Value = OptionItem['value']> = Omit<FieldFrameProps, 'children' | 'inRow'> & {
  data?: readonly OptionItem<Value>[];
  /** The choice that is shown; nobody is told of it. */
  defaultValue?: Value | null;
  placeholder?: string;
  /** Says why there is nothing to choose: see `emptyTextOf`. */
  emptyText?: string;
  isDisabled?: boolean;
  onChangeValue?: (value: Value) => void;
  /** Offers to take the choice back, unless it is required. */
  onClear?: () => void;
};

export function SingleSelect<Value = OptionItem['value']>(props: SingleSelectProps<Value>) {
  const { data = [], defaultValue, placeholder = 'Chọn', isDisabled, onChangeValue, onClear, ...others } = props;
  const { emptyText = translate('tavlo:No_data'), ...frame } = others;
  const [chosen, setChosen] = useSeededState(defaultValue);
  return (
    <FieldFrame width="100%" {...frame}>
      <Select
        choices={data}
        value={chosen ?? undefined}
        placeholder={placeholder}
        isDisabled={isDisabled}
        emptyText={emptyText}
        onChange={(value) => {
          setChosen(value);
          onChangeValue?.(value);
        }}
        onClear={onClear}
      />
    </FieldFrame>
  );
}
