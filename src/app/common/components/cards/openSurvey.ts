import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { isOpenNow } from '@/core/utils/dateRanges';
import { popupCancel, showToastError, showToastWarn } from '@/core/utils/interaction';
import { recordOf, rowsOf } from '@/network/calls/answers';
import { bieuMauKhaoSatTrucTuyen, getKetQuaKhaoSatByMe, getKetQuaKhaoSatCB } from '@/network/calls/surveys';
import type { SurveyRound } from '@/network/records/surveys';

type Options = { isReadOnly: boolean; isStaff?: boolean; refreshData?: () => void };

/** Opens the form of a survey round, with the earlier answers when there are any. */
export async function openSurvey(round: SurveyRound, { isReadOnly, isStaff = false, refreshData }: Options) {
  if (!round.kichHoat) return showToastWarn(translate('tavlo:Survey_not_allowed_to_participate'));
  const form = await recordOf(bieuMauKhaoSatTrucTuyen(round.idKhaoSat ?? ''));
  if (!form) return tellFailure();

  const params = {
    data: form,
    disabled: isReadOnly,
    idDot: round._id ?? '',
    idKhaoSat: round.idKhaoSat,
    record: round,
    refreshData,
  };
  if (!round.daLam) return navigateScreen(APP_SCREEN.DANHGIAGIANGVIEN, params);

  const openAnswered = async () => {
    const initKetQua = await lastAnswers(round, isStaff);
    // An empty form would take the place of the answers.
    if (initKetQua === undefined) return tellFailure();
    return navigateScreen(APP_SCREEN.DANHGIAGIANGVIEN, { ...params, initKetQua: initKetQua ?? undefined });
  };
  // A round without a start or an end counts as closed.
  const isOpen = round.thoiGianBatDau && round.thoiGianKetThuc && isOpenNow(round);
  if (!isOpen) return openAnswered();
  return popupCancel(translate('tavlo:Notice_t'), translate('tavlo:You_has_completed_this_survay'), openAnswered);
}

const tellFailure = () => showToastError(translate('tavlo:Da_co_loi_xay_ra'));

/** Null when there are none, nothing after a failure. */
async function lastAnswers({ idKhaoSat, _id }: SurveyRound, isStaff: boolean) {
  const responses = await rowsOf((isStaff ? getKetQuaKhaoSatCB : getKetQuaKhaoSatByMe)(idKhaoSat, _id));
  if (!responses) return undefined;
  // Staff may have answered more than once.
  const [last = null] = isStaff
    ? [...responses].sort((a, b) => (b.updatedAt ?? '').localeCompare(a.updatedAt ?? ''))
    : responses;
  return last;
}
