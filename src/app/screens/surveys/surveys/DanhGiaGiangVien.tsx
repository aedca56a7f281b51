/*
 * Shows the form of a survey or of a lecturer's evaluation and sends its answers to the service
 * for that kind. `loai` of the form decides the title, the text in the head, the call used and
 * whether the profile is needed. `SurveyPage` does the filling in and gives the finished answers
 * to `send`, which adds the round, the form and, depending on the kind, the lecturer or the
 * respondent.
 */
import { HeaderDetail } from '@/common/components/html/HeaderDetail';
import { StandIn } from '@/common/components/load/StandIn';
import { usePerson } from '@/common/components/load/usePerson';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { LoaiKhaoSat } from '@/core/constants/surveys';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { formatDate } from '@/core/utils/dateText';
import { submitDanhGiaGV } from '@/network/calls/lecturerEvaluation';
import { submitBieuMauKhaoSat } from '@/network/calls/surveys';
import type { SurveyAnswers } from '@/network/records/surveys';

import { respondentOf } from './respondent';
import { commitmentOf } from './surveyAnswers';
import { SurveyPage } from './SurveyPage';

/** The form of a survey round, or of a lecturer's evaluation. */
export default function DanhGiaGiangVien({ route: { params } }: ScreenProps<'DANHGIAGIANGVIEN'>) {
  const { data, idKhaoSat, idDot, record, dot, giangVien, initKetQua, disabled, refreshData } = params;
  // `account` goes into the answers, while the rest tells how the loading of the person stands and
  // feeds `StandIn`.
  const { account, ...person } = usePerson({ byId: true });
  const isEvaluation = data?.loai === LoaiKhaoSat.DANH_GIA_GIANG_VIEN;
  const isSurvey = data?.loai === LoaiKhaoSat.KHAO_SAT;
  const title = translate(isEvaluation ? 'tavlo:Danh_gia_giang_vien' : 'tavlo:Survey');
  // Surveys are evaluated by who answers.
  const mustWait = isSurvey && (person.isLoading || person.hasFailed);
  // Only a survey waits for the profile, since an evaluation never sends it. A form that is
  // missing or has no blocks also ends here, whatever the state of the profile.
  if (mustWait || !data?.danhSachKhoi?.length) {
    return (
      <ScreenFrame title={title}>
        <StandIn for={person} />
      </ScreenFrame>
    );
  }

  const send = (danhSachTraLoi: SurveyAnswers['danhSachTraLoi']) => {
    const answers = { danhSachTraLoi, idDot, idKhaoSat };
    // Without `giangVien` the spread adds nothing.
    if (isEvaluation) return submitDanhGiaGV({ ...answers, ...giangVien });
    // A form of any other kind is also sent this way, but without the respondent: spreading false
    // adds no fields.
    return submitBieuMauKhaoSat({ ...answers, ...(isSurvey && respondentOf(account)) });
  };
  // Put together for every form but shown only for an evaluation. A missing date appears as "--".
  const evaluation = translate('tavlo:Thoi_gian_DGGV', {
    giangVien: giangVien?.hoTenGiangVien ?? '',
    timeStart: formatDate(dot?.thoiGianBatDau) ?? '--',
    timeEnd: formatDate(dot?.thoiGianKetThuc) ?? '--',
  });
  // A changed `key` makes React build the page anew, so answers for one lecturer or round don't
  // carry over to the next. Missing parts stay empty: a round "r1" without a lecturer gives
  // "r1,,".
  return (
    <SurveyPage
      // The screen may be given another round while it is open.
      key={[idDot, giangVien?.lopHocPhanId, giangVien?.giangVienSsoId].join()}
      title={title}
      survey={data}
      answers={initKetQua?.danhSachTraLoi}
      disabled={disabled}
      head={
        <HeaderDetail
          title={data.tieuDe}
          isKhaoSat={isSurvey}
          record={record}
          subTitle={isEvaluation ? evaluation : data.moTa}
        />
      }
      askToCommit={translate('tavlo:Cam_ket', { noiDungCamKet: commitmentOf(data) })}
      send={send}
      onSent={refreshData}
    />
  );
}
