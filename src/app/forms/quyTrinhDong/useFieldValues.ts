import { useLayoutEffect, useRef } from 'react';

import type { FormState } from '@/common/components/fields/formState';
import { LoaiDefaultValue } from '@/core/constants/formFields';
import type { FormFieldConfig } from '@/network/records/forms';
import type { Declaration } from '@/network/records/processes';

import { isFieldShown } from './fieldRules';

export type StartValues = {
  /** Values by field code, for the fields that take theirs from a record. */
  defaultValue?: Record<string, unknown>;
  /** What was declared before. */
  formData?: Declaration;
};

/**
 * Keeps the form's values true to its fields: puts in what they start with, and takes out what a hidden one held.
 * Loads that arrive late fill only what nobody has touched. Without either load, the form's own values are left alone.
 */
export function useFieldValues(control: FormState, fields: FormFieldConfig[], { defaultValue, formData }: StartValues) {
  const given = useRef(new Map<string, unknown>());

  useLayoutEffect(() => {
    const fill = (field: FormFieldConfig) => {
      const start = startOf(field, { defaultValue, formData });
      const before = given.current.get(field.ma);
      if (start === undefined || Object.is(start, before)) return;
      given.current.set(field.ma, start);
      const held = control.get(field.ma);
      if (held === undefined || Object.is(held, before)) control.set(field.ma, start);
    };
    // A removal calls it again, so a chain of fields goes together.
    const dropHidden = () => {
      const values = control.values();
      const hidden = fields.find(
        (field) => Object.hasOwn(values, field.ma) && !isFieldShown(field, (code) => control.get(code)),
      );
      if (hidden) control.remove(hidden.ma);
    };

    if (defaultValue || formData) fields.forEach(fill);
    const stop = control.subscribe(dropHidden);
    dropHidden();
    return stop;
  }, [control, fields, defaultValue, formData]);
}

/** What was declared before goes over the field's own start. */
function startOf(field: FormFieldConfig, { defaultValue = {}, formData = {} }: StartValues) {
  const declared = formData[field.ma]?.value;
  if (declared !== undefined && declared !== null) return declared;
  if (!field.loaiDefaultValue) return undefined;
  return field.loaiDefaultValue === LoaiDefaultValue.CUSTOM ? field.customDefaultValue : defaultValue[field.ma];
}
