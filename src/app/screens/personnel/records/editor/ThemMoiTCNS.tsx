/*
 * Shows a form made of the fields that the caller passes and saves, or deletes, one entry of a
 * personnel history with it. The screen knows nothing of the single kinds: it passes `type` on to
 * `saveEntry` and `removeEntry`, which choose the calls. Every answer goes through `told`, which
 * shows a failure, and after a success `leave` first refreshes the caller and then goes back.
 */
import { useFormState } from '@/common/components/fields/formState';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { goBack } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/screens';
import { popupCancel, popupOk } from '@/core/utils/interaction';
import { DynamicForm } from '@/forms/dynamicForm/DynamicForm';
import type { FormElement } from '@/forms/dynamicForm/formElement';
import type { ApiResult } from '@/network/http/types';
import type { FileItem } from '@/network/records/files';

import type { AnyRecord } from '../../fields/description';
import { removeEntry, saveEntry } from './editedKinds';

/**
 * Adds the parameters of this screen to the shared list of screens, from which `ScreenProps` takes
 * their types.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THEMMOITCNS: {
      /** A `TCNS_TYPE` value. */
      type: string;
      /** The fields of the form, named as in the record. */
      relatedElement?: FormElement[];
      /**
       * The personnel record that the entry belongs to, sent as `thongTinNhanSuId`.
       */
      idUser?: string;
      /**
       * With an `_id` the screen updates that entry and offers to delete it, without one it adds a
       * new entry.
       */
      item?: { _id?: string };
      /**
       * Called after an update or a deletion as well, not just after an addition.
       */
      onAddItem: () => void;
    };
  }
}

/** Edits an entry of any history of a personnel record with the fields that the caller describes. */
export default function ThemMoiTCNS({ route: { params } }: ScreenProps<'THEMMOITCNS'>) {
  const { type, relatedElement, idUser, item, onAddItem } = params;
  const id = item?._id;
  const form = useFormState();
  const leave = () => {
    onAddItem();
    goBack();
  };

  const { save, isSaving } = useSaveForm({
    // A missing value becomes an empty list, so there is simply nothing to upload.
    files: ({ urlFileUpload }: AnyRecord) => ({ urlFileUpload: (urlFileUpload ?? []) as FileItem[] }),
    // `saveEntry` gets the uploaded files apart from the values, as it needs both: the values tell
    // whether the form has the field, the files give the address.
    send: async (values, { urlFileUpload }) =>
      told(await saveEntry({ kind: type, id, ownerId: idUser }, values, urlFileUpload)),
    // Leaving is tied to the button of the notice, so the person has read it before the screen
    // closes.
    next: () =>
      popupOk(translate('tavlo:Success'), translate(id ? 'tavlo:Updated_success' : 'tavlo:Add_success'), leave),
  });
  // Shares `told` and `leave` with the save, but closes the screen without a notice of success.
  const { save: remove, isSaving: isRemoving } = useSaveForm({
    send: async (entryId: string) => told(await removeEntry(type, entryId)),
    next: leave,
  });
  const askToRemove = (entryId: string) =>
    popupCancel(translate('tavlo:Notice_t'), translate('tavlo:Confirm_delete'), () => void remove(entryId));

  return (
    <ScreenFrame
      title={translate(id ? 'tavlo:Edit' : 'tavlo:Add')}
      loading={isSaving || isRemoving}
      right={!!id && <HeaderButton icon="trash" label={translate('tavlo:Delete')} onPress={() => askToRemove(id)} />}
    >
      <FormScroll>
        <DynamicForm control={form} formInput={relatedElement} />
        <BaseButtonNB title="Lưu" onPress={form.submit(save)} />
      </FormScroll>
    </ScreenFrame>
  );
}

/** Tells the person why an entry wasn't saved or deleted. */
function told(answer: ApiResult | undefined) {
  // An undefined answer counts as a failure too, which covers a kind that `saveEntry` doesn't
  // know. The text of the server comes first, the general one fills in. The answer is handed back
  // unchanged for the save form to judge.
  if (!answer?.status) popupOk(translate('tavlo:Notice_t'), answer?.serverText || translate('tavlo:Da_co_loi_xay_ra'));
  return answer;
}
