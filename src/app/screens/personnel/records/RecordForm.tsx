/*
 * Makes the screen that adds, edits or deletes one entry of a personnel history, as described by
 * the kind under the given key. The values at opening feed the form and are also what an edit is
 * compared with. `bodyWith` turns the current values into a body, which serves both the greyed
 * fields on screen and the request. With an item, the body is merged with the stored entry and
 * goes to `update`, otherwise it goes to `add`. Deleting has a save of its own and starts after a
 * confirmation.
 */
import { useState } from 'react';

import { BtnXoa } from '@/common/components/buttons/BtnXoa';
import { useFormState } from '@/common/components/fields/formState';
import { StandIn } from '@/common/components/load/StandIn';
import { storedIn } from '@/common/components/save/storedIn';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { popupCancel } from '@/core/utils/interaction';
import { readNumber } from '@/core/utils/numbers';

import { type AnyRecord, bodyOf, edited, editOf, filesOf, startOf } from '../fields/description';
import type { Field, Shown } from '../fields/field';
import { FieldList } from '../fields/FieldList';
import { useFields } from '../fields/useFields';
import type { RecordFormParams } from '../params';
import { entriesOf, type RecordKind } from './recordKind';
import { type RecordKey, recordKinds } from './recordKinds';

/** The screen that adds an entry of this kind, or edits or deletes one. */
export const recordForm = (key: RecordKey) =>
  function RecordFormScreen({ route: { params } }: { route: { params: RecordFormParams } }) {
    return <RecordForm kind={recordKinds[key]} {...params} />;
  };

function RecordForm({ kind, idUser, item, onRefresh }: RecordFormParams & { kind: RecordKind }) {
  // Kept in state, so that every render works with the values of the first one. Computed anew, the
  // start could move while the person is typing.
  const [start] = useState(() => startOf(kind, item));
  const form = useFormState(start);
  const { fields, context, catalogues } = useFields(kind, form, start);
  // An existing entry is worked out against `item` and `start`, a new one from its values alone.
  const bodyWith = (values: AnyRecord) => {
    const now = { ...context, values };
    return item ? edited(kind, item, start, now) : bodyOf(kind, now);
  };

  const id = item?._id;
  const { save, isSaving } = useSaveForm({
    files: (values: AnyRecord) => filesOf(fields, values),
    edits: id
      ? {
          ...editOf(kind, item, context),
          // Looks the entry up by its id in the list of this owner, page by page, to get what is
          // stored at the time of the save.
          stored: () => storedIn((...page) => entriesOf(kind, idUser, ...page), id),
          mayBeOld: true,
        }
      : undefined,
    // The uploaded files replace the picked ones of the same name before the body is built. The
    // owner's id is added last, so nothing from the merge can override it.
    send: (values, uploaded, merged) => {
      const body = { ...merged(bodyWith({ ...values, ...uploaded })), thongTinNhanSuId: idUser };
      return id ? kind.calls.update(body, id) : kind.calls.add(body);
    },
    refresh: onRefresh,
  });
  // A second save state keeps deleting apart from saving: the first puts the whole frame into
  // loading and hides the delete button, the second only marks the button below.
  const { save: remove, isSaving: isRemoving } = useSaveForm({
    send: (stored: string) => kind.calls.remove(stored),
    refresh: onRefresh,
  });
  const askToRemove = (stored: string) =>
    popupCancel(translate('tavlo:Notice_t'), translate('tavlo:Confirm_delete'), () => void remove(stored));

  // Stands after all hooks, because React needs them to run in the same order on each render,
  // loaded or not.
  if (!catalogues.data) {
    return (
      <ScreenFrame title={kind.title}>
        <StandIn for={catalogues} />
      </ScreenFrame>
    );
  }
  return (
    <ScreenFrame
      title={kind.title}
      loading={isRemoving}
      right={!!id && !isRemoving && <BtnXoa onPress={() => askToRemove(id)} />}
    >
      <FormScroll>
        <FieldList fields={withWorkedOut(fields, bodyWith(context.values))} form={form} />
        <BaseButtonNB
          title={translate(item ? 'tavlo:Update' : 'tavlo:Add')}
          isLoading={isSaving}
          isLoadingText={translate('tavlo:Loading')}
          onPress={form.submit(save)}
        />
      </FormScroll>
    </ScreenFrame>
  );
}

/** Greyed fields show the value that will be sent. A greyed box is unticked where the record has no value for it. */
const withWorkedOut = (fields: readonly Field[], body: AnyRecord) =>
  fields.map((field) => {
    // A shown field without a name has no value in the body to look up, so it keeps its own.
    if (field.as !== 'shown' || !field.name) return field;
    const value = body[field.name] as Shown;
    // The type of the value worked out so far decides the conversion: for a boolean, a missing
    // value becomes false, and for a number, a stored text such as '1.99' goes through
    // `readNumber`.
    if (typeof field.value === 'boolean') return { ...field, value: !!value };
    // Some coefficients are stored as texts.
    return { ...field, value: typeof field.value === 'number' && value ? readNumber(value) : value };
  });
