/*
 * Loads the announced survey and, by its state, opens the rounds, asks first, or says why not.
 */
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { openAfter } from '@/core/navigation/opening';
import { APP_SCREEN } from '@/core/navigation/screens';
import { FuntionAler, popupOk, showToastWarn } from '@/core/utils/interaction';
import { recordOf } from '@/network/calls/answers';
import { getKhaoSatById } from '@/network/calls/notifications';

/** Leads to the survey rounds when the survey is open. Whoever has answered is asked first. */
export const openAnnouncedSurvey = (id: string) =>
  openAfter(recordOf(getKhaoSatById(id)), (survey) => {
    const title = translate('tavlo:Notice_t');
    // The order counts: `undefined` stands for a failed load and must be told apart before the
    // next branch, where `?.` also takes in a `null` record as not open. A closed survey is
    // refused even if the person has answered it.
    if (survey === undefined) {
      showToastWarn(translate('tavlo:Da_co_loi_xay_ra'));
    } else if (!survey?.kichHoat) {
      popupOk(title, translate('tavlo:Survey_not_allowed_to_participate'));
    } else if (survey.daTraLoi) {
      FuntionAler(title, translate('tavlo:You_has_completed_this_survay'), undefined, openRounds);
    } else {
      openRounds();
    }
  });

const openRounds = () => navigateScreen(APP_SCREEN.KHAOSATTRUCTUYEN);
