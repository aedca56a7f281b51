/*
 * Adapts the props that a form gives its widgets to the input components that the app has already.
 * A component here reads the element for its label, limits and choices, casts the untyped value to
 * what its input expects, and passes changes back to the form. The casts check nothing at run
 * time, so the stored value must already have the right shape for the element's type. Nothing here
 * keeps state.
 */
import { DatePickerQuyTrinhDong } from '@/common/components/fields/DatePickerQuyTrinhDong';
import { DonViHanhChinh } from '@/common/components/fields/DVHCForm';
import { FIELD_GAP, FieldFrame } from '@/common/components/fields/FieldFrame';
import { FileField } from '@/common/components/fields/files/FileField';
import { InputNB } from '@/common/components/fields/InputNB';
import { TextLabelQuyTrinh } from '@/common/components/fields/TextLabelQuyTrinh';
import { CAP_DON_VI_HANH_CHINH, DVMC_TYPE } from '@/core/constants/formFields';
import type { AdministrativeAddress } from '@/core/utils/address';
import { type DateValue, readDate } from '@/core/utils/dateText';
import type { FileItem } from '@/network/records/files';
import { Checkbox } from '@/platform/kit/Checkbox';
import { Text } from '@/platform/kit/Text';

import { WheelField } from '../../shared/dates/WheelField';
import type { WheelType } from '../../shared/dates/WheelsBelow';
import { HTMLInput } from '../../shared/fields/HTMLInput';
import { RadioButtonNB } from '../../shared/fields/RadioButtonNB';
import { withChosen } from '../../shared/fields/withChosen';
import { optionsOf } from '../formElement';
import { fieldOf, frameOf, type WidgetProps } from '../widgetProps';
import { DropdownV2, MultiDropdown } from './DropdownV2';

// Elements that a field of the app draws as it is.

export const TextBlock = ({ element }: WidgetProps) => (
  <Text fontWeight="600" style={{ marginBottom: FIELD_GAP }}>
    {element.label}
  </Text>
);

/**
 * One component serves three kinds of text: the element's type decides between a single line, a
 * text area and the numeric keyboard.
 */
export function TextInputV2(props: WidgetProps) {
  // Both a missing max and a max of 0 end up as 255, because the fallback uses || and not ??.
  const { type, max } = props.element;
  return (
    <InputNB
      {...fieldOf(props)}
      defaultValue={props.value as string}
      takesEmpty
      textArea={type === DVMC_TYPE.TEXT_AREA}
      keyboardType={type === DVMC_TYPE.INPUT_NUMBER ? 'numeric' : undefined}
      maxLength={max || 255}
    />
  );
}

export const HtmlElement = (props: WidgetProps) => (
  <HTMLInput {...fieldOf(props)} defaultValue={props.value as string} />
);

/**
 * What is stored is the option's value, or its label when it has none: { label: 'A', value: 1 }
 * stores 1, and { label: 'B' } stores 'B'. The cast to string changes nothing, so a number stays a
 * number.
 */
export function OneOption(props: WidgetProps) {
  const value = props.value as string;
  return <DropdownV2 {...fieldOf(props)} data={withChosen(optionsOf(props.element), value)} value={value} />;
}

/**
 * The stored value must be an array, even when nothing is chosen, because MultiDropdown reads its
 * length.
 */
export function SeveralOptions(props: WidgetProps) {
  const values = props.value as string[];
  return <MultiDropdown {...fieldOf(props)} data={withChosen(optionsOf(props.element), values)} value={values} />;
}

/**
 * Here optionsOf puts the label in place of the value, so { label: 'A', value: 1 } is stored and
 * compared as 'A'.
 */
export function RadioButtonDynamicForm(props: WidgetProps) {
  const value = props.value as string;
  return <RadioButtonNB {...fieldOf(props)} data={withChosen(optionsOf(props.element), value)} defaultValue={value} />;
}

/**
 * The label stands beside the box and not above it, so the frame gets it only as its name. A value
 * that isn't set yet counts as unchecked.
 */
export const CheckBoxDynamicForm = ({ element, value, error, disabled, onChange }: WidgetProps) => (
  <FieldFrame name={element.label} required={element.isRequired} error={error} marginBottom={FIELD_GAP}>
    <Checkbox isChecked={!!value} isDisabled={disabled} onChange={onChange}>
      <TextLabelQuyTrinh label={element.label || '--'} isRequired={element.isRequired} color="gray.900" />
    </Checkbox>
  </FieldFrame>
);

/**
 * Only DATE_PICKER asks for a bare date; another type that is drawn with this component gets a
 * time as well. Clearing stores an empty text, not null.
 */
export const DatePickerV2 = ({ element, value, error, disabled, onChange }: WidgetProps) => (
  <DatePickerQuyTrinhDong
    label={element.label}
    isRequired={element.isRequired}
    error={error}
    mode={element.type === DVMC_TYPE.DATE_PICKER ? 'date' : 'datetime'}
    defaultValue={value as DateValue}
    minDate={readDate(element.minDate)}
    maxDate={readDate(element.maxDate)}
    isDisabled={disabled}
    onDateChange={onChange}
    onClear={() => onChange('')}
  />
);

export const MonthYear = (props: WidgetProps) => <Wheels {...props} type="month" />;
export const YearPicker = (props: WidgetProps) => <Wheels {...props} type="year" />;

/**
 * The type is that of the wheels, 'month' or 'year', not the element's. It is taken out first so
 * that the rest are plain widget props for frameOf. The limits go on as they are stored, without
 * the readDate that DatePickerV2 applies.
 */
function Wheels({ type, ...props }: WidgetProps & { type: WheelType }) {
  const { element, value, disabled, onChange } = props;
  return (
    <WheelField
      {...frameOf(props)}
      type={type}
      value={value as DateValue}
      min={element.minDate as string}
      max={element.maxDate as string}
      isDisabled={disabled}
      onChange={onChange}
      onClear={() => onChange('')}
    />
  );
}

/**
 * A level of 0 would be kept, since only null or undefined falls back to XA.
 */
export const AddressElement = ({ element, value, error, disabled, onChange }: WidgetProps) => (
  <DonViHanhChinh
    label={element.label}
    isRequired={element.isRequired}
    error={error}
    capDonViHanhChinh={element.level ?? CAP_DON_VI_HANH_CHINH.XA}
    value={value as AdministrativeAddress}
    disabled={disabled}
    onChange={onChange}
  />
);

/**
 * A disabled field still lists its files, but deleting, the button and the notice all go. The
 * element can hide the notice alone.
 */
export const FileElement = ({ element, value, error, disabled, onChange }: WidgetProps) => (
  <FileField
    label={element.label}
    isRequired={element.isRequired}
    error={error}
    singleType={element.type === DVMC_TYPE.UPLOAD_SINGLE}
    fileTypeAllow={element.fileType}
    files={value as FileItem[]}
    disableDelete={disabled}
    hideButton={disabled}
    hideNotice={disabled || element.hideNotice}
    onChange={onChange}
  />
);
