import { useFormState } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { UploadFileForm } from '@/common/components/fields/UploadFileForm';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { HTMLInputForm } from '@/forms/shared/fields/HTMLInputForm';
import { mayHaveWorked } from '@/network/calls/answers';
import { updateNoiDungCB } from '@/network/calls/sessions';
import type { ClassSession, LessonContent } from '@/network/records/classes';
import type { FileItem } from '@/network/records/files';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    NOIDUNGBUOIHOC: {
      dataBuoiHoc: ClassSession;
      /** Gets what was saved, or nothing when nobody knows whether it was. */
      onEdit?: (content?: LessonContent) => void;
      funGoBack?: () => void;
    };
  }
}

type Lesson = { tieuDeBaiHoc: string; noiDungBaiHoc: string; dinhKem: FileItem[] };

/** What students are to read for a session: a title, a text and one file. */
export default function NoiDungBuoiHoc({ route: { params } }: ScreenProps<'NOIDUNGBUOIHOC'>) {
  const { dataBuoiHoc, onEdit, funGoBack } = params;
  const { _id, tieuDeBaiHoc, noiDungBaiHoc, urlBaiHoc } = dataBuoiHoc;
  const form = useFormState<Lesson>({ tieuDeBaiHoc, noiDungBaiHoc, dinhKem: urlBaiHoc ? [{ url: urlBaiHoc }] : [] });

  const { save, isSaving } = useSaveForm({
    files: ({ dinhKem = [] }: Partial<Lesson>) => ({ dinhKem }),
    send: async (lesson, { dinhKem }) => {
      const content: LessonContent = {
        noiDungBaiHoc: lesson.noiDungBaiHoc?.trim() ?? '',
        tieuDeBaiHoc: lesson.tieuDeBaiHoc?.trim() ?? '',
        noiDungHpId: null,
        urlBaiHoc: dinhKem[0]?.url ?? null,
      };
      const answer = await updateNoiDungCB(_id, content);
      if (mayHaveWorked(answer)) onEdit?.(answer?.status ? content : undefined);
      return answer;
    },
    refresh: funGoBack,
  });

  return (
    <ScreenFrame title={translate('tavlo:Noi_dung_chuan_bi')}>
      <FormScroll>
        <InputNBForm control={form} name="tieuDeBaiHoc" label={translate('tavlo:Bai_hoc')} required refusesBlanks />
        <HTMLInputForm control={form} name="noiDungBaiHoc" label={translate('tavlo:Content')} required />
        <UploadFileForm control={form} name="dinhKem" label={translate('tavlo:Attachments')} singleType />
        <BaseButtonNB
          title={translate('tavlo:Update')}
          isLoading={isSaving}
          isLoadingText={translate('tavlo:Loading')}
          onPress={form.submit(save)}
        />
      </FormScroll>
    </ScreenFrame>
  );
}
