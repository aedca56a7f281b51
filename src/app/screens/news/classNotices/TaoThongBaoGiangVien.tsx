/*
 * Collects a title, a description, rich text and attachments, and sends them to a class as one
 * notice. The fields write to a shared form state, and the button runs `save` through
 * `form.submit`. `useSaveForm` takes the attachments from the draft and hands `send` the values
 * together with the file records, whose `url` goes into the request. `refreshData` is passed along
 * so that the list behind can renew itself.
 */
import { useFormState } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { UploadFileForm } from '@/common/components/fields/UploadFileForm';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { LOAI_LOP } from '@/core/constants/classes';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { HTMLInputForm } from '@/forms/shared/fields/HTMLInputForm';
import { taoThongBaoLHC, taoThongBaoLTC } from '@/network/calls/classNotices';
import type { FileItem } from '@/network/records/files';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    TAOTHONGBAOGIANGVIEN: {
      /**
       * Both types are taken from the `THONGBAOGV` route, so a change to its params carries over
       * to this one.
       */
      itemLopHC: ScreenParams['THONGBAOGV']['infoClass'];
      loaiLop: ScreenParams['THONGBAOGV']['loaiLop'];
      /** Called once the notice was sent. */
      refreshData?: () => void;
    };
  }
}

/**
 * The keys must match the `name` of the fields below. A field that was left alone may be absent
 * from the draft, hence the defaults further down.
 */
type Draft = { title: string; description: string; content: string; taiLieuDinhKem: FileItem[] };

/** A notice to a whole class. */
export default function TaoThongBaoGiangVien({ route: { params } }: ScreenProps<'TAOTHONGBAOGIANGVIEN'>) {
  const { itemLopHC, loaiLop, refreshData } = params;
  const form = useFormState<Draft>();
  // Any value other than `LOP_HC`, undefined included, goes to the second call.
  const send = loaiLop === LOAI_LOP.LOP_HC ? taoThongBaoLHC : taoThongBaoLTC;

  const { save, isSaving } = useSaveForm({
    // The key links the two steps: files returned under `taiLieuDinhKem` here reach `send` under
    // the same key in its second argument.
    files: ({ taiLieuDinhKem = [] }: Partial<Draft>) => ({ taiLieuDinhKem }),
    // Texts that were left out are sent as empty strings, but the attachments key is omitted when
    // there are no files, because spreading `false` adds nothing.
    send: ({ content = '', description = '', title = '' }, { taiLieuDinhKem: files }) =>
      send(itemLopHC?._id ?? '', {
        content,
        description,
        title,
        ...(files.length > 0 && { taiLieuDinhKem: files.map(({ url }) => url) }),
      }),
    refresh: refreshData,
  });

  return (
    <ScreenFrame title={translate('tavlo:Create_notice')} subTitle={itemLopHC?.ten}>
      <FormScroll>
        <InputNBForm
          control={form}
          name="title"
          label={translate('tavlo:Title')}
          placeholder={translate('tavlo:Enter_title')}
          textArea
          required
        />
        <InputNBForm
          control={form}
          name="description"
          label={translate('tavlo:Mo_ta')}
          placeholder={translate('tavlo:Enter_description_short')}
          textArea
        />
        <HTMLInputForm
          control={form}
          name="content"
          label={translate('tavlo:Detail_content')}
          placeholder={translate('tavlo:Enter_content_detail_notice')}
        />
        <UploadFileForm control={form} name="taiLieuDinhKem" label={translate('tavlo:Attachments')} />
        <BaseButtonNB
          title={translate('tavlo:Send_notice')}
          isLoading={isSaving}
          isLoadingText={translate('tavlo:Sending')}
          onPress={form.submit(save)}
        />
      </FormScroll>
    </ScreenFrame>
  );
}
