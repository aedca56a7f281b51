/*
 * Maps the data kind of a form field to the widget that edits it. The widgets share one set of
 * props and adapt them to the field components: frameOf supplies label, requirement and error, the
 * stored value is cast to what the kind holds, and changes go back through onChange. Nothing is
 * kept here, so the form remains the owner of the values. Of these widgets, CatalogueWidget alone
 * selects from the store itself. Whoever looks up a kind must expect undefined for those without a
 * widget.
 */
import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';

import { DatePickerQuyTrinhDong } from '@/common/components/fields/DatePickerQuyTrinhDong';
import { FIELD_GAP } from '@/common/components/fields/FieldFrame';
import { FileField } from '@/common/components/fields/files/FileField';
import { InputNB } from '@/common/components/fields/InputNB';
import { MultiChoicesNB } from '@/common/components/fields/MultiChoicesNB';
import { isEmpty } from '@/common/components/fields/rules';
import { SingleSelect } from '@/common/components/fields/SingleSelect';
import { HtmlText } from '@/common/components/html/HtmlText';
import { emptyTextOf } from '@/common/components/load/emptyText';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { textOptions } from '@/core/constants/options';
import type { RootState } from '@/core/store/store';
import type { DateValue } from '@/core/utils/dateText';
import type { FormFieldConfig } from '@/network/records/forms';
import { Box } from '@/platform/kit/Box';

import { latestYear } from './dates/latestYear';
import { WheelField } from '../shared/dates/WheelField';
import { HTMLInput } from '../shared/fields/HTMLInput';
import { RadioButtonNB } from '../shared/fields/RadioButtonNB';
import type { HeldPerson } from '../shared/people/usePersonName';
import { withChosen } from '../shared/fields/withChosen';
import { QLDTSinhVien, TCNSCanBo } from './people/PersonPicker';
import { TableQuyTrinh } from './table/TableQuyTrinh';
import { retryCatalogues } from './useFormCatalogues';
import { filesIn } from './views/getValue';

export type WidgetProps = {
  cauHinh: FormFieldConfig;
  required?: boolean;
  /** What the form holds; the field's kind tells what that is. */
  defaultValue?: unknown;
  /**
   * Clearing a date, an hour or a month passes null, clearing a single choice undefined.
   */
  onChange: (value: unknown) => void;
  error?: string;
  disabled?: boolean;
};

/** The widget of each data kind. The others have none. */
export const widgets: { [Kind in FormFieldConfig['kieuDuLieu']]?: ComponentType<WidgetProps> } = {
  [EKieuDuLieu.TEXT]: TextWidget,
  [EKieuDuLieu.NUMBER]: TextWidget,
  [EKieuDuLieu.DECIMAL]: TextWidget,
  [EKieuDuLieu.BOOLEAN]: BooleanWidget,
  [EKieuDuLieu.DATE]: DateWidget,
  [EKieuDuLieu.HOUR]: DateWidget,
  [EKieuDuLieu.MONTH]: MonthYearQuyTrinhDong,
  [EKieuDuLieu.FILE]: FileWidget,
  [EKieuDuLieu.CAN_BO]: StaffWidget,
  [EKieuDuLieu.SINH_VIEN]: StudentWidget,
  [EKieuDuLieu.TABLE]: TableWidget,
  [EKieuDuLieu.DANHMUC]: CatalogueWidget,
  [EKieuDuLieu.DOAN_VAN_BAN]: ParagraphWidget,
};

const frameOf = ({ cauHinh, required, error }: WidgetProps) => ({ label: cauHinh.ten, required, error });

/**
 * The widgets are function declarations because the map above reads their names while the module
 * loads; a `const` declared down here would throw there.
 */
function TextWidget(props: WidgetProps) {
  const { cauHinh, defaultValue, disabled, onChange } = props;
  // `??` replaces only null and undefined, so a stored 0 is shown as '0' and not as an empty
  // field.
  const field = {
    ...frameOf(props),
    defaultValue: String((defaultValue ?? '') as string | number),
    placeholder: cauHinh.ten,
    isDisabled: disabled,
    onChangeValue: onChange,
  };
  // Comes before the text area is considered, so the editor wins when `textarea` is set as well.
  if (cauHinh.textDisplay === 'TEXT_EDITOR') return <HTMLInput {...field} />;
  const isArea = cauHinh.textarea || cauHinh.textDisplay === 'TEXT_AREA';
  // The kind goes along as the type, since texts, whole numbers and decimals share this widget.
  return <InputNB {...field} type={cauHinh.kieuDuLieu} takesEmpty textArea={isArea} />;
}

/**
 * The values have to be real booleans: getValue tells yes from no by truthiness, and the text
 * 'false' would read as yes.
 */
const yesOrNo = [
  { label: 'Có', value: true },
  { label: 'Không', value: false },
];

