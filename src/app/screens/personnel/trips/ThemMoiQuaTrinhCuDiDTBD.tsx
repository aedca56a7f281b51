import { useState } from 'react';

import { useFormState } from '@/common/components/fields/formState';
import { StandIn } from '@/common/components/load/StandIn';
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

import { type AnyRecord, bodyOf, filesOf, type Lists, startOf } from '../fields/description';
import { FieldList } from '../fields/FieldList';
import { useCatalogues } from '../fields/useCatalogues';
import { useFields } from '../fields/useFields';
import { emptied, trainingRequest } from './trainingRequest';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THEMMOIQUATRINHCUDIDTBD: TrainingRequestParams;
  }
}

type TrainingRequestParams = {
  /** Without one, the form adds. */
  itemData?: TrainingProcessRecord;
  onRefresh?: () => void;
};

export default function ThemMoiQuaTrinhCuDiDTBD({ route: { params } }: ScreenProps<'THEMMOIQUATRINHCUDIDTBD'>) {
  const lists = useCatalogues(trainingRequest);
  if (lists.data) return <Editor {...params} lists={lists.data} />;
  return (
    <ScreenFrame title={titleOf(params)}>
      <StandIn for={lists} />
    </ScreenFrame>
  );
}

const titleOf = ({ itemData }: TrainingRequestParams) => translate(itemData ? 'tavlo:Edit' : 'tavlo:Add');

function Editor({ itemData, onRefresh, lists }: TrainingRequestParams & { lists: Lists }) {
  const [start] = useState(() => startOf(trainingRequest, itemData));
  const form = useFormState(start);
  const { fields, context } = useFields(trainingRequest, form, lists, start);

  const { save, isSaving } = useSaveForm({
    files: (values: AnyRecord) => filesOf(fields, values),
    send: async (values, uploaded) => {
      const request = {
        ...emptied,
        ...bodyOf(trainingRequest, { ...context, values: { ...values, ...uploaded } }),
      };
      const answer = await (itemData ? ownTrainings.update(request, itemData._id) : ownTrainings.add(request));
      return answer && { ...answer, status: answer.status && answer.data.success === true };
    },
    refresh: onRefresh,
  });
  const { save: remove, isSaving: isRemoving } = useSaveForm({
    send: (id: string) => ownTrainings.remove(id),
    refresh: onRefresh,
  });
  const askToRemove = (id: string) =>
    popupCancel(
      translate('tavlo:Notice_t'),
      'Bạn có chắc chắn muốn xóa quá trình cử đi đào tạo, bồi dưỡng này?',
      () => void remove(id),
    );

  const title = titleOf({ itemData });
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
        <BaseButtonNB title={title} isLoading={isSaving} onPress={form.submit(save)} />
      </FormScroll>
    </ScreenFrame>
  );
}
