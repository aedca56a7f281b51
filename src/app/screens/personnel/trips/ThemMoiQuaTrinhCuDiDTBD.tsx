import { useState } from 'react';

import { useFormState } from '@/common/components/fields/formState';
import { Loaded } from '@/common/components/load/Loaded';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { popupCancel } from '@/core/utils/interaction';
import { WIDTH } from '@/core/utils/sizing';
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
  const { itemData, onRefresh } = params;
  const lists = useCatalogues(trainingRequest);
  const { save: remove, isSaving: isRemoving } = useSaveForm({
    send: (id: string) => ownTrainings.remove(id),
    onSaved: onRefresh,
  });
  const askToRemove = (id: string) =>
    popupCancel(
      translate('tavlo:Notice_t'),
      'Bạn có chắc chắn muốn xóa quá trình cử đi đào tạo, bồi dưỡng này?',
      () => void remove(id),
    );
  return (
    <ScreenFrame
      title={translate(itemData ? 'tavlo:Edit' : 'tavlo:Add')}
      loading={isRemoving}
      right={
        itemData && (
          <HeaderButton icon="trash" label={translate('tavlo:Delete')} onPress={() => askToRemove(itemData._id)} />
        )
      }
    >
      <Loaded of={lists} isEmpty={() => false}>
        {(loaded) => <Fields {...params} lists={loaded} />}
      </Loaded>
    </ScreenFrame>
  );
}

function Fields({ itemData, onRefresh, lists }: TrainingRequestParams & { lists: Lists }) {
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
      return { status: !!answer?.status && answer.data.success === true };
    },
    onSaved: onRefresh,
  });

  return (
    <FormScroll>
      <FieldList fields={fields} form={form} />
      <BaseButtonNB
        width={WIDTH(140)}
        title={translate(itemData ? 'tavlo:Edit' : 'tavlo:Add')}
        isLoading={isSaving}
        onPress={form.submit(save)}
      />
    </FormScroll>
  );
}
