import { CALENDAR_CHANGED } from '@/common/components/calendar/loadCalendar';
import { EQuetQR } from '@/core/constants/surveys';
import { emitEvent } from '@/core/eventBus';
import { translate } from '@/core/i18n/translate';
import { popupOk } from '@/core/utils/interaction';
import { diemDanhSuKien } from '@/network/calls/events';
import type { EventCode } from '@/network/records/events';
import type { EventSurveyKind } from '@/network/records/surveys';

/** The survey that follows an event's code. */
export type EventSurvey = { idKhaoSat: string; loaiKhaoSatSuKien: EventSurveyKind; idSuKien?: string };

type Next = {
  /** Called once the person has read that it worked, or that this isn't known and their list of events will show it. */
  onDone: (survey?: EventSurvey) => void;
  onFailed?: () => void;
};

const UNKNOWN = 'chưa nhận được trả lời, nên chưa rõ đã thành công hay chưa. Hãy xem danh sách sự kiện của bạn.';

/** Registers for an event, or checks in or out there, by its code, and tells how that ended. */
export async function sendEventCode(code: EventCode, { onDone, onFailed }: Next) {
  const isRegistration = code.loaiQR === 'Đăng ký';
  const what = isRegistration ? 'Đăng ký tham gia sự kiện' : 'Điểm danh sự kiện';
  const tell = (content: string, onPress?: () => void) => popupOk(translate('tavlo:Notice_t'), content, onPress);

  const answer = await diemDanhSuKien(code);
  // Somebody's own events stand in their calendar on each of their days.
  if (answer?.status || answer?.isUnanswered) emitEvent(CALENDAR_CHANGED);
  // Sent a second time, a check-in that did arrive would become a check-out.
  if (answer?.isUnanswered) {
    tell(`${what}: ${UNKNOWN}`, () => onDone());
  } else if (answer?.status) {
    const { idKhaoSat, idSuKien, thoiGianCheckOut } = answer.data.data ?? {};
    const visit = thoiGianCheckOut ? EQuetQR.CHECK_OUT : EQuetQR.CHECK_IN;
    const loaiKhaoSatSuKien = isRegistration ? EQuetQR.DANG_KY : visit;
    tell(`${what} thành công`, () => onDone(idKhaoSat ? { idKhaoSat, loaiKhaoSatSuKien, idSuKien } : undefined));
  } else if (answer) {
    tell(answer.serverText || `${what} thất bại`, onFailed);
  }
  return answer;
}
