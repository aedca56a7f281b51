import { EQuetQR } from '@/core/constants/surveys';
import { translate } from '@/core/i18n/translate';
import { APP_SCREEN } from '@/core/navigation/screens';
import { popupOk } from '@/core/utils/interaction';
import { diemDanhSuKien } from '@/network/calls/events';
import type { EventCheckInResult } from '@/network/records/events';

import { leadOn, leaveScanner } from './scannerRoute';

const tell = (content: string, onPress: () => void) => popupOk(translate('tavlo:Notice_t'), content, onPress);

/** The person's events: those registered for, or those attended. */
export const openOwnEvents = (isThamGia: 0 | 1) => leadOn(APP_SCREEN.SUKIENDATHAMGIA, { isThamGia });

export async function checkIn(ma: string) {
  const answer = await diemDanhSuKien({ ma, loaiQR: 'Tham gia' });
  if (!answer) return;
  if (!answer.status) return tell(answer.msg || 'Điểm danh sự kiện thất bại', () => openOwnEvents(1));
  const visit = answer.data.data ?? {};
  tell('Điểm danh sự kiện thành công', () =>
    openNext(visit, visit.thoiGianCheckOut ? EQuetQR.CHECK_OUT : EQuetQR.CHECK_IN, 1),
  );
}

export async function register(ma: string) {
  const answer = await diemDanhSuKien({ ma, loaiQR: 'Đăng ký' });
  if (!answer) return;
  if (!answer.status) return tell(answer.msg || 'Đăng ký tham gia sự kiện thất bại', leaveScanner);
  const visit = answer.data.data ?? {};
  tell('Đăng ký tham gia sự kiện thành công', () => openNext(visit, EQuetQR.DANG_KY, 0));
}

/** The event's survey, or the person's events when it has none. */
function openNext({ idKhaoSat, idSuKien }: EventCheckInResult, loaiKhaoSatSuKien: string, isThamGia: 0 | 1) {
  if (idKhaoSat) leadOn(APP_SCREEN.KHAOSATSUKIEN, { idKhaoSat, loaiKhaoSatSuKien, idSuKien });
  else openOwnEvents(isThamGia);
}
