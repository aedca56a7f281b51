/*
 * Joins one configured field to the form: `useField` registers it under its code with a rule, and
 * the value, error and change handler it returns go to the widget.
 */
import { type FormState, HoldField, type Rule, useField } from '@/common/components/fields/formState';
import type { FormFieldConfig } from '@/network/records/forms';

import { ruleQTD } from './fieldRules';
import { FormRender } from './FormRender';

/**
 * A given `rule` replaces the default one whole; `required` then affects just the drawing.
 */
type Props = { control: FormState; cauHinh: FormFieldConfig; required?: boolean; rule?: Rule };

/** A field whose value the form holds under its code. */
export function BoundField({ control, cauHinh, required, rule = ruleQTD(cauHinh, control, required) }: Props) {
  const { value, error, onChange, hold } = useField(control, cauHinh.ma, rule);
  return (
    <HoldField value={hold}>
      <FormRender
        cauHinh={cauHinh}
        required={required}
        defaultValue={value}
        error={error}
        disabled={cauHinh.readonly}
        onChange={onChange}
      />
    </HoldField>
  );
}
