/*
 * Lists a person's events and handles the codes scanned at them. A scan finds its event by code,
 * and `enter` then adds a visit to the person's list or moves the latest one on, from registered
 * to present to gone. The list of events reads those same visits and turns each into rows for
 * registration and attendance. States are worked out from the clock when asked for.
 */
import type { EventAttendance, EventCheckInResult } from '@/network/records/events';
import { events, eventWith, momentOf, type UniversityEvent, type Visit, visits } from '../data/events';
import { eventSurvey, surveyAnswers } from '../data/surveyAnswers';
import { isOver, now } from '../dates';
import { pageOf } from '../query';
import { type Call, refuse, type Routes } from '../routes';

/**
 * The start belongs to the event and the end doesn't: at the very moment of `ends` it is over.
 */
function stateOf({ starts, ends }: UniversityEvent) {
  if (now() < momentOf(starts)) return 'Chưa diễn ra';
  return now() < momentOf(ends) ? 'Đang diễn ra' : 'Đã diễn ra';
}

function attendance(visit: Visit, call: Call): EventAttendance {
  const event = eventWith(visit.eventId);
  const answers = surveyAnswers.of(call);
  const { DANG_KY, CHECK_IN, CHECK_OUT } = event.forms;
  // The survey for leaving is offered only once the person has left. A state stored with the visit
  // goes before the one that follows from the clock, by which a registration is confirmed after a
  // minute.
  return {
    idSuKien: event.id,
    suKien: {
      tenSuKien: event.name,
      loaiSuKien: event.kind,
      diaDiem: event.place,
      thoiGianBatDau: momentOf(event.starts),
      thoiGianKetThuc: momentOf(event.ends),
    },
    dataSuKien: {
      trangThai: stateOf(event),
      idKhaoSatDangKy: DANG_KY,
      idKhaoSatCheckIn: CHECK_IN,
      idKhaoSatCheckOut: visit.leftAt && CHECK_OUT,
    },
    trangThaiThamGia: visit.state ?? (isOver(visit.registeredAt, 1) ? 'Xác nhận' : 'Chưa xác nhận'),
    // Those registered for show it as the time of the check-in.
    thoiGian: visit.cameAt,
    thoiGianCheckIn: visit.cameAt,
    thoiGianCheckOut: visit.leftAt,
    isLamKhaoSatDangKy: eventSurvey(event.id, 'DANG_KY') in answers,
    isLamKhaoSatCheckIn: eventSurvey(event.id, 'CHECK_IN') in answers,
    isLamKhaoSatCheckOut: eventSurvey(event.id, 'CHECK_OUT') in answers,
  };
}

/** Registers, or lets a person in and then out again. */
function enter(event: UniversityEvent, call: Call): EventCheckInResult | ReturnType<typeof refuse> {
  // This is the kept list itself, so the changes below last. New visits go to the front, so `find`
  // meets the latest visit to the event first.
  const own = visits.of(call);
  const known = own.find(({ eventId }) => eventId === event.id);
  const state = stateOf(event);
  // Stands before everything else, so that after the end nobody can register, come in or check
  // out.
  if (state === 'Đã diễn ra') return refuse('Sự kiện đã kết thúc');

  if (call.body.loaiQR === 'Đăng ký') {
    if (known) return refuse('Bạn đã đăng ký sự kiện này');
    own.unshift({ eventId: event.id, registeredAt: now() });
    return { idSuKien: event.id, idKhaoSat: event.forms.DANG_KY };
  }

  // Only coming in has to wait for the start; registering was dealt with above.
  if (state === 'Chưa diễn ra') return refuse('Sự kiện chưa diễn ra');
  // Must be asked before `cameAt`, as someone who left has both times. One who came at 8 and left
  // at 10 would otherwise have the 10 overwritten by the next scan.
  if (known?.leftAt) return refuse('Bạn đã rời sự kiện này');
  if (known?.cameAt) {
    known.leftAt = now();
    return { idSuKien: event.id, idKhaoSat: event.forms.CHECK_OUT, thoiGianCheckOut: known.leftAt };
  }
  // A person who comes without having registered gets both times at once.
  if (known) known.cameAt = now();
  else own.unshift({ eventId: event.id, registeredAt: now(), cameAt: now() });
  return { idSuKien: event.id, idKhaoSat: event.forms.CHECK_IN };
}

export const routes: Routes = {
  'GET /tavlo/sv-su-kien/me/page': (call) =>
    pageOf(
      visits.of(call).flatMap((visit, _, own) => {
        const row = attendance(visit, call);
        const attended = visit.cameAt ? [{ ...row, loaiQR: 'Tham gia' }] : [];
        // People register, and are confirmed, once.
        const isFirst = visit === own.findLast(({ eventId }) => eventId === visit.eventId);
        // The list has the newest first, so the oldest visit is the one that carries the
        // registration. Two attended visits to one event give three rows: attendance without a
        // state for the newer, then registration and attendance for the older.
        return isFirst
          ? [{ ...row, loaiQR: 'Đăng ký' }, ...attended]
          : attended.map((again) => ({ ...again, trangThaiThamGia: undefined }));
      }),
      call,
    ),
  'POST /tavlo/sv-su-kien/qr': (call) => {
    const event = events.find(({ code }) => code === call.body.ma);
    return event ? enter(event, call) : refuse('Không tìm thấy sự kiện');
  },
};
