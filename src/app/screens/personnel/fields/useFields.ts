import { useEffect } from 'react';

import { type FormState, useFormValues } from '@/common/components/fields/formState';
import { useLoad } from '@/common/components/load/useLoad';
import { rowsOf } from '@/network/calls/answers';

import { type AnyRecord, type Context, type Description, fieldsOf, type Lists, strayChoices } from './description';

/**
 * The fields of a description for what its form holds at the moment; `start` is what it held at first. Nothing may be sent
 * while `context.narrowed` is on its way: the fields may need it.
 */
export function useFields(description: Description, form: FormState, lists: Lists, start: AnyRecord) {
  const values = useFormValues(form);
  const { narrowed } = description;
  const parent = narrowed && (values[narrowed.by] as string | undefined);
  const load = useLoad(
    async () => (narrowed && parent ? rowsOf(narrowed.load(parent, lists)) : []),
    [narrowed, parent, lists],
  );

  const context: Context = { values, lists, narrowed: parent ? load.data : [] };
  const fields = fieldsOf(description, context);
  useEffect(() => {
    const stray = strayChoices(fields, values, start);
    if (stray.length) form.remove(...stray);
  });
  return { fields, context, narrowing: load };
}
