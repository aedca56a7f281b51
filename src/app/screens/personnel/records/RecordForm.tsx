import { useState } from 'react';

import { BtnXoa } from '@/common/components/buttons/BtnXoa';
import { useFormState } from '@/common/components/fields/formState';
import { Loaded } from '@/common/components/load/Loaded';
import { StandIn } from '@/common/components/load/StandIn';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { WIDTH } from '@/core/utils/sizing';

import { type AnyRecord, bodyOf, changes, filesOf, type Lists, startOf } from '../fields/description';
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
  const { kind, item, onRefresh } = props;
  const lists = useCatalogues(kind);
  const { save: remove, isSaving: isRemoving } = useSaveForm({
    send: (id: string) => kind.calls.remove(id),
    onSaved: onRefresh,
  });
  const id = item?._id;
  return (
    <ScreenFrame
      title={kind.title}
      loading={isRemoving}
      right={!!id && lists.data && <BtnXoa onPress={() => void remove(id)} />}
    >
      <Loaded of={lists} isEmpty={() => false}>
        {(loaded) => <Fields {...props} lists={loaded} />}
      </Loaded>
    </ScreenFrame>
  );
}

function Fields({ kind, lists, idUser, item, onRefresh }: FormProps & { lists: Lists }) {
  const [start] = useState(() => startOf(kind, item));
  const form = useFormState(start);
  const { fields, context, narrowing } = useFields(kind, form, lists, start);

  const { save, isSaving } = useSaveForm({
    files: (values: AnyRecord) => filesOf(fields, values),
    send: (values, uploaded) => {
      const body = bodyOf(kind, { ...context, values: { ...values, ...uploaded } });
      if (!item?._id) return kind.calls.add({ ...body, thongTinNhanSuId: idUser });
      const before = bodyOf(kind, { ...context, values: start });
      return kind.calls.update({ ...body, ...changes(before, body), thongTinNhanSuId: idUser }, item._id);
    },
    onSaved: onRefresh,
  });

  return (
    <FormScroll>
      <FieldList fields={fields} form={form} />
      {narrowing.hasFailed ? (
        <StandIn for={narrowing} />
      ) : (
        <BaseButtonNB
          width={WIDTH(140)}
          title={translate(item ? 'tavlo:Update' : 'tavlo:Add')}
          isLoading={isSaving}
          isDisabled={!context.narrowed}
          onPress={form.submit(save)}
        />
      )}
    </FormScroll>
  );
}
