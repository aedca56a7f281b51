import { StyleSheet } from 'react-native';

import { FieldFrame, type FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { SingleSelect } from '@/common/components/fields/SingleSelect';
import type { OptionItem } from '@/core/constants/options';
import { DropDown } from '@/library/libcomponents/dropDown/DropDown';
import { colorOf } from '@/platform/kit/theme';

type Props<Value> = Pick<FieldFrameProps, 'label' | 'required' | 'error' | 'children'> & {
  data: readonly OptionItem[];
  value: Value;
  placeholder?: string;
  disabled?: boolean;
  onChange: (value: Value) => void;
};

/** One choice. Taking it again takes it back, which leaves an empty text. */
export function DropdownV2({ value, placeholder, disabled, onChange, ...props }: Props<OptionItem['value']>) {
  return (
    <SingleSelect
      {...props}
      placeholder={disabled ? '' : placeholder}
      defaultValue={value}
      isDisabled={disabled}
      onChangeValue={(chosen) => onChange(chosen === value ? '' : chosen)}
    />
  );
}

/** Several choices, of which only the number shows. */
export function MultiDropdown({ data, value, placeholder, disabled, onChange, ...frame }: Props<string[]>) {
  const edge = frame.error ? 'red.600' : 'gray.300';
  return (
    <FieldFrame {...frame}>
      <DropDown
        multiple
        data={data}
        defaultValue={value}
        placeHolder={disabled ? '' : placeholder}
        disabled={disabled}
        accessibilityLabel={frame.label}
        arrowColor={colorOf(disabled ? 'gray.400' : 'gray.600')}
        containerStyleItem={styles.option}
        dropDownStyle={styles.options}
        onChangeItem={onChange}
        containerStyle={[
          styles.field,
          { borderColor: colorOf(edge), backgroundColor: disabled ? colorOf('gray.200') : 'white' },
        ]}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  options: { borderRadius: 8, boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)' },
  option: { minHeight: 44, paddingLeft: 8 },
  field: { minHeight: 44, paddingLeft: 12, paddingRight: 8, borderWidth: 1, borderRadius: 8 },
});
