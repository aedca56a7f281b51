/*
 * Adds, edits or deletes a person's own training request. The trainingRequest description supplies
 * the fields and the start values, and the shared form code turns them into a body. On saving,
 * files and typed values are joined, the body is merged with the stored request, and asked adds
 * the person last. The form appears only when the person's record is there, because the request
 * carries it.
 */
import { useState } from 'react';

import { useFormState } from '@/common/components/fields/formState';
import { StandIn } from '@/common/components/load/StandIn';
import { usePerson } from '@/common/components/load/usePerson';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { popupCancel } from '@/core/utils/interaction';
import { ownTrainings } from '@/network/calls/personnelHistory';
import type { TrainingProcessRecord } from '@/network/records/personnelHistory';

import { type AnyRecord, bodyOf, edited, editOf, filesOf, startOf } from '../fields/description';
import { FieldList } from '../fields/FieldList';
import { useFields } from '../fields/useFields';
import { ETrangThaiDuyetDTBD } from './approval';
import { asked, trainingRequest } from './trainingRequest';

/**
 * Makes the screen's parameters known to the type checker, so that ScreenProps and navigateScreen
 * can be used with this name.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THEMMOIQUATRINHCUDIDTBD: TrainingRequestParams;
  }
}

type TrainingRequestParams = {
  /** The request to edit. Without one, the form adds a new request. */
  itemData?: TrainingProcessRecord;
  /** Asks for it once more. */
  load?: () => Promise<TrainingProcessRecord | null | undefined>;
  onRefresh?: () => void;
};

export default function ThemMoiQuaTrinhCuDiDTBD({ route: { params } }: ScreenProps<'THEMMOIQUATRINHCUDIDTBD'>) {
  const { itemData, load, onRefresh } = params;
  const person = usePerson();
  // Worked out once and then kept, because an edit is judged against the values that the form
  // opened with.
  const [start] = useState(() => startOf(trainingRequest, itemData));
  const form = useFormState(start);
  const { fields, context, catalogues } = useFields(trainingRequest, form, start);

  // Undefined for a new request, which has no stored version to compare with.
  const edits = itemData && {
    ...editOf(trainingRequest, itemData, context),
    // Without load, the copy that was handed over stands for the stored one.
    stored: async () => (load ? load() : itemData),
    // Gives the reason for an approved request and false for any other.
    whyClosed: ({ trangThaiDuyet }: AnyRecord) =>
      trangThaiDuyet === ETrangThaiDuyetDTBD.DUYET && 'Đề nghị đã được duyệt nên không sửa được nữa.',
  };
  const { save, isSaving } = useSaveForm({
    files: (values: AnyRecord) => filesOf(fields, values),
    edits,
    send: async (values, uploaded, merged) => {
      // Uploaded values are spread last, so they replace what the form holds under the same names.
      const now = { ...context, values: { ...values, ...uploaded } };
      const body = itemData ? edited(trainingRequest, itemData, start, now) : bodyOf(trainingRequest, now);
      // The merge has to come first: asked then fills in blanks and the person on the final body.
      const request = asked(merged(body));
      const answer = await (itemData ? ownTrainings.update(request, itemData._id) : ownTrainings.add(request));
      // A request counts as done only if the gateway also reports success: a good status with
      // success false becomes false. The data of a failed answer isn't read.
      return answer && { ...answer, status: answer.status && answer.data.success === true };
    },
    refresh: onRefresh,
  });
  // Deleting gets the same edits as saving, but a busy state of its own, which the frame shows
  // instead of the button.
  const { save: remove, isSaving: isRemoving } = useSaveForm({
    edits,
    send: (id: string) => ownTrainings.remove(id),
    refresh: onRefresh,
  });
  const askToRemove = (id: string) =>
    popupCancel(
      translate('tavlo:Notice_t'),
      'Bạn có chắc chắn muốn xóa quá trình cử đi đào tạo, bồi dưỡng này?',
      () => void remove(id),
    );

  const title = translate(itemData ? 'tavlo:Edit' : 'tavlo:Add');
  // This return has to stay below all the hooks, since React needs the same ones on each render.
  if (person.isLoading || person.hasFailed) {
    return (
      <ScreenFrame title={title}>
        <StandIn for={person} />
      </ScreenFrame>
    );
  }
  return (
    <ScreenFrame
      title={title}
      loading={isRemoving}
      right={
        itemData && (
          <HeaderButton icon="trash" label={translate('tavlo:Delete')} onPress={() => askToRemove(itemData._id)} />
        )
      }
    >
      <FormScroll>
        <FieldList fields={fields} form={form} />
        <BaseButtonNB
          title={title}
          // The names of what is chosen are sent, too, and come with the catalogues.
          isLoading={isSaving || catalogues.isLoading}
          isLoadingText={translate('tavlo:Loading')}
          onPress={form.submit(save)}
        />
      </FormScroll>
    </ScreenFrame>
  );
}
