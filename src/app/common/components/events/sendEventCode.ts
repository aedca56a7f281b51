import { EQuetQR } from '@/core/constants/surveys';
import { translate } from '@/core/i18n/translate';
import { popupOk } from '@/core/utils/interaction';
import { diemDanhSuKien } from '@/network/calls/events';
import type { EventCode } from '@/network/records/events';
import type { EventSurveyKind } from '@/network/records/surveys';

/** The survey that follows an event's code. */
export type EventSurvey = { idKhaoSat: string; loaiKhaoSatSuKien: EventSurveyKind; idSuKien?: string };

type Next = {
  /** Once the person has read that it worked. */
  onDone: (survey?: EventSurvey) => void;
  onFailed?: () => void;
};

/** Registers for an event, or checks in or out there, by its code, and tells how that ended. */
export async function sendEventCode(code: EventCode, { onDone, onFailed }: Next) {
  const isRegistration = code.loaiQR === 'Đăng ký';
  const what = isRegistration ? 'Đăng ký tham gia sự kiện' : 'Điểm danh sự kiện';
  const tell = (content: string, onPress?: () => void) => popupOk(translate('tavlo:Notice_t'), content, onPress);

  const answer = await diemDanhSuKien(code);
  if (!answer) return;
  if (!answer.status) return tell(answer.serverText || `${what} thất bại`, onFailed);

  const { idKhaoSat, idSuKien, thoiGianCheckOut } = answer.data.data ?? {};
  const visit = thoiGianCheckOut ? EQuetQR.CHECK_OUT : EQuetQR.CHECK_IN;
  const loaiKhaoSatSuKien = isRegistration ? EQuetQR.DANG_KY : visit;
  tell(`${what} thành công`, () => onDone(idKhaoSat ? { idKhaoSat, loaiKhaoSatSuKien, idSuKien } : undefined));
}