function BooleanWidget(props: WidgetProps) {
  // Undefined means that nobody has answered yet, which the widget is told apart from false; the
  // read-only view shows both as no.
  const value = props.defaultValue as boolean | undefined;
  return (
    <RadioButtonNB
      {...frameOf(props)}
      data={yesOrNo}
      defaultValue={value}
      isDisabled={props.disabled}
      onChangeValue={props.onChange}
    />
  );
}

/**
 * Serves two kinds: DATE asks for a day alone, HOUR for a day with its time.
 */
function DateWidget({ cauHinh, required, defaultValue, error, disabled, onChange }: WidgetProps) {
  return (
    <DatePickerQuyTrinhDong
      label={cauHinh.ten}
      isRequired={required}
      error={error}
      mode={cauHinh.kieuDuLieu === EKieuDuLieu.DATE ? 'date' : 'datetime'}
      defaultValue={defaultValue as DateValue}
      isDisabled={disabled}
      onDateChange={onChange}
      onClear={() => onChange(null)}
    />
  );
}

/**
 * The latest year is worked out at each rendering rather than once at loading. A stored month
 * beyond it can still be shown, because the wheels add the stored year to their list.
 */
function MonthYearQuyTrinhDong(props: WidgetProps) {
  const value = props.defaultValue as DateValue;
  return (
    <WheelField
      {...frameOf(props)}
      type="month"
      value={value}
      max={latestYear()}
      isDisabled={props.disabled}
      onChange={props.onChange}
      onClear={() => props.onChange(null)}
    />
  );
}

/**
 * filesIn makes a list of whatever is stored: a single address becomes a list of one, a missing
 * value an empty list. When disabled, both ways of changing the files are closed, adding and
 * deleting.
 */
function FileWidget({ cauHinh, required, defaultValue, error, disabled, onChange }: WidgetProps) {
  return (
    <FileField
      label={cauHinh.ten}
      isRequired={required}
      error={error}
      singleType
      files={filesIn(defaultValue)}
      disableDelete={disabled}
      hideButton={disabled}
      onChange={onChange}
    />
  );
}

function StaffWidget(props: WidgetProps) {
  return <TCNSCanBo {...frameOf(props)} defaultValue={props.defaultValue as HeldPerson} onChange={props.onChange} />;
}

function StudentWidget(props: WidgetProps) {
  return <QLDTSinhVien {...frameOf(props)} defaultValue={props.defaultValue as HeldPerson} onChange={props.onChange} />;
}

/**
 * The configuration goes along whole, because the columns stand in it and not in the frame's
 * props.
 */
function TableWidget(props: WidgetProps) {
  return (
    <TableQuyTrinh
      {...frameOf(props)}
      item={props.cauHinh}
      defaultValue={props.defaultValue}
      onChange={props.onChange}
    />
  );
}

function CatalogueWidget(props: WidgetProps) {
  const { cauHinh, defaultValue, disabled, onChange } = props;
  const catalogues = useSelector((state: RootState) => state.app.danhMucNCKH);
  const catalogue = catalogues?.find(({ maDanhMuc }) => maDanhMuc === cauHinh.maDanhMuc);
  // A catalogue that isn't found, or has no values, leaves an empty list instead of an error.
  const texts = catalogue?.danhSachGiaTri?.map(({ value }) => value) ?? [];
  // The field's own choices win over the catalogue, even if they are an empty list.
  const data = cauHinh.data ?? textOptions(texts);
  // Only a missing set of catalogues counts as a failure, and only for a field that relies on it.
  // A loaded set without this `maDanhMuc` merely offers nothing, and no retry.
  const hasFailed = !catalogues && !cauHinh.data;
  const field = { ...frameOf(props), isDisabled: disabled, onChangeValue: onChange };
  // Used by the single select; the multiple choice takes `ticked`, where a stored 'A' becomes
  // ['A'].
  const chosen = defaultValue as string | number | undefined;
  // What was chosen when there could only be one is stored as a text.
  const ticked = isEmpty(defaultValue) ? [] : ([defaultValue].flat() as (string | number)[]);
  // The notice stands outside the choice between the two components, so both offer the retry.
  return (
    <>
      {cauHinh.laDangMang ? (
        <MultiChoicesNB {...field} data={withChosen(data, ticked)} defaultValue={ticked} />
      ) : (
        <SingleSelect
          {...field}
          data={withChosen(data, chosen)}
          defaultValue={chosen}
          placeholder={cauHinh.ten}
          emptyText={emptyTextOf({ isLoading: false, hasFailed })}
          // Only a research member's choices can be taken back, and a member is stored as it is sent: no null has to empty it.
          onClear={() => onChange(undefined)}
        />
      )}
      {hasFailed && <NotLoaded what={cauHinh.ten ?? ''} onRetry={retryCatalogues} />}
    </>
  );
}

function ParagraphWidget({ cauHinh }: WidgetProps) {
  const html = cauHinh.customDefaultValue;
  // Without a text nothing is drawn, not even the gap below. The paragraph comes from the
  // configuration, so the form's value and onChange play no part.
  return typeof html === 'string' ? (
    <Box marginBottom={FIELD_GAP}>
      <HtmlText html={html} />
    </Box>
  ) : null;
}
