/*
 * Lets a lecturer edit a session's title, text and single attachment. Opening looks the session up
 * in its class's list and falls back on the record from the navigation parameters when that read
 * fails; the form is built from the outcome. Saving reads the list again, so that fields changed
 * by somebody else and untouched here survive, and sends the merged content. The caller then gets
 * that content through onEdit and is refreshed through funGoBack.
 */
import { useFormState } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { UploadFileForm } from '@/common/components/fields/UploadFileForm';
import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import type { ScreenParams, ScreenProps } from '@/core/navigation/screens';
import { HTMLInputForm } from '@/forms/shared/fields/HTMLInputForm';
import { rowsOf } from '@/network/calls/answers';
import { getDanhSachBuoiHocGV } from '@/network/calls/classes';
import { updateNoiDungCB } from '@/network/calls/sessions';
import { unlessBroken } from '@/network/http/refusals';
import type { ClassSession, LessonContent } from '@/network/records/classes';
import type { FileItem } from '@/network/records/files';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    NOIDUNGBUOIHOC: {
      dataBuoiHoc: ClassSession;
      /** Gets what was saved. */
      onEdit?: (content: LessonContent) => void;
      funGoBack?: () => void;
    };
  }
}

type Lesson = { tieuDeBaiHoc: string; noiDungBaiHoc: string; dinhKem: FileItem[] };

/** What students are to read for a session: a title, a text and one file. Another lecturer may have written it since. */
export default function NoiDungBuoiHoc({ route: { params } }: ScreenProps<'NOIDUNGBUOIHOC'>) {
  const { dataBuoiHoc } = params;
  const session = useLoad(() => unlessBroken(() => readAnew(dataBuoiHoc), dataBuoiHoc), [dataBuoiHoc]);
  // The dataBuoiHoc prop stands after the spread, so the form gets the session that was read,
  // while onEdit and funGoBack pass through from the parameters.
  return (
    <ScreenFrame title={translate('tavlo:Noi_dung_chuan_bi')}>
      <Loaded of={session}>{(opened) => <ContentForm {...params} dataBuoiHoc={opened} />}</Loaded>
    </ScreenFrame>
  );
}

function ContentForm({ dataBuoiHoc: opened, onEdit, funGoBack }: ScreenParams['NOIDUNGBUOIHOC']) {
  const { tieuDeBaiHoc, noiDungBaiHoc, urlBaiHoc } = opened;
  // The upload field works on a list, so one address becomes a list of one item and a missing
  // address an empty list. On sending, the first item is taken out again.
  const form = useFormState<Lesson>({ tieuDeBaiHoc, noiDungBaiHoc, dinhKem: urlBaiHoc ? [{ url: urlBaiHoc }] : [] });

  const { save, isSaving } = useSaveForm({
    files: ({ dinhKem = [] }: Partial<Lesson>) => ({ dinhKem }),
    edits: { opened, stored: () => readAnew(opened), mayBeOld: true, bodyOf: contentOf },
    send: async (lesson, { dinhKem }, merged) => {
      // The attachment's address comes from the second argument, not from the form's own values.
      // With no file left, the optional access gives undefined, which contentOf turns into null.
      const content = merged(contentOf({ ...lesson, urlBaiHoc: dinhKem[0]?.url }));
      const answer = await updateNoiDungCB(opened._id, content);
      // The caller gets the merged content, which can differ from what was typed here, and gets it
      // only when the answer has a status.
      if (answer?.status) onEdit?.(content);
      return answer;
    },
    refresh: funGoBack,
  });

  return (
    <FormScroll>
      <InputNBForm control={form} name="tieuDeBaiHoc" label={translate('tavlo:Bai_hoc')} required />
      <HTMLInputForm control={form} name="noiDungBaiHoc" label={translate('tavlo:Content')} required />
      <UploadFileForm control={form} name="dinhKem" label={translate('tavlo:Attachments')} singleType />
      <BaseButtonNB
        title={translate('tavlo:Update')}
        isLoading={isSaving}
        isLoadingText={translate('tavlo:Loading')}
        onPress={form.submit(save)}
      />
    </FormScroll>
  );
}

/**
 * Brings stored records and form values into one shape, so that they can be compared field by
 * field. ' Bài 1 ' and 'Bài 1' come out alike, and undefined fields get the same defaults on both
 * sides.
 */
const contentOf = ({
  tieuDeBaiHoc = '',
  noiDungBaiHoc = '',
  urlBaiHoc = null,
}: Partial<ClassSession>): LessonContent => ({
  noiDungBaiHoc: noiDungBaiHoc.trim(),
  tieuDeBaiHoc: tieuDeBaiHoc.trim(),
  noiDungHpId: null,
  urlBaiHoc,
});

/** The session as it is stored now, which only the list of its class tells. */
async function readAnew(session: ClassSession) {
  const classCode = session.tenLopHocPhan ?? session.lopHocPhan?.ten;
  // Without a class code there is no list to ask for, so the given record stands as it is.
  if (!classCode) return session;
  const sessions = await rowsOf(getDanhSachBuoiHocGV(classCode));
  // A list that couldn't be read passes on its empty result, so that the caller can tell it from a
  // list that merely lacks this session, where the given record stands in.
  return sessions && (sessions.find(({ _id }) => _id === session._id) ?? session);
}
