/*
 * Pairs kinds of form element with the components that draw them, and holds the small adapters
 * that turn the common widget props into what each field component asks for. A caller picks a
 * component by the element's kind; the adapter reads label, limits and options from the element
 * and passes the form's value down. The value arrives as `unknown` and is cast, not checked, so an
 * entry is right only if the form holds that shape for that kind. Changes go back through
 * `onChange` as the field reports them. The adapters are function declarations, which are hoisted,
 * so the table can name them before they appear.
 */
import type { ComponentType } from 'react';

import { DatePickerQuyTrinhDong } from '@/common/components/fields/DatePickerQuyTrinhDong';
import { DonViHanhChinh } from '@/common/components/fields/DVHCForm';
import { FieldFrame } from '@/common/components/fields/FieldFrame';
import { FileField } from '@/common/components/fields/files/FileField';
import { InputNB } from '@/common/components/fields/InputNB';
import { CAP_DON_VI_HANH_CHINH, DVMC_TYPE, EKieuDuLieu } from '@/core/constants/formFields';
import type { AdministrativeAddress } from '@/core/utils/address';
import { type DateValue, readDate } from '@/core/utils/dateText';
import type { FileItem } from '@/network/records/files';
import { Checkbox } from '@/platform/kit/Checkbox';
import { Text } from '@/platform/kit/Text';

import { WheelField } from '../shared/dates/WheelField';
import { HTMLInput } from '../shared/fields/HTMLInput';
import { RadioButtonNB } from '../shared/fields/RadioButtonNB';
import { withChosen } from '../shared/fields/withChosen';
import { catalogues } from './catalogues';
import { BacLuong } from './fields/BacLuong';
import { CatalogueSelect, CommendationForms } from './fields/CatalogueSelect';
import { DonViViTriChucDanh } from './fields/DonViViTriChucDanh';
import { DropdownV2, MultiDropdown } from './fields/DropdownV2';
import { NhanSuDynamicForm } from './fields/NhanSuDynamicForm';
import { type ElementKind, type FormElement, optionsOf } from './formElement';
import { formChuongSach } from './research/chapters';
import type { MemberRow } from './research/members';
import { Table } from './table/Table';
import { TableLyLich } from './table/TableLyLich';
import { TableMinhChung } from './table/TableMinhChung';
import { TableNhanSu } from './table/TableNhanSu';
import { frameOf, useSibling, type WidgetProps } from './widgetProps';

/**
 * Keys are optional, so a lookup can give undefined and a kind left out raises no type error. The
 * catalogue entries need a cast in the table because `Object.fromEntries` knows its keys only as
 * strings.
 */
type Widgets = { [Kind in ElementKind]?: ComponentType<WidgetProps> };

/** The widget of each kind. The others have none. */
export const widgets: Widgets = {
  ...(Object.fromEntries(Object.keys(catalogues).map((kind) => [kind, CatalogueSelect])) as Widgets),
  [DVMC_TYPE.HINH_THUC_KHEN_THUONG]: CommendationForms,
  [DVMC_TYPE.BAC_LUONG]: BacLuong,
  [DVMC_TYPE.TEST]: DonViViTriChucDanh,
  [DVMC_TYPE.TEXT_BLOCK]: TextBlock,
  [DVMC_TYPE.TEXT_INPUT]: TextInputV2,
  [DVMC_TYPE.TEXT_AREA]: TextInputV2,
  [DVMC_TYPE.INPUT_NUMBER]: TextInputV2,
  [DVMC_TYPE.HTML]: HtmlElement,
  [DVMC_TYPE.DROP_LIST_SINGLE]: OneOption,
  [DVMC_TYPE.DROP_LIST_MULTI]: SeveralOptions,
  [DVMC_TYPE.CHECKLIST]: SeveralOptions,
  [DVMC_TYPE.RADIO_BUTTON]: RadioButtonDynamicForm,
  [DVMC_TYPE.CHECK_BOX]: CheckBoxDynamicForm,
  [DVMC_TYPE.DATE_PICKER]: DatePickerV2,
  [DVMC_TYPE.DATE_TIME_PICKER]: DatePickerV2,
  [DVMC_TYPE.MONTH_YEAR]: MonthOrYear,
  [DVMC_TYPE.YEAR_PICKER]: MonthOrYear,
  [DVMC_TYPE.DON_VI_HANH_CHINH]: AddressElement,
  [DVMC_TYPE.UPLOAD_SINGLE]: FileElement,
  [DVMC_TYPE.UPLOAD_MULTI]: FileElement,
  [DVMC_TYPE.NHAN_SU]: NhanSuDynamicForm,
  [DVMC_TYPE.TABLE]: PlainTable,
  [DVMC_TYPE.TABLE_CHUONG_SACH]: ChapterTable,
  [DVMC_TYPE.TABLE_LY_LICH]: TableLyLich,
  [DVMC_TYPE.TABLE_MINH_CHUNG]: TableMinhChung,
  [DVMC_TYPE.TABLE_NHAN_SU]: TableNhanSu,
};

/**
 * Draws the label alone and ignores value, error and `onChange`, so it never writes to the form.
 */
function TextBlock({ element }: WidgetProps) {
  return <Text fontWeight="600">{element.label}</Text>;
}

/**
 * Serves three kinds: a text area sets `textArea`, a number input sets the NUMBER type, and a
 * plain text input sets neither.
 */
