import { useLayoutEffect, useState } from 'react';

import type { FormState } from '@/common/components/fields/formState';
import { isEmpty } from '@/common/components/fields/rules';
import { LoaiDefaultValue } from '@/core/constants/formFields';
import { deepEqual } from '@/core/store/deepEqual';
import type { FormFieldConfig } from '@/network/records/forms';
import type { Declaration } from '@/network/records/processes';

import { isFieldShown } from './fieldRules';

export type StartValues = {
  /** Values by field code, for the fields that take theirs from a record. */
  defaultValue?: Record<string, unknown>;
  /** What was declared before. */
  formData?: Declaration;
};

const newMemory = (control: FormState) => ({
  /** What the form held before it had fields. */
  own: control.values(),
  given: new Map<string, unknown>(),
  shownBefore: [] as FormFieldConfig[],
  /** What comes back with its field. Several may share a code, such as one for each reason that can be chosen. */
  kept: new Map<FormFieldConfig, unknown>(),
});

/** As long as the form's values: its fields are away while somebody looks at another step. */
const memories = new WeakMap<FormState, ReturnType<typeof newMemory>>();

/**
 * Keeps the form's values true to its fields: puts in what each starts with when it first shows, and takes out what a
 * hidden one held. One that was declared before comes back with its field. Loads that arrive late fill only what nobody
 * has touched. Without either load, the form's own values count as declared. True once the fields can be drawn: each
 * would be drawn again for another value.
 */
export function useFieldValues(control: FormState, fields: FormFieldConfig[], { defaultValue, formData }: StartValues) {
  const [isFilled, setIsFilled] = useState(false);

  useLayoutEffect(() => {
    const memory = memories.get(control) ?? newMemory(control);
    memories.set(control, memory);
    const { own, given, kept } = memory;
    // A locked field may have been sent without an answer.
    const declaredOf = ({ ma }: FormFieldConfig) => [formData?.[ma]?.value, own[ma]].find((value) => !isEmpty(value));
    /** What a field starts with, unless it got that already or holds something of the person's. */
    const newStartOf = (field: FormFieldConfig) => {
      const start = declaredOf(field) ?? (defaultValue || formData ? initialOf(field, defaultValue) : undefined);
      const before = given.get(field.ma);
      if (start === undefined || deepEqual(start, before)) return undefined;
      given.set(field.ma, start);
      const held = control.get(field.ma);
      return held === undefined || Object.is(held, before) ? start : undefined;
    };
    // Runs again after each change that it makes itself, until all fields that depend on one another have come or gone.
    const settle = () => {
      const values = control.values();
      const shown = fields.filter((field) => isFieldShown(field, (code) => control.get(code)));
      /** Several fields may share a code: what it holds belongs to the one that showed last. */
      const isOwner = (field: FormFieldConfig) =>
        field === [...memory.shownBefore, ...shown, field].find(({ ma }) => ma === field.ma);
      const hidden = fields.find(
        (field) => Object.hasOwn(values, field.ma) && !shown.includes(field) && isOwner(field),
      );
      if (hidden) {
        // Nobody could fill in a locked field by hand once it shows again.
        if (hidden.readonly) given.delete(hidden.ma);
        else if (declaredOf(hidden) !== undefined) kept.set(hidden, values[hidden.ma]);
        return control.remove(hidden.ma);
      }
      memory.shownBefore = shown;
      const back = shown.find((field) => kept.has(field));
      if (back) {
        const value = kept.get(back);
        kept.delete(back);
        return control.hasChanged(back.ma) ? control.set(back.ma, value) : control.fill({ [back.ma]: value });
      }
      const starts = shown.map((field) => [field.ma, newStartOf(field)] as const);
      const news = starts.filter(([, start]) => start !== undefined);
      return news.length ? control.fill(Object.fromEntries(news)) : undefined;
    };

    const stop = control.subscribe(settle);
    settle();
    // oxlint-disable-next-line react/set-state-in-effect -- happens once, and before anything shows
    setIsFilled(true);
    return stop;
  }, [control, fields, defaultValue, formData]);

  return isFilled;
}

function initialOf(field: FormFieldConfig, defaultValue: Record<string, unknown> = {}) {
  if (!field.loaiDefaultValue) return undefined;
  return field.loaiDefaultValue === LoaiDefaultValue.CUSTOM ? field.customDefaultValue : defaultValue[field.ma];
}

/** Whether a field is still empty that takes its value from a record and that nobody can fill in by hand. */
export const needsRecord = (fields: FormFieldConfig[], values: Record<string, unknown>) =>
  fields
    .filter(({ readonly, loaiDefaultValue: source }) => readonly && source && source !== LoaiDefaultValue.CUSTOM)
    .some((field) => isEmpty(values[field.ma]) && isFieldShown(field, (code) => values[code]));
