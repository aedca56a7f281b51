import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { isOpenNow } from '@/core/utils/dateRanges';
import { popupCancel, showToastWarn } from '@/core/utils/interaction';
import { bieuMauKhaoSatTrucTuyen, getKetQuaKhaoSatByMe, getKetQuaKhaoSatCB } from '@/network/calls/surveys';
import type { SurveyRound } from '@/network/records/surveys';

type Options = { isReadOnly: boolean; isStaff?: boolean; refreshData?: () => void };

/** Opens the form of a survey round, with the earlier answers when there are any. */
export async function openSurvey(round: SurveyRound, { isReadOnly, isStaff = false, refreshData }: Options) {
  const form = await bieuMauKhaoSatTrucTuyen(round.idKhaoSat ?? '');
  if (!round.kichHoat) return showToastWarn(translate('tavlo:Survey_not_allowed_to_participate'));

  const params = {
    data: form?.data?.data,
    disabled: isReadOnly,
    idDot: round._id ?? '',
    idKhaoSat: round.idKhaoSat,
    record: round,
    refreshData,
  };
  if (!round.daLam) return navigateScreen(APP_SCREEN.DANHGIAGIANGVIEN, params);

  const openAnswered = async () =>
    navigateScreen(APP_SCREEN.DANHGIAGIANGVIEN, { ...params, initKetQua: await lastAnswers(round, isStaff) });
  // A round without a start or an end counts as closed.
  const isOpen = round.thoiGianBatDau && round.thoiGianKetThuc && isOpenNow(round);
  if (!isOpen) return openAnswered();
  return popupCancel(translate('tavlo:Notice_t'), translate('tavlo:You_has_completed_this_survay'), openAnswered);
}

async function lastAnswers({ idKhaoSat, _id }: SurveyRound, isStaff: boolean) {
  const answer = await (isStaff ? getKetQuaKhaoSatCB : getKetQuaKhaoSatByMe)(idKhaoSat, _id);
  const responses = answer?.data?.data ?? [];
  if (!isStaff) return responses[0];
  // Staff may have answered more than once.
  return [...responses].sort((a, b) => (b.updatedAt ?? '').localeCompare(a.updatedAt ?? ''))[0];
}