function TextInputV2(props: WidgetProps) {
  const { element, value, disabled, onChange } = props;
  // The length limit falls back with `||`, so a `max` of 0 counts as none: 40 gives 40, while 0 or
  // a missing one gives 255.
  return (
    <InputNB
      {...frameOf(props)}
      defaultValue={value as string}
      takesEmpty
      textArea={element.type === DVMC_TYPE.TEXT_AREA}
      type={element.type === DVMC_TYPE.INPUT_NUMBER ? EKieuDuLieu.NUMBER : undefined}
      maxLength={element.max || 255}
      isDisabled={disabled}
      onChangeValue={onChange}
    />
  );
}

/**
 * The stored HTML goes in as `defaultValue` and edits come back through `onChange`.
 */
function HtmlElement(props: WidgetProps) {
  const { value, disabled, onChange } = props;
  return (
    <HTMLInput {...frameOf(props)} defaultValue={value as string} isDisabled={disabled} onChangeValue={onChange} />
  );
}

/**
 * The options pass through `withChosen` together with the stored value before they reach the
 * dropdown; SeveralOptions hands its options over as they are.
 */
function OneOption(props: WidgetProps) {
  const { element, value, disabled, onChange } = props;
  return (
    <DropdownV2
      {...frameOf(props)}
      data={withChosen(optionsOf(element), value as string)}
      value={value as string}
      disabled={disabled}
      onChange={onChange}
    />
  );
}

/**
 * Drop lists and checklists with several answers share this one, and nothing here tells them
 * apart. The form's value is taken to be a list of texts.
 */
function SeveralOptions(props: WidgetProps) {
  const { element, value, disabled, onChange } = props;
  return (
    <MultiDropdown
      {...frameOf(props)}
      data={optionsOf(element)}
      value={value as string[]}
      disabled={disabled}
      onChange={onChange}
    />
  );
}

/**
 * Holds one text like OneOption, but passes it as `defaultValue` and leaves the options as the
 * element gives them.
 */
function RadioButtonDynamicForm(props: WidgetProps) {
  const { element, value, disabled, onChange } = props;
  return (
    <RadioButtonNB
      {...frameOf(props)}
      data={optionsOf(element)}
      defaultValue={value as string}
      isDisabled={disabled}
      onChangeValue={onChange}
    />
  );
}

/**
 * The label stands beside the box, so the frame gets just the error. A value not set yet shows as
 * unticked, and an empty label as two dashes.
 */
function CheckBoxDynamicForm({ element, value, error, disabled, onChange }: WidgetProps) {
  return (
    <FieldFrame error={error}>
      <Checkbox isChecked={!!value} isDisabled={disabled} isInvalid={!!error} onChange={onChange}>
        {element.label || '--'}
      </Checkbox>
    </FieldFrame>
  );
}

/**
 * A DATE_PICKER element asks for a date, the other kind for date and time. The limits go through
 * `readDate` first, while the value is handed over as the form holds it.
 */
function DatePickerV2({ element, value, error, disabled, onChange }: WidgetProps) {
  return (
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
    />
  );
}

/**
 * One wheel for two kinds: MONTH_YEAR turns months, YEAR_PICKER years. Unlike in DatePickerV2, the
 * limits stay the texts that the element carries.
 */
function MonthOrYear(props: WidgetProps) {
  const { element, value, disabled, onChange } = props;
  return (
    <WheelField
      {...frameOf(props)}
      type={element.type === DVMC_TYPE.MONTH_YEAR ? 'month' : 'year'}
      value={value as DateValue}
      min={element.minDate as string}
      max={element.maxDate as string}
      isDisabled={disabled}
      onChange={onChange}
    />
  );
}

/**
 * An element without a level gets XA. The fallback is `??`, so a level of 0 would be kept.
 */
function AddressElement({ element, value, error, disabled, onChange }: WidgetProps) {
  return (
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
}

/**
 * Being disabled takes away the add button, deletion and the notice together, while the files are
 * still passed on. An element can also hide the notice by itself.
 */
function FileElement({ element, value, error, disabled, onChange }: WidgetProps) {
  return (
    <FileField
      label={element.label}
      isRequired={element.isRequired}
      error={error}
      singleType={element.type === DVMC_TYPE.UPLOAD_SINGLE}
      fileTypeAllow={element.fileType}
      hideNotice={element.hideNotice || disabled}
      files={value as FileItem[]}
      disableDelete={disabled}
      hideButton={disabled}
      onChange={onChange}
    />
  );
}

/**
 * The columns of a row are the element's own related elements; without any, the table gets an
 * empty row form.
 */
function PlainTable(props: WidgetProps) {
  return <Table {...props} rowForm={(props.element.relatedElement ?? []) as FormElement[]} />;
}

/** The authors of a book's chapters are chosen from the members that the form lists. */
function ChapterTable(props: WidgetProps) {
  // A hook, so it has to run on each drawing, before anything conditional. Only a member table in
  // the same list of siblings is found; until it holds something the result may be undefined, and
  // the row form is then built from no members.
  const members = useSibling(props, ({ type }) => type === DVMC_TYPE.TABLE_NHAN_SU) as MemberRow[] | undefined;
  return <Table {...props} rowForm={formChuongSach(members ?? [])} />;
}
