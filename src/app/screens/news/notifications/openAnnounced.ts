import type { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import type { NotificationRecord } from '@/network/records/notifications';

import { openAnnouncedSurvey } from './openAnnouncedSurvey';

/** Opens the survey or article of which a notification is only the summary. Undefined where it is more than that. */
export function openAnnounced(notice: NotificationRecord, open: typeof navigateScreen, funGoBack?: () => void) {
  const { idTinTuc, thongTinKhac } = notice;
  if (thongTinKhac?.idKhaoSat) return openAnnouncedSurvey(thongTinKhac.idKhaoSat);
  if (!idTinTuc) return undefined;
  open(APP_SCREEN.CHITIETTINTUC, { isFromNoticeScreen: true, idTinTuc, notice, content: { funGoBack } });
  return Promise.resolve();
}
