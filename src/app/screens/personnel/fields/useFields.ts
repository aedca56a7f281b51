import { useEffect, useState } from 'react';

import { type FormState, useFormValues } from '@/common/components/fields/formState';
import { isEmpty } from '@/common/components/fields/rules';
import { allOf } from '@/common/components/load/allOf';
import { answerFirst, emptyTextOf } from '@/common/components/load/emptyText';
import { type Awaited, useLoad } from '@/common/components/load/useLoad';
import { rowsOf } from '@/network/calls/answers';

import { dependentsOf } from './dependents';
import { type AnyRecord, type Context, type Description, fieldsOf, settled } from './description';
import { type ChoiceField, type Field, isBound } from './field';
import { useCatalogues } from './useCatalogues';

/**
 * The fields of a description for what its form holds at the moment; `start` is what it held at first. Before `catalogues`
 * has data, choices say that they are on their way. What is sent then lacks the names of what is chosen.
 */
export function useFields(description: Description, form: FormState, start: AnyRecord) {
  const values = settled(useFormValues(form), start);
  const catalogues = useCatalogues(description);
  const known = { values, lists: catalogues.data ?? {} };

  const { narrowed } = description;
  const parent = narrowed?.by(known) as string | undefined;
  const narrowing = useLoad(async () => (narrowed && parent ? rowsOf(narrowed.load(parent)) : []), [narrowed, parent]);
  const context: Context = { ...known, narrowed: parent ? narrowing.data : [] };

  const described = fieldsOf(description, context);
  const loading = allOf(catalogues, narrowing);
  const fields = described.map((given): Field => {
    if (!('options' in given)) return given;
    const held = values[given.name];
    const field = isEmpty(held) ? given : { ...given, placeholder: nameOf(held, given) };
    if (field.options?.length) return field;
    const parents = (field.as === 'select' && field.of) || [];
    const open = described.filter(isBound).find(({ name }) => parents.includes(name) && isEmpty(values[name]));
    if (open) return { ...field, emptyText: answerFirst(open.label) };
    return field.options ? field : withoutOptions(field, loading);
  });

  const [changesIn] = useState(() => dependentsOf(start));
  useEffect(() => {
    for (const [name, value] of Object.entries(changesIn(fields, values))) form.set(name, value);
  });
  return { fields, context, catalogues };
}

/** Stored values that aren't offered, or not yet, have no name, unless choices are named by their value. */
const nameOf = (held: unknown, { as, options }: ChoiceField) =>
  as === 'select' && options?.length && options.every(({ label, value }) => label === value)
    ? String(held)
    : 'Giữ như đã lưu';

/** A field whose options are on their way or couldn't be loaded. */
function withoutOptions(field: ChoiceField, loading: Awaited): Field {
  const told = { ...field, emptyText: emptyTextOf(loading) };
  return loading.isLoading ? told : { ...told, onRetry: loading.reload };
}
