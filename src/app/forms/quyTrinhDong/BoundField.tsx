import { useLayoutEffect, useRef, useState } from 'react';

import { type FormState, useField } from '@/common/components/fields/formState';
import type { FormFieldConfig } from '@/network/records/forms';

import { ruleQTD } from './fieldRules';
import { FormRender } from './FormRender';

type Props = { control: FormState; cauHinh: FormFieldConfig; required?: boolean };

/** A field whose value the form holds under its code. */
export function BoundField({ control, cauHinh, required }: Props) {
  const { value, error } = useField(control, cauHinh.ma, ruleQTD(cauHinh, required));
  const { key, report } = useWidget(control, cauHinh.ma);
  return (
    <FormRender
      key={key}
      cauHinh={cauHinh}
      required={required}
      defaultValue={value}
      error={error}
      disabled={cauHinh.readonly}
      onChange={report}
    />
  );
}

/** Some widgets read their value only when they appear, so one that they didn't report themselves needs a new widget. */
function useWidget(control: FormState, name: string) {
  const known = useRef(control.get(name));
  const [key, setKey] = useState(0);

  // As early as this, it hears of the values with which the form starts.
  useLayoutEffect(
    () =>
      control.subscribe(() => {
        const value = control.get(name);
        if (Object.is(value, known.current)) return;
        known.current = value;
        setKey((old) => old + 1);
      }),
    [control, name],
  );

  const report = (value: unknown) => {
    known.current = value;
    control.set(name, value);
  };
  return { key, report };
}
