import { useFormState } from '@/common/components/fields/formState';
import { UploadFileForm } from '@/common/components/fields/UploadFileForm';
import { BaseButton } from '@/common/components/buttons/BaseButton';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import type { ScreenProps } from '@/core/navigation/screens';
import { popupOk } from '@/core/utils/interaction';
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
  /** The proposal is locked now, so nothing may edit it any more. */
  onSent?: () => void;
};

/** Hands a proposal in, with the signed document of it. */
export default function GuiBanChinhSua({ route: { params } }: ScreenProps<'GUIBANCHINHSUA'>) {
  const form = useFormState<{ signed: FileItem[] }>();
  const tell = (text: string, next?: () => void) => popupOk(translate('tavlo:Notice_t'), text, next);

  const { save, isSaving } = useSaveForm({
    files: ({ signed = [] }: { signed?: FileItem[] }) => ({ signed }),
    send: async (_, { signed }) => {
      const answer = await khoaChinhSua({ listFileUrl: signed.map(({ url }) => url) }, params.proposalId);
      if (!answer?.status) tell(answer?.serverText || translate('tavlo:Da_co_loi_xay_ra'), leaveScreen);
      return answer;
    },
    next: () => tell(translate('hoSoNhanSu:khoaChinhSuaThanhCong'), params.onSent),
  });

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
        <BaseButton
          title={translate('tavlo:Send')}
          icon={<ItemIconSVG title="send" width={WIDTH(24)} height={WIDTH(24)} color="white" />}
          onPress={form.submit(save)}
        />
      </FormScroll>
    </ScreenFrame>
  );
}
