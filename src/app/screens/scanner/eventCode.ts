import { type EventSurvey, sendEventCode } from '@/common/components/events/sendEventCode';
import { APP_SCREEN } from '@/core/navigation/screens';

import type { Scanner } from './scannerRoute';

/** The person's events: those registered for, or those attended. */
export const openOwnEvents = (scanner: Scanner, isThamGia: 0 | 1) =>
  scanner.leadOn(APP_SCREEN.SUKIENDATHAMGIA, { isThamGia });

export const checkIn = (scanner: Scanner, ma: string) =>
  sendEventCode(
    { ma, loaiQR: 'Tham gia' },
    { onDone: openNext(scanner, 1), onFailed: () => openOwnEvents(scanner, 1) },
  );

export const register = (scanner: Scanner, ma: string) =>
  sendEventCode({ ma, loaiQR: 'Đăng ký' }, { onDone: openNext(scanner, 0), onFailed: scanner.leave });

/** The event's survey, or the person's events when it has none. */
const openNext = (scanner: Scanner, isThamGia: 0 | 1) => (survey?: EventSurvey) =>
  survey ? scanner.leadOn(APP_SCREEN.KHAOSATSUKIEN, survey) : openOwnEvents(scanner, isThamGia);
