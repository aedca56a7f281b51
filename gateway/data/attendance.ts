import type { AttendanceState } from '@/network/records/classes';
import { shared } from '../collections';
import { inDays, now } from '../dates';
import { chance } from './chance';
import type { HeldClass } from './classes';
import type { Person } from './people';
import { type Lesson, lessonsFor } from './timetable';

/** What lecturers did today, and when: marks by lesson and student, and the lessons whose attendance is closed. */
const taken = shared(() => ({
  marks: new Map<string, { state: AttendanceState; at: string }>(),
  closed: new Map<string, string>(),
}));

const keyOf = (lesson: Lesson, student: Person) => `${lesson.id} ${student.username}`;

export const mark = (lesson: Lesson, student: Person, state: AttendanceState) =>
  taken().marks.set(keyOf(lesson, student), { state, at: now() });

export const close = ({ id }: Lesson) => void taken().closed.set(id, now());

export const isTaken = ({ id, day }: Lesson) => day < 0 || taken().closed.has(id);

export function stateOf(lesson: Lesson, student: Person): AttendanceState {
  const key = keyOf(lesson, student);
  const marked = taken().marks.get(key);
  if (marked) return marked.state;
  if (lesson.day >= 0) return taken().closed.has(lesson.id) ? 'VANG_KHONG_PHEP' : 'CHUA_DIEM_DANH';
  const luck = chance(key);
  if (student.study?.misses?.includes(lesson.held.course.code) && luck < 0.8) return 'VANG_KHONG_PHEP';
  if (luck < 0.92) return 'CO_MAT';
  if (luck < 0.96) return 'MUON_VE_SOM';
  return luck < 0.985 ? 'VANG_CO_PHEP' : 'VANG_KHONG_PHEP';
}

/** When that state came about: on the evening of the lesson, if not today. */
export const markedAt = (lesson: Lesson, student: Person) =>
  taken().marks.get(keyOf(lesson, student))?.at ?? taken().closed.get(lesson.id) ?? inDays(lesson.day, 18);

/**
 * How often a student was away or late, in the practice group too, and whether that bars from the exam: who misses a
 * fifth doesn't sit it.
 */
export function absencesOf(held: HeldClass, student: Person) {
  const lessons = lessonsFor(student, [held]);
  const states = lessons.map((lesson) => stateOf(lesson, student));
  const count = (state: AttendanceState) => states.filter((one) => one === state).length;
  const excused = count('VANG_CO_PHEP');
  const unexcused = count('VANG_KHONG_PHEP');
  return { excused, unexcused, late: count('MUON_VE_SOM'), isBarred: excused + unexcused > lessons.length / 5 };
}
