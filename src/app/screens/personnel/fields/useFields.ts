import { useEffect } from 'react';

import { type FormState, useFormValues } from '@/common/components/fields/formState';
import { isEmpty } from '@/common/components/fields/rules';
import { answerFirst, emptyTextOf } from '@/common/components/load/emptyText';
import { useLoad } from '@/common/components/load/useLoad';
import { rowsOf } from '@/network/calls/answers';

import { type AnyRecord, type Context, type Description, fieldsOf, type Lists, strayChoices } from './description';
import { isBound } from './field';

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
  const described = fieldsOf(description, context);
  const fields = described.map((field) => {
    if (field.as !== 'select' || field.options?.length) return field;
    const decides = described.filter(isBound).find(({ name }) => field.of?.includes(name) && isEmpty(values[name]));
    return { ...field, emptyText: decides ? answerFirst(decides.label) : emptyTextOf(load) };
  });
  useEffect(() => {
    const stray = strayChoices(fields, values, start);
    if (stray.length) form.remove(...stray);
  });
  return { fields, context, narrowing: load };
}
