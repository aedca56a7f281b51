import { useState } from 'react';

import { useFormState } from '@/common/components/fields/formState';
import { UploadFileForm } from '@/common/components/fields/UploadFileForm';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import type { ScreenProps } from '@/core/navigation/screens';
import { useIsThere } from '@/core/utils/hooks';
import { popupCancel, popupOk } from '@/core/utils/interaction';
import { WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { khoaChinhSua } from '@/network/calls/personnel';
import type { FileItem } from '@/network/records/files';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    GUIBANCHINHSUA: ProposalSendParams;
  }
}

type ProposalSendParams = {
  proposalId: string;
  /** Called once the proposal is locked. From then on it can't be edited any more. */
  onSent?: () => void;
};

type Signed = { signed?: FileItem[] };

/** Hands a proposal in, with the signed document of it. */
export default function GuiBanChinhSua({ route: { params } }: ScreenProps<'GUIBANCHINHSUA'>) {
  const form = useFormState<Signed>();
  const [isSent, setIsSent] = useState(false);
  const isThere = useIsThere();
  const tell = (text: string, next?: () => void) => popupOk(translate('tavlo:Notice_t'), text, next);

  // A refused proposal can't be sent again from here. If no answer came, the record shows whether the proposal arrived.
  const giveUp = (isUnanswered?: boolean) => {
    if (isUnanswered) params.onSent?.();
    // Somebody who has left meanwhile looks at another screen.
    if (!isThere.current) return;
    form.markSaved();
    leaveScreen();
  };

  const { save, isSaving } = useSaveForm({
    files: ({ signed = [] }: Signed) => ({ signed }),
    send: async (_, { signed }) => {
      const answer = await khoaChinhSua({ listFileUrl: signed.map(({ url }) => url) }, params.proposalId);
      // No result at all means that the session has ended.
      if (answer && !answer.status) {
        tell(answer.serverText || translate('tavlo:Da_co_loi_xay_ra'), () => giveUp(answer.isUnanswered));
      }
      return answer;
    },
    onSaved: () => {
      setIsSent(true);
      tell(translate('hoSoNhanSu:khoaChinhSuaThanhCong'), params.onSent);
    },
    next: () => {},
  });
  const askToSave = (values: Signed) =>
    isSent
      ? popupCancel(
          translate('tavlo:Notice_t'),
          'Bản chỉnh sửa này đã được gửi. Bạn có muốn gửi lại không?',
          () => void save(values),
        )
      : void save(values);

  return (
    <ScreenFrame title={translate('hoSoNhanSu:guiBanChinhSua')} loading={isSaving}>
      <FormScroll>
        <UploadFileForm
          control={form}
          name="signed"
          label={translate('tavlo:Select_attachments')}
          singleType
          required
        />
        <BaseButtonNB
          title={translate('tavlo:Send')}
          leftIcon={<ItemIconSVG title="send" width={WIDTH(24)} height={WIDTH(24)} color="white" />}
          onPress={form.submit(askToSave)}
        />
      </FormScroll>
    </ScreenFrame>
  );
}
