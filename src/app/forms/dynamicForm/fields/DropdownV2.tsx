/*
 * Fits the app's select components to the forms, for one choice and for several. Neither component
 * here holds state: the value comes in as a prop, and a choice or a clearing goes out through
 * onChangeValue.
 */
import { FieldFrame, type FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { SingleSelect } from '@/common/components/fields/SingleSelect';
import type { OptionItem } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { MultiSelect } from '@/platform/kit/Select';

/**
 * Held is what the form stores: the option's own value for a single choice, an array of such
 * values for several.
 */
type Props<Value, Held = Value> = Pick<FieldFrameProps, 'label' | 'required' | 'error' | 'action'> & {
  data: readonly OptionItem<Value>[];
  value: Held;
  placeholder?: string;
  emptyText?: string;
  isDisabled?: boolean;
  onChangeValue: (value: Held) => void;
};

/** One choice. One that is taken back leaves an empty text. */
export function DropdownV2({ value, placeholder, onChangeValue, ...props }: Props<OptionItem['value']>) {
  // isDisabled stays in props because it is both passed on and used to blank the placeholder.
  return (
    <SingleSelect
      {...props}
      placeholder={props.isDisabled ? '' : placeholder}
      defaultValue={value}
      onChangeValue={onChangeValue}
      onClear={() => onChangeValue('')}
    />
  );
}

/** Several choices, of which only the number shows. */
export function MultiDropdown<Value>(props: Props<Value, Value[]>) {
  // The value must be an array, as its length makes the summary: two choices give '2 - Đã chọn'.
  const { data, value, placeholder = 'Chọn', isDisabled, onChangeValue, ...frame } = props;
  return (
    <FieldFrame {...frame}>
      <MultiSelect
        choices={data}
        values={value}
        summary={`${value.length} - Đã chọn`}
        placeholder={isDisabled ? '' : placeholder}
        isDisabled={isDisabled}
        emptyText={translate('tavlo:No_data')}
        onChange={onChangeValue}
        onClear={() => onChangeValue([])}
      />
    </FieldFrame>
  );
}
