import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { openAfter } from '@/core/navigation/opening';
import { APP_SCREEN } from '@/core/navigation/screens';
import { isOpenNow } from '@/core/utils/dateRanges';
import { popupCancel, showToastError, showToastWarn } from '@/core/utils/interaction';
import { recordIfAny, recordOf, rowsOf } from '@/network/calls/answers';
import { bieuMauKhaoSatTrucTuyen, getKetQuaKhaoSatByMe, getKetQuaKhaoSatCB } from '@/network/calls/surveys';
import { unlessBroken } from '@/network/http/refusals';
import type { SurveyRound } from '@/network/records/surveys';

type Options = { isReadOnly: boolean; isStaff?: boolean; refreshData?: () => void };

/** Opens the form of a survey round, with the earlier answers when there are any. */
export function openSurvey(round: SurveyRound, { isReadOnly, isStaff = false, refreshData }: Options) {
  const { _id: idDot, idKhaoSat, kichHoat, daLam, thoiGianBatDau, thoiGianKetThuc } = round;
  if (!kichHoat) return showToastWarn(translate('tavlo:Survey_not_allowed_to_participate'));

  const form = recordOf(bieuMauKhaoSatTrucTuyen(idKhaoSat));
  // Also for a round that had none when its list was loaded: they may have been given on another device.
  // Where the gateway doesn't tell them, the list counts.
  const answers = unlessBroken(() => lastAnswers(round, isStaff), daLam ? undefined : null);
  return openAfter(Promise.all([form, answers]), ([data, initKetQua]) => {
    // Without the earlier answers the form would open empty, and sending it would replace them.
    if (!data || initKetQua === undefined) return showToastError(translate('tavlo:Da_co_loi_xay_ra'));

    const open = () =>
      navigateScreen(APP_SCREEN.DANHGIAGIANGVIEN, {
        data,
        disabled: isReadOnly,
        idDot,
        idKhaoSat,
        record: round,
        refreshData,
        initKetQua: initKetQua ?? undefined,
      });
    // A round without a start or an end counts as closed.
    const isOpen = thoiGianBatDau && thoiGianKetThuc && isOpenNow(round);
    if (!(daLam || initKetQua) || !isOpen) return open();
    return popupCancel(translate('tavlo:Notice_t'), translate('tavlo:You_has_completed_this_survay'), open);
  });
}

/** Null when there are none, nothing after a failure. */
async function lastAnswers({ idKhaoSat, _id, daLam }: SurveyRound, isStaff: boolean) {
  const getAnswers = isStaff ? getKetQuaKhaoSatCB : getKetQuaKhaoSatByMe;
  const responses = await rowsOf(recordIfAny(getAnswers(idKhaoSat, _id), daLam));
  if (!responses) return undefined;
  // Staff may have answered more than once.
  const [last = null] = isStaff
    ? [...responses].sort((a, b) => (b.updatedAt ?? '').localeCompare(a.updatedAt ?? ''))
    : responses;
  return last;
}
