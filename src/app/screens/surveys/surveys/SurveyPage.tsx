/*
 * Draws a survey as one scrolling form and sends its answers. Earlier answers become the starting
 * values of a form state that all blocks share through `control`. Pressing Send submits that state
 * to `save`, which is set up with the commitment check, the files to upload and the conversion
 * into the list that `send` takes. With `disabled` the same page serves for reading, without the
 * button.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useFormState } from '@/common/components/fields/formState';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { showToastWarn } from '@/core/utils/interaction';
import { HEIGHT } from '@/core/utils/sizing';
import type { SurveyAnswer, SurveyAnswers, SurveyForm } from '@/network/records/surveys';

import { ChiTietBieuMauDanhGia } from './ChiTietBieuMauDanhGia';
import { ItemXacNhan } from './ItemXacNhan';
import { commitmentOf, ConvertKhaoSat, filesOf, startValues, type SurveyFormValues } from './surveyAnswers';

/**
 * The caller decides where answers go and what follows, so one page can serve several kinds of
 * survey.
 */
type Props = {
  title: string;
  survey: SurveyForm;
  /** Those given earlier. */
  answers?: SurveyAnswer[];
  disabled?: boolean;
  /** Above the blocks. */
  head?: ReactNode;
  /** The commitment that was made stays to be read. */
  showsCommitment?: boolean;
  /** Says that the commitment is still to be ticked. */
  askToCommit: string;
  /**
   * Receives one entry for each question in the form's order, null where the form holds no value
   * for it.
   */
  send: (answers: SurveyAnswers['danhSachTraLoi']) => Promise<{ status: boolean } | undefined>;
  onSent?: () => void;
  /** In place of leaving. */
  next?: () => void;
};

/** A survey to fill in and send, or to read. */
export function SurveyPage({ title, survey, answers, ...props }: Props) {
  const { disabled = false, head, showsCommitment = false, askToCommit, send, onSent, next } = props;
  // The initializer runs on the first render only, so a later change of `survey` or `answers`
  // doesn't overwrite what was typed meanwhile.
  const [start] = useState(() => startValues(survey, answers));
  const control = useFormState<SurveyFormValues>(start);
  // A survey that asks for no commitment counts as committed from the start; otherwise `check`
  // would refuse it for a tick that is never drawn.
  const [hasCommitted, setHasCommitted] = useState(!survey.coCamKet);
  const needsExpensive = useAfterOpening();

  // `check` returns false after its warning, so an unticked commitment is told to the user rather
  // than silently refused.
  const { save, isSaving } = useSaveForm({
    check: () => {
      if (!hasCommitted) showToastWarn(askToCommit);
      return hasCommitted;
    },
    files: filesOf,
    // Stored addresses come in through `uploaded`, under the same question ids that `filesOf` used
    // as keys.
    send: (values: SurveyFormValues, uploaded) => send(ConvertKhaoSat(values, survey, uploaded)),
    refresh: onSent,
    next,
    pause: 0,
  });

  // The button waits for the same flag that the blocks receive, so nothing can be sent in the
  // first 200 ms, before the questions are up.
  return (
    <ScreenFrame
      title={title}
      loading={isSaving}
      foot={
        needsExpensive &&
        !disabled && (
          <BaseButtonNB
            marginTop={0}
            title={translate('tavlo:Send')}
            isLoading={isSaving}
            isLoadingText={translate('tavlo:Sending')}
            onPress={control.submit(save)}
          />
        )
      }
    >
      <FormScroll style={[styles.page, !!head && styles.belowHeader]}>
        {head}
        {survey.danhSachKhoi?.map((block, i) => (
          <ChiTietBieuMauDanhGia
            key={block._id ?? i}
            data={block}
            control={control}
            disabled={disabled}
            needsExpensive={needsExpensive}
          />
        ))}
        {survey.coCamKet && (!disabled || showsCommitment) && (
          <ItemXacNhan title={commitmentOf(survey)} defaultIsChecked={disabled} onCheck={setHasCommitted} />
        )}
      </FormScroll>
    </ScreenFrame>
  );
}

/** A long form would hold up the screen's entrance. */
function useAfterOpening() {
  // Goes from false to true once and never back, so the blocks aren't taken down again.
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    // The cleanup stops the timer when the page is left within the 200 ms.
    const timer = setTimeout(() => setIsOpen(true), 200);
    return () => clearTimeout(timer);
  }, []);
  return isOpen;
}

const styles = StyleSheet.create({ page: { gap: HEIGHT(16), paddingHorizontal: 0 }, belowHeader: { paddingTop: 0 } });
