import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { useFormState } from '@/common/components/fields/formState';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { ENguoiTraLoiDrl, ETrangThaiPhieuDiemRL } from '@/core/constants/conductScores';
import { translate } from '@/core/i18n/translate';
import { LoadingComponent } from '@/core/loading/LoadingComponent';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import { useAccount } from '@/core/store/useAccount';
import { popupCancel, popupOk } from '@/core/utils/interaction';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { questionsOf } from '@/core/utils/surveyAnswers';
import { guiPhieuDiem } from '@/network/calls/conductScores';
import type { ConductScoringRound, ScoreAnswer } from '@/network/records/conductScores';
import type { SurveyBlock } from '@/network/records/surveys';
import { HStack } from '@/platform/kit/Box';

import { ViewForm } from './ViewForm';

type Props = {
  duLieuDot: ConductScoringRound;
  infoPhieuDiem: SurveyBlock[];
  /** What the sheet starts with. */
  danhSachDiem: ScoreAnswer[];
  disabled?: boolean;
  /** Called once the sheet was saved or sent. */
  onRefresh?: () => void;
};

/** Points by question, as text. */
type Scores = Record<string, string | undefined>;

const later = {
  ask: 'Bạn có muốn lưu phiếu điểm rèn luyện không?',
  about: 'Thông tin điểm đã chấm sẽ được lưu lại và gửi đi vào lần sau',
  done: 'Lưu phiếu điểm thành công',
  state: ETrangThaiPhieuDiemRL.LUU,
};
const now = {
  ask: 'Bạn có muốn gửi phiếu điểm rèn luyện không?',
  about: 'Phiếu điểm sẽ được gửi đến cố vấn học tập để đánh giá và xét duyệt',
  done: 'Nộp phiếu điểm thành công',
  state: ETrangThaiPhieuDiemRL.DA_GUI,
};
type Way = typeof later | typeof now;

/** The criteria of a conduct sheet, to score oneself by or to read. */
export function ConductSheetForm({ duLieuDot, infoPhieuDiem, danhSachDiem, disabled = false, onRefresh }: Props) {
  const { account } = useAccount();
  const [closed, setClosed] = useState<readonly SurveyBlock[]>([]);
  const control = useFormState<Scores>(
    Object.fromEntries(danhSachDiem.map(({ idCauHoi, traLoiText }) => [idCauHoi, traLoiText])),
  );

  const { save, isSaving } = useSaveForm({
    send: async ({ scores, way }: { scores: Scores; way: Way }) => {
      const result = await guiPhieuDiem({
        danhSachTraLoi: questionsOf({ danhSachKhoi: infoPhieuDiem }).map(({ _id }) => ({
          idCauHoi: _id,
          traLoiText: scores[_id],
        })),
        guiNgay: way === now,
        idDotChamDiemRenLuyen: duLieuDot._id,
        idKhaoSat: duLieuDot.idBieuMau,
        nguoiTraLoi: ENguoiTraLoiDrl.SINH_VIEN,
        ssoId: account?.ssoId ?? '',
        trangThaiNopSV: way.state,
      });
      if (!result?.status) popupOk(translate('tavlo:Notice_t'), result?.serverText || 'Đã có lỗi xảy ra!');
      return result && { ...result, way };
    },
    onSaved: onRefresh,
    next: ({ way }) => popupOk(translate('tavlo:Notice_t'), way.done, leaveScreen),
  });
  const ask = (way: Way) =>
    control.submit(
      (scores) => popupCancel(way.ask, way.about, () => void save({ scores, way })),
      // The score to correct may be in a closed block.
      () => setClosed([]),
    );

  if (!infoPhieuDiem.length) return <ItemTrong />;
  return (
    <>
      <FormScroll style={styles.page}>
        <Card style={styles.sheet}>
          {infoPhieuDiem.map((block, i) => (
            <ViewForm
              key={block._id ?? i}
              item={block}
              control={control}
              disabled={disabled}
              isLast={i === infoPhieuDiem.length - 1}
              isOpen={!closed.includes(block)}
              onToggle={() =>
                setClosed(closed.includes(block) ? closed.filter((other) => other !== block) : [...closed, block])
              }
            />
          ))}
        </Card>
        {!disabled && (
          <HStack justifyContent="space-between">
            <BaseButtonNB variant="outline" width={WIDTH(165)} title="Lưu & Gửi sau" onPress={ask(later)} />
            <BaseButtonNB width={WIDTH(165)} title="Gửi phiếu" onPress={ask(now)} />
          </HStack>
        )}
      </FormScroll>
      <LoadingComponent loading={isSaving} />
    </>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: HEIGHT(16) }, sheet: { paddingVertical: 0 } });
