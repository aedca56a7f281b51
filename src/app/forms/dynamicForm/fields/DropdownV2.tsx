import { StyleSheet } from 'react-native';

import { FieldFrame, type FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { SingleSelect } from '@/common/components/fields/SingleSelect';
import type { OptionItem } from '@/core/constants/options';
import { DropDown } from '@/library/libcomponents/dropDown/DropDown';
import { colorOf } from '@/platform/kit/theme';

type Props<Value> = Pick<FieldFrameProps, 'label' | 'required' | 'error'> & {
  data: readonly OptionItem[];
  value: Value;
  placeholder?: string;
  isDisabled?: boolean;
  onChangeValue: (value: Value) => void;
};

/** One choice. Taking it again takes it back, which leaves an empty text. */
export function DropdownV2({ value, placeholder, onChangeValue, ...props }: Props<OptionItem['value']>) {
  return (
    <SingleSelect
      {...props}
      placeholder={props.isDisabled ? '' : placeholder}
      defaultValue={value}
      onChangeValue={(chosen) => onChangeValue(chosen === value ? '' : chosen)}
    />
  );
}

/** Several choices, of which only the number shows. */
export function MultiDropdown({ data, value, placeholder, isDisabled, onChangeValue, ...frame }: Props<string[]>) {
  const look = {
    borderColor: colorOf(frame.error ? 'red.600' : 'gray.300'),
    backgroundColor: isDisabled ? colorOf('gray.200') : 'white',
  };
  return (
    <FieldFrame {...frame}>
      <DropDown
        multiple
        data={data}
        defaultValue={value}
        placeHolder={isDisabled ? '' : placeholder}
        disabled={isDisabled}
        accessibilityLabel={frame.label}
        arrowColor={colorOf(isDisabled ? 'gray.400' : 'gray.600')}
        containerStyle={[styles.field, look]}
        dropDownStyle={styles.options}
        containerStyleItem={styles.option}
        onChangeItem={onChangeValue}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  options: { borderRadius: 8, boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)' },
  option: { minHeight: 44, paddingLeft: 8 },
  field: { minHeight: 44, paddingLeft: 12, paddingRight: 8, borderWidth: 1, borderRadius: 8 },
});
