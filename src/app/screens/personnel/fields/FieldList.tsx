/*
 * Turns field descriptions into controls that read and write one shared form state. Headings and
 * shown values are drawn directly, while the other kinds go through `FormField`, which picks a
 * control by `as`. Above a field with `onRetry` stands a notice that offers to load its options
 * again. Ticks have one look, whether they can be changed or only show a value.
 */
import { memo } from 'react';

import { DatePickerForm } from '@/common/components/fields/DatePickerForm';
import { DVHCForm } from '@/common/components/fields/DVHCForm';
import { FIELD_GAP, FieldFrame, type FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { type FormState, useField } from '@/common/components/fields/formState';
import { InputNB } from '@/common/components/fields/InputNB';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { requiredRule } from '@/common/components/fields/rules';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { UploadFileForm } from '@/common/components/fields/UploadFileForm';
import { TextLabelTCNS } from '@/common/components/rows/TextLabelTCNS';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { CAP_DON_VI_HANH_CHINH, EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { deepEqual } from '@/core/store/deepEqual';
import { type DateValue, formatDate } from '@/core/utils/dateText';
import { dayOf } from '@/core/utils/days';
import { numberText } from '@/core/utils/numbers';
import { Checkbox } from '@/platform/kit/Checkbox';

import { type BoundField, type Field, isBound } from './field';

/** The fields of a description, each tied to the form. */
export const FieldList = ({ fields, form }: { fields: readonly Field[]; form: FormState }) =>
  fields.map((field) => <FieldRow key={isBound(field) ? field.name : field.label} field={field} form={form} />);

/** Fields are described anew at every letter that is typed; only one whose description differs is drawn again. */
const FieldRow = memo(function FieldRow({ field, form }: { field: Field; form: FormState }) {
  // Headings and shown fields have to return first: what is left is a `BoundField`, which has a
  // name in the form and is the only type that `FormField` takes.
  if (field.as === 'heading') return <TextLabelTCNS label={field.label} />;
  if (field.as === 'shown') return <ShownField {...field} />;
  return (
    <>
      {'onRetry' in field && field.onRetry && <NotLoaded what={field.label ?? ''} onRetry={field.onRetry} />}
      <FormField field={field} form={form} />
    </>
  );
}, deepEqual);

function FormField({ field, form }: { field: BoundField; form: FormState }) {
  const { name, label, required, isDisabled } = field;
  // What the controls have in common. Some also take the same facts under other names, such as
  // `isRequired` or `disabled`, which are added in their cases.
  const props = { control: form, name, label, required, isDisabled };
  switch (field.as) {
    case 'text':
      return <InputNBForm {...props} placeholder={field.placeholder} keyboardType={field.keyboardType} />;
    case 'area':
      return <InputNBForm {...props} placeholder={field.placeholder} textArea />;
    case 'number':
      return <InputNBForm {...props} placeholder={field.placeholder} type={field.kind ?? EKieuDuLieu.NUMBER} />;
    case 'date':
      return (
        <DatePickerForm {...props} isRequired={required} mode="date" rule={(end) => periodRule(form, field, end)} />
      );
    // Options may be undefined while they load or after that has failed; `useFields` then sets the
    // `emptyText` that explains it.
    case 'select':
      return (
        <SingleSelectForm {...props} data={field.options} placeholder={field.placeholder} emptyText={field.emptyText} />
      );
    // A single file, because `bodyOf` sends only the address of the first one. When disabled, it
    // can be neither added nor deleted.
    case 'file':
      return <UploadFileForm {...props} singleType hideButton={isDisabled} disableDelete={isDisabled} />;
    case 'mark':
      return <MarkField {...props} />;
    case 'address':
      return (
        <DVHCForm
          {...props}
          isRequired={required}
          disabled={isDisabled}
          capDonViHanhChinh={field.withStreet ? CAP_DON_VI_HANH_CHINH.SO_NHA : CAP_DON_VI_HANH_CHINH.XA}
        />
      );
    // The description draws this one itself and gets only the form and the text for missing
    // options, so a label or a required mark is up to `draw`.
    case 'own':
      return field.draw(form, field.emptyText);
  }
}

/** A period that is stored stays, whatever it is. */
function periodRule(form: FormState, { name, from }: Extract<Field, { as: 'date' }>, end: DateValue) {
  // For example, a start on 10 May with an end on 8 May gives the message once either has been
  // changed, but not while both are as stored. An end on 10 May passes, since a period may last
  // one day.
  const last = dayOf(end);
  // Read from the form at the time of the check, so the end is compared with the start that is
  // there now.
  const first = from && dayOf(form.get(from) as DateValue);
  // Without a `from` field, or with either day missing, there is nothing to compare and the rule
  // passes.
  if (!first || !last || last >= first || !form.hasChanged(name, from)) return undefined;
  return translate('tavlo:Time_end_greater_time_start');
}

type MarkProps = { control: FormState; name: string; label?: string; required?: boolean; isDisabled?: boolean };

/**
 * The form may hold nothing yet for this name, which shows as unticked; the value becomes a
 * boolean in the form once somebody ticks.
 */
function MarkField({ control, name, label, required, isDisabled }: MarkProps) {
  const { value, error, onChange } = useField<boolean>(control, name, requiredRule(required));
  const tick = { label, required, error, isDisabled };
  return <Tick {...tick} isChecked={!!value} onChange={onChange} />;
}

/**
 * A boolean becomes a disabled tick, and all else a disabled input. Numbers are formatted by type
 * and not by truth, so 0 is shown as a number, and only null or undefined ends as "--".
 */
function ShownField({ label, value, isDate }: Extract<Field, { as: 'shown' }>) {
  if (typeof value === 'boolean') return <Tick label={label} isChecked={value} isDisabled />;
  const text = isDate ? formatDate(value as DateValue) : (value as string | number | null | undefined);
  const shown = typeof text === 'number' ? numberText(text) : text;
  return <InputNB isDisabled label={label} defaultValue={shown ?? '--'} takesEmpty />;
}

type TickProps = Pick<FieldFrameProps, 'label' | 'required' | 'error'> & {
  isChecked: boolean;
  isDisabled?: boolean;
  onChange?: (isChecked: boolean) => void;
};

/**
 * The default `onChange` does nothing, for shown values that have no form behind them. The label
 * goes to the frame as its name and also stands beside the box.
 */
const Tick = ({ label, required, error, onChange = () => {}, ...tick }: TickProps) => (
  <FieldFrame name={label} required={required} error={error} marginBottom={FIELD_GAP}>
    <Checkbox {...tick} onChange={onChange}>
      {label}
    </Checkbox>
  </FieldFrame>
);
