/*
 * Loads an event's survey together with the answers that the person gave earlier, and shows it as
 * a form or for reading. The load keeps two cases apart: null means that there are no earlier
 * answers, undefined that asking for them failed, and the second fails the whole load. Sending
 * posts the answers with the event, the kind of survey and the respondent. Afterwards the caller's
 * `refreshData` serves to renew its lists, and the way on depends on where the person came from.
 */
import { StandIn } from '@/common/components/load/StandIn';
import { useLoad } from '@/common/components/load/useLoad';
import { usePerson } from '@/common/components/load/usePerson';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { SkeletonTable } from '@/common/components/table/SkeletonTable';
import { translate } from '@/core/i18n/translate';
import { replaceScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { recordIfAny, recordOf } from '@/network/calls/answers';
import { bieuMauKhaoSatTrucTuyen, getDefaultDataKhaoSatSuKien, submitBieuMauKhaoSat } from '@/network/calls/surveys';
import { unlessBroken } from '@/network/http/refusals';

import { respondentOf } from '../surveys/respondent';
import { commitmentOf } from '../surveys/surveyAnswers';
import { SurveyPage } from '../surveys/SurveyPage';

/** A survey that an event asks for: at the registration, on arrival or on leaving. */
export default function KhaoSatSuKien({ route: { params } }: ScreenProps<'KHAOSATSUKIEN'>) {
  const { idKhaoSat, idSuKien = '', loaiKhaoSatSuKien, disable = false, isNhapMa, refreshData } = params;
  const { ssoId, ...person } = usePerson({ byId: true });
  const loaded = useLoad(
    async () => {
      // Wrapped in a function, so that no request goes out unless `unlessBroken` is given it to
      // run.
      const askForAnswers = () => recordIfAny(getDefaultDataKhaoSatSuKien(idSuKien, loaiKhaoSatSuKien, ssoId));
      // The two requests don't depend on each other, so they run side by side. `unlessBroken` gets
      // null as its fallback when the survey is to be filled in, and undefined when it is to be
      // read.
      const [survey, response] = await Promise.all([
        recordOf(bieuMauKhaoSatTrucTuyen(idKhaoSat)),
        // Only whoever wants to read them can't do without.
        idSuKien ? unlessBroken(askForAnswers, disable ? undefined : null) : null,
      ]);
      // After a lost answer the form would show empty, and sending it would replace the earlier ones.
      return response === undefined ? undefined : survey && { survey, response };
    },
    [idKhaoSat, idSuKien, loaiKhaoSatSuKien, ssoId, disable],
    { after: person },
  );

  const title = translate('tavlo:Survey');
  const { survey, response } = loaded.data ?? {};
  // A survey without blocks counts as nothing to show, the same as a failed load; past this point
  // `survey` is known to be there.
  if (!survey?.danhSachKhoi?.length) {
    return <ScreenFrame title={title}>{loaded.isLoading ? <SkeletonTable /> : <StandIn for={loaded} />}</ScreenFrame>;
  }

  // Replaces the survey, so that going back doesn't lead to a form already sent. A registration
  // survey opens tab 0, the check-in and check-out ones tab 1.
  const openEvents = () =>
    replaceScreen(APP_SCREEN.SUKIENDATHAMGIA, { isThamGia: loaiKhaoSatSuKien === 'DANG_KY' ? 0 : 1 });
  return (
    <SurveyPage
      title={title}
      survey={survey}
      answers={response?.danhSachTraLoi}
      // They may have been given on another device since.
      disabled={disable || !!response?.danhSachTraLoi?.length}
      showsCommitment
      askToCommit={`Vui lòng tích chọn "${commitmentOf(survey)}" !`}
      send={(danhSachTraLoi) =>
        submitBieuMauKhaoSat({
          danhSachTraLoi,
          idKhaoSat,
          idSuKien,
          loaiKhaoSatSuKien,
          ssoId,
          ...respondentOf(person.account),
        })
      }
      onSent={refreshData}
      next={isNhapMa ? undefined : openEvents}
    />
  );
}
