import { useState } from 'react';

import { BtnXoa } from '@/common/components/buttons/BtnXoa';
import { useFormState } from '@/common/components/fields/formState';
import { StandIn } from '@/common/components/load/StandIn';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';

import { type AnyRecord, bodyOf, edited, filesOf, type Lists, startOf } from '../fields/description';
import type { Field, Shown } from '../fields/field';
import { FieldList } from '../fields/FieldList';
import { useCatalogues } from '../fields/useCatalogues';
import { useFields } from '../fields/useFields';
import type { RecordFormParams } from '../params';
import type { RecordKind } from './recordKind';
import { type RecordKey, recordKinds } from './recordKinds';

type FormProps = RecordFormParams & { kind: RecordKind };

/** The screen that adds an entry of this kind, or edits or deletes one. */
export const recordForm = (key: RecordKey) =>
  function RecordFormScreen({ route: { params } }: { route: { params: RecordFormParams } }) {
    return <RecordForm kind={recordKinds[key]} {...params} />;
  };

function RecordForm(props: FormProps) {
  const lists = useCatalogues(props.kind);
  if (lists.data) return <Editor {...props} lists={lists.data} />;
  return (
    <ScreenFrame title={props.kind.title}>
      <StandIn for={lists} />
    </ScreenFrame>
  );
}

function Editor({ kind, lists, idUser, item, onRefresh }: FormProps & { lists: Lists }) {
  const [start] = useState(() => startOf(kind, item, lists));
  const form = useFormState(start);
  const { fields, context, narrowing } = useFields(kind, form, lists, start);

  // What would go out at the start, known once the narrowed catalogue has come.
  const [untouched, setUntouched] = useState<AnyRecord>();
  if (item && !untouched && context.narrowed) setUntouched(bodyOf(kind, { ...context, values: start }));
  const bodyWith = (values: AnyRecord) => {
    const body = bodyOf(kind, { ...context, values });
    return item && untouched ? edited(kind, item, { values: start, body: untouched }, { values, body }) : body;
  };

  const id = item?._id;
  const { save, isSaving } = useSaveForm({
    files: (values: AnyRecord) => filesOf(fields, values),
    send: (values, uploaded) => {
      const body = { ...bodyWith({ ...values, ...uploaded }), thongTinNhanSuId: idUser };
      return id ? kind.calls.update(body, id) : kind.calls.add(body);
    },
    refresh: onRefresh,
  });
  const { save: remove, isSaving: isRemoving } = useSaveForm({
    send: (stored: string) => kind.calls.remove(stored),
    refresh: onRefresh,
  });

  return (
    <ScreenFrame title={kind.title} loading={isRemoving} right={!!id && <BtnXoa onPress={() => void remove(id)} />}>
      <FormScroll>
        <FieldList fields={withWorkedOut(fields, bodyWith(context.values))} form={form} />
        {narrowing.hasFailed ? (
          <StandIn for={narrowing} />
        ) : (
          <BaseButtonNB
            title={translate(item ? 'tavlo:Update' : 'tavlo:Add')}
            isLoading={isSaving}
            isDisabled={!context.narrowed}
            onPress={form.submit(save)}
          />
        )}
      </FormScroll>
    </ScreenFrame>
  );
}

/** Values that are worked out show as they will be sent, a tick that the record lacks as none. */
const withWorkedOut = (fields: readonly Field[], body: AnyRecord) =>
  fields.map((field) => {
    if (field.as !== 'shown' || !field.name) return field;
    const value = body[field.name] as Shown;
    return { ...field, value: typeof field.value === 'boolean' ? !!value : value };
  });
