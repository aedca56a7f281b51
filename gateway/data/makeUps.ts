/*
 * Keeps each lecturer's requests to move a lesson, and moves the lesson in the timetable when a
 * new one is made. A list begins with requests derived from the classes that run now; askForMakeUp
 * puts later ones in front of these. Approval is never stored: makeUpsOf works it out from the age
 * of a request whenever the list is read. Only requests marked CHUA_DUYET can change in this way,
 * so the initial ones, which are refused or have no state, stay as they are.
 */
import type { MakeUpRegistration, MakeUpRequest } from '@/network/records/classes';
import { collection } from '../collections';
import { daysTo, isOver, now, onDay } from '../dates';
import { taughtBy } from './classes';
import { fullName, type Person, personWithId } from './people';
import { session } from './records';
import { type Lesson, lessonsOf, lessonWith, moveLesson, PERIODS } from './timetable';

/**
 * Adds the code of the class, which all three places that build a request copy from the held class
 * of the lesson.
 */
type MakeUp = MakeUpRegistration & { tenLopHocPhan?: string };

/**
 * What a lecturer has asked for; the office answers after a minute. Each class had one refusal this semester, and one
 * request for which somebody still looks for a room.
 */
const requests = collection<MakeUp[]>((lecturer) =>
  taughtBy(lecturer, 0).flatMap((held) => [
    ...waiting(lessonsOf(held).at(-1)),
    ...refused(held.lecturer, lessonsOf(held)[1]),
  ]),
);

/**
 * Takes the last lesson of a class, which is undefined when the class has none.
 */
function waiting(lesson?: Lesson): MakeUp[] {
  // The new date is the day before the lesson, so a lesson on day 2 moves to day 1, tomorrow. With
  // a lesson any nearer, the request would ask for today or the past.
  if (!lesson || lesson.day < 2) return [];
  const { id, held, day, period } = lesson;
  // No trangThai and no new room are set, and the old room is blanked in tkb. Without a state,
  // makeUpsOf never turns this request into an accepted one, however old it gets.
  return [
    {
      _id: `make-up-room-${id}`,
      idTkb: id,
      tkb: { ...session(lesson, ''), phongHoc: undefined },
      tenLopHocPhan: held.code,
      ngayMoi: onDay(day - 1),
      tietBatDauMoi: period,
      tietKetThucMoi: period + PERIODS - 1,
      lyDoDuyet: 'Coi thi kết thúc học phần',
      updatedAt: onDay(-1),
    },
  ];
}

/**
 * Takes the second lesson of a class; a class with fewer than two gets no refusal.
 */
function refused(lecturer: Person, lesson?: Lesson): MakeUp[] {
  if (!lesson) return [];
  const { id, held, day, period, room } = lesson;
  // The lesson itself stays where it is, because only askForMakeUp calls moveLesson. The last
  // period is inclusive, hence the minus one: a lesson of three periods from period 4 would end
  // with period 6.
  return [
    {
      _id: `make-up-${id}`,
      idTkb: id,
      tkb: session(lesson, ''),
      tenLopHocPhan: held.code,
      tenNhanSu: fullName(lecturer),
      ngayMoi: onDay(day + 1),
      tietBatDauMoi: period,
      tietKetThucMoi: period + PERIODS - 1,
      maPhongHocMoi: room,
      lyDoDuyet: 'Đi công tác theo quyết định của nhà trường',
      trangThai: 'TU_CHOI',
      ghiChuDuyet: 'Sinh viên đã có lịch học khác vào thời gian này',
      updatedAt: onDay(day - 2),
    },
  ];
}

/**
 * Records the request and moves the lesson at once, without waiting for the state to change. The
 * caller gets the stored object, still marked CHUA_DUYET.
 */
export function askForMakeUp(owner: Person, request: MakeUpRequest) {
  const lesson = lessonWith(request.idTkb);
  // An unknown lesson ends here, before anything is stored or moved.
  if (!lesson) return undefined;
  const all = requests.of({ owner });
  // Read once, so that the request and the move carry the same moment.
  const askedAt = now();
  // The request is spread first so that the fields below win over what was sent. The id ends with
  // the length of the list before the insertion: with two entries there it ends in "-2", and the
  // next request for the same lesson in "-3". This keeps ids apart only as long as nothing is
  // removed from the list.
  const makeUp: MakeUp = {
    ...request,
    _id: `make-up-${lesson.id}-${all.length}`,
    tkb: session(lesson, ''),
    tenLopHocPhan: lesson.held.code,
    tenNhanSu: request.tenNhanSuMoi,
    trangThai: 'CHUA_DUYET',
    updatedAt: askedAt,
  };
  // Changes the list in place and puts the newest first.
  all.unshift(makeUp);
  const { held } = lesson;
  // A copy, so the original lesson can still be passed as the one to move from. It keeps the
  // lesson's id. The class is copied too, because a substitute should teach this one lesson and
  // not the whole course; if nobody has the given id, the present lecturer stays.
  const to: Lesson = {
    ...lesson,
    held: { ...held, lecturer: personWithId(request.nhanSuSsoIdMoi) ?? held.lecturer },
    day: daysTo(String(request.ngayMoi)),
    period: request.tietBatDauMoi,
    room: request.maPhongHocMoi,
  };
  // Gets the same askedAt that the request stores as updatedAt, the moment from which makeUpsOf
  // counts its minute.
  moveLesson({ from: lesson, to, askedAt });
  return makeUp;
}

/**
 * An accepted request is returned as a copy, and the stored one stays CHUA_DUYET. Changes to such
 * a copy are therefore lost at the next call, while the other entries are the stored objects
 * themselves.
 */
export const makeUpsOf = (owner: Person) =>
  requests
    .of({ owner })
    .map((one): MakeUp =>
      one.trangThai === 'CHUA_DUYET' && isOver(one.updatedAt ?? '', 1) ? { ...one, trangThai: 'CHAP_NHAN' } : one,
    );
