/*
 * Lets the student fill in their sheet and either keep it for later or hand it in. The form starts
 * from the loaded sheet, and both buttons go through ask, which checks the form, asks for consent
 * and only then calls save. The save sends an answer for each question along with the chosen way,
 * and the way then picks the closing message before the screen is left. The head reads the same
 * form, so its total follows the typing.
 */
import type { ComponentProps } from 'react';

import { type FormState, useFormState, useFormValues } from '@/common/components/fields/formState';
import { ALREADY_SENT } from '@/common/components/save/edits';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { ENguoiTraLoiDrl, ETrangThaiPhieuDiemRL } from '@/core/constants/conductScores';
import { translate } from '@/core/i18n/translate';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import { useAccount } from '@/core/store/useAccount';
import { popupCancel, popupOk } from '@/core/utils/interaction';
import { WIDTH } from '@/core/utils/sizing';
import { questionsOf } from '@/core/utils/surveyAnswers';
import { guiPhieuDiem } from '@/network/calls/conductScores';
import type { ConductScoringRound } from '@/network/records/conductScores';
import type { SurveyQuestion } from '@/network/records/surveys';
import { HStack } from '@/platform/kit/Box';

import { ConductSheetForm, type Scores, scoresOf } from './ConductSheetForm';
import { loadSheet, type Sheet } from './loadSheet';
import { SheetHead } from './SheetHead';
import { startOf } from './sheetRules';

const later = {
  ask: 'Bạn có muốn lưu phiếu điểm rèn luyện không?',
  // Takes no count, unlike the one of now: a sheet kept for later may have gaps, so they are not
  // mentioned.
  about: () => 'Thông tin điểm đã chấm sẽ được lưu lại và gửi đi vào lần sau',
  done: 'Lưu phiếu điểm thành công',
  state: ETrangThaiPhieuDiemRL.LUU,
};
const now = {
  ask: 'Bạn có muốn gửi phiếu điểm rèn luyện không?',
  // With 3 empty questions the text opens with "Còn 3 câu chưa có điểm."; with 0 that sentence is
  // left out. Gaps are only told, they don't stop the sending.
  about: (empty: number) =>
    `${empty ? `Còn ${empty} câu chưa có điểm. ` : ''}Phiếu điểm sẽ được gửi đến cố vấn học tập để đánh giá và xét duyệt. Phiếu đã gửi thì không sửa được nữa.`,
  done: 'Nộp phiếu điểm thành công',
  state: ETrangThaiPhieuDiemRL.DA_GUI,
};
/**
 * The two ways are told apart by identity (way === now), so pass these very objects on and not
 * copies of them.
 */
type Way = typeof later | typeof now;

type Props = {
  title: string;
  round: ConductScoringRound;
  sheet: Sheet;
  /** Called once the sheet was saved or sent. */
  onRefresh?: () => void;
};

/** A sheet on which the student scores themselves. */
export function OwnSheet({ title, round, sheet, onRefresh }: Props) {
  const { blocks, state } = sheet;
  const { account } = useAccount();
  const ssoId = account?.ssoId ?? '';
  const form = useFormState<Scores>(scoresOf(startOf(sheet)));

  const questions = questionsOf({ danhSachKhoi: blocks });
  const { save, isSaving } = useSaveForm({
    edits: {
      opened: sheet,
      // Loads the sheet anew for the same round and student, so that a save can be set against
      // what is stored by then and not only against what was opened.
      stored: () => loadSheet(round, ssoId),
      isNew: (sheet) => !sheet.state,
      // Goes through the same two steps as the form's first values, so stored and typed scores
      // have the same keys and the same text form.
      bodyOf: (stored) => scoresOf(startOf(stored)),
      // Gives a reason only for a sheet that has been sent; in any other state it gives false.
      whyClosed: ({ state }) => state === ETrangThaiPhieuDiemRL.DA_GUI && ALREADY_SENT,
    },
    // The form is handed over only when the sheet is sent for good; keeping it for later gives
    // false.
    handsIn: ({ way }: { scores: Scores; way: Way }) => way === now && form,
    send: async ({ scores, way }, _, merged) => {
      // The answers are taken from the merged scores and not straight from the typed ones. The
      // list below runs over the questions, so one without points is still listed, with undefined
      // as its text.
      const answers = merged(scores);
      const result = await guiPhieuDiem({
        danhSachTraLoi: questions.map(({ _id }) => ({
          idCauHoi: _id,
          traLoiText: answers[_id],
        })),
        guiNgay: way === now,
        idDotChamDiemRenLuyen: round._id,
        idKhaoSat: round.idBieuMau,
        nguoiTraLoi: ENguoiTraLoiDrl.SINH_VIEN,
        ssoId,
        trangThaiNopSV: way.state,
      });
      // A refusal shows the server's own words, or a general message if it has none. A missing
      // result passes by without a popup here.
      if (result && !result.status) {
        popupOk(translate('tavlo:Notice_t'), result.serverText || translate('tavlo:Da_co_loi_xay_ra'));
      }
      // The way is added to the result because next needs it to choose between the "saved" and the
      // "sent" message.
      return result && { ...result, way };
    },
    refresh: onRefresh,
    next: ({ way }) => popupOk(translate('tavlo:Notice_t'), way.done, leaveScreen),
  });
  // Makes the press handler for one way. The empty questions are counted from the scores that
  // submit hands over, and nothing is sent unless the popup is confirmed. With two unscored
  // criteria and one unscored evidence question the count is 2.
  const ask = (way: Way) =>
    form.submit((scores) =>
      popupCancel(way.ask, way.about(emptyOnes(questions, scores).length), () => void save({ scores, way })),
    );

  return (
    <ScreenFrame title={title} loading={isSaving}>
      <OwnHead round={round} state={state} form={form} />
      <ConductSheetForm infoPhieuDiem={blocks} control={form}>
        <HStack justifyContent="space-between">
          <BaseButtonNB variant="outline" width={WIDTH(165)} px={2} title="Lưu & Gửi sau" onPress={ask(later)} />
          <BaseButtonNB width={WIDTH(165)} title="Gửi phiếu" onPress={ask(now)} />
        </HStack>
      </ConductSheetForm>
    </ScreenFrame>
  );
}

/** Follows what is typed. */
function OwnHead({
  form,
  ...head
}: Pick<ComponentProps<typeof SheetHead>, 'round' | 'state'> & { form: FormState<Scores> }) {
  // The reverse of scoresOf: { a: '5' } becomes [{ idCauHoi: 'a', traLoiText: '5' }], the list
  // that SheetHead adds up. The points stay text here.
  const points = Object.entries(useFormValues(form)).map(([idCauHoi, traLoiText]) => ({ idCauHoi, traLoiText }));
  return <SheetHead isOwn points={points} {...head} />;
}

/** Points for evidence come by themselves. */
const emptyOnes = (questions: SurveyQuestion[], scores: Scores) =>
  questions.filter(({ _id, loai }) => loai !== 'diemMinhChung' && !scores[_id]);
