import { type EventSurvey, sendEventCode } from '@/common/components/events/sendEventCode';
import { APP_SCREEN } from '@/core/navigation/screens';

import { leadOn, leaveScanner } from './scannerRoute';

/** The person's events: those registered for, or those attended. */
export const openOwnEvents = (isThamGia: 0 | 1) => leadOn(APP_SCREEN.SUKIENDATHAMGIA, { isThamGia });

export const checkIn = (ma: string) =>
  sendEventCode({ ma, loaiQR: 'Tham gia' }, { onDone: openNext(1), onFailed: () => openOwnEvents(1) });

export const register = (ma: string) =>
  sendEventCode({ ma, loaiQR: 'Đăng ký' }, { onDone: openNext(0), onFailed: leaveScanner });

/** The event's survey, or the person's events when it has none. */
const openNext = (isThamGia: 0 | 1) => (survey?: EventSurvey) =>
  survey ? leadOn(APP_SCREEN.KHAOSATSUKIEN, survey) : openOwnEvents(isThamGia);
