/*
 * Lets a person report progress on one task and saves it as a review. The task comes with the
 * route and gives the form its starting values; `Progress` and `Result` edit that one form, and
 * the percentage typed in the first decides which fields the second leaves open. On saving,
 * `useSaveForm` gets the files, the task as opened and a way to load it again, and `send` posts
 * the merged review.
 */
import { StyleSheet } from 'react-native';

import { DatePickerForm } from '@/common/components/fields/DatePickerForm';
import { DatePickerQuyTrinhDong } from '@/common/components/fields/DatePickerQuyTrinhDong';
import { type FormState, useFormState, useFormValue } from '@/common/components/fields/formState';
import { InputNB } from '@/common/components/fields/InputNB';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { MultiChoiceForm } from '@/common/components/fields/MultiChoiceForm';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { UploadFileForm } from '@/common/components/fields/UploadFileForm';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { readNumber } from '@/core/utils/numbers';
import { raSoatTienDoCongViec } from '@/network/calls/workPlans';
import type { PlanTask } from '@/network/records/workPlans';
import { Heading } from '@/platform/kit/Text';

import { ALL_DONE, reviewOf, type ReviewValues, startOf, togetherInReview } from './progressReview';
import { ETrangThaiTienDo, progressBadges } from './states';
import { ThongTinCongViec } from './ThongTinCongViec';

declare module '@/core/navigation/screens' {
  // Merges this screen's parameters into the shared `ScreenParams`, which is how
  // `ScreenProps<'CHITIETCONGVIEC'>` knows them. The caller supplies the two functions, so the
  // screen needn't know which list or round the task came from.
  interface ScreenParams {
    CHITIETCONGVIEC: {
      item: PlanTask;
      /** Asks for the task once more; null when it isn't there any more. */
      load: () => Promise<PlanTask | null | undefined>;
      /** Loads the list of tasks again. */
      onRefresh?: () => void;
    };
  }
}

/**
 * Options follow the order of the enum. Each state needs an entry in `progressBadges`: the `!`
 * only quiets the type checker, and a state without a badge would throw as soon as this module
 * loads.
 */
const progressStates = Object.values(ETrangThaiTienDo).map((value) => ({ value, label: progressBadges[value]!.text }));

/** A task may go on all year, with evidence for each month. */
const MOST_FILES = 24;

/** Reports how far a task has got. */
export default function ChiTietCongViec({ route: { params } }: ScreenProps<'CHITIETCONGVIEC'>) {
  // `item` stays the task as it was opened. It is the basis for the form, for the comparison on
  // saving and for the review that is built, so it must not be changed in place.
  const { item, load, onRefresh } = params;
  const form = useFormState<ReviewValues>(startOf(item));

  // The files are named apart from the other values because `send` receives them as a separate
  // argument, as objects with a `url`. `bodyOf` wraps `reviewOf` so that only the task is passed
  // on, without form values; that gives a stored task the same shape as the review that is sent.
  const { save, isSaving } = useSaveForm({
    // A form without a file list counts as one with no files, so `send` can map over the list.
    files: ({ urlsDinhKem = [] }: Partial<ReviewValues>) => ({ urlsDinhKem }),
    edits: { opened: item, stored: load, bodyOf: (task) => reviewOf(task), together: togetherInReview },
    // The typed values are laid over the opened task, with the files reduced to their urls. What
    // is posted is the result of `merged`, not the bare review. An answer can arrive and still
    // report a failure in its data, so `status` stays truthy only if `data.success` is exactly
    // true; a missing answer is passed on as it is.
    send: async (values, { urlsDinhKem }, merged) => {
      const review = reviewOf(item, { ...values, urlsDinhKem: urlsDinhKem.map(({ url }) => url) });
      const answer = await raSoatTienDoCongViec(item._id, merged(review));
      return answer && { ...answer, status: answer.status && answer.data.success === true };
    },
    refresh: onRefresh,
  });

  return (
    <ScreenFrame
      title={translate('tavlo:Work_check')}
      right={
        <HeaderButton
          icon="clock"
          label={translate('tavlo:Work_history')}
          onPress={() => navigateScreen(APP_SCREEN.LICHSUTIENDOCONGVIEC, { item })}
        />
      }
    >
      <FormScroll>
        <ThongTinCongViec item={item} />
        <Progress form={form} />
        <Result form={form} item={item} />
        <BaseButtonNB
          title={translate('tavlo:Save_work')}
          isLoading={isSaving}
          isLoadingText={translate('tavlo:Loading')}
          onPress={form.submit(save)}
        />
      </FormScroll>
    </ScreenFrame>
  );
}

/**
 * Both parts must get the same form object, as `Result` reacts to the percentage that is typed in
 * `Progress`.
 */
type PartProps = { form: FormState<ReviewValues> };

/** How far the task is. */
function Progress({ form }: PartProps) {
  // The number of days late is asked, and required, only while the chosen state is CHAM_TIEN_DO.
  // Any other state takes the field off the screen.
  const isLate = useFormValue(form, 'trangThaiTienDoCongViec') === ETrangThaiTienDo.CHAM_TIEN_DO;
  return (
    <>
      <Heading fontSize="md" style={styles.heading}>
        Cập nhật thực hiện công việc
      </Heading>
      <InputNBForm
        control={form}
        name="tienDoCongViec"
        type={EKieuDuLieu.NUMBER}
        max={ALL_DONE}
        required
        label={translate('tavlo:Work_percent')}
      />
      <SingleSelectForm
        control={form}
        name="trangThaiTienDoCongViec"
        data={progressStates}
        required
        label={translate('tavlo:Work_progress')}
      />
      {isLate && (
        <InputNBForm
          control={form}
          name="soNgayChamTienDo"
          type={EKieuDuLieu.NUMBER}
          required
          label={translate('tavlo:Day_delay', { day: '…' })}
        />
      )}
      <UploadFileForm control={form} name="urlsDinhKem" maxFilesAllow={MOST_FILES} label={translate('tavlo:File')} />
      <InputNBForm control={form} name="ghiChu" textArea label={translate('tavlo:Note')} />
    </>
  );
}

/** What has come of it. An end date and a conclusion that were typed come back once the task is done again. */
function Result({ form, item }: PartProps & { item: PlanTask }) {
  // The comparison is negated instead of written as `<` because of NaN: text that can't be read as
  // a number fails `>=` and so keeps the fields closed, whereas `NaN < ALL_DONE` would be false
  // and open them. While closed, the date and the conclusion are drawn by disabled inputs that
  // aren't bound to the form. The form's own values are therefore left alone: going from 100 to 10
  // and back shows them again.
  const isClosed = !(readNumber(useFormValue(form, 'tienDoCongViec')) >= ALL_DONE);
  return (
    <>
      <Heading fontSize="md" style={styles.heading}>
        Đánh giá kết quả hoàn thành công việc
      </Heading>
      {isClosed ? (
        <DatePickerQuyTrinhDong mode="date" isDisabled label={translate('tavlo:Time_done')} />
      ) : (
        <DatePickerForm
          control={form}
          name="thoiGianHoanThanh"
          mode="date"
          isRequired
          label={translate('tavlo:Time_done')}
        />
      )}
      <MultiChoiceForm
        control={form}
        name="thongTinYeuCauCanDat"
        data={(item.thongTinYeuCauCanDat ?? []).map(({ yeuCauCanDat = '' }, value) => ({
          label: yeuCauCanDat,
          value,
        }))}
        label={translate('tavlo:Percent_done')}
      />
      {isClosed ? (
        <InputNB isDisabled label={translate('tavlo:Conclude')} />
      ) : (
        <InputNBForm control={form} name="ketLuanTienDo" textArea label={translate('tavlo:Conclude')} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ heading: { marginBottom: 12 } });
