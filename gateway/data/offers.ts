import { DAYS_A_WEEK } from '../dates';
import { chance, oneOf, turned } from './chance';
import { type HeldClass, studiedBy } from './classes';
import { type Person, staffOf } from './people';
import { type Course, courses, dueCourses, programme, type ProgrammeCode } from './programmes';
import { RUNNING_WEEK, semester } from './semesters';
import { BY_DAY, IN_THE_EVENING, type Lesson, rooms } from './timetable';

/** A class of the running semester's second half, which students can still choose. */
export type Offer = {
  held: HeldClass;
  number: number;
  seats?: number;
  taken: number;
  lessons: Lesson[];
  isUntimed?: boolean;
};

const SEATS = 60;
/** The last two of a course's classes are in the evening, when whoever studies by day is free. */
const CLASSES_OF_A_COURSE = 5;
const CLASSES_BY_DAY = 3;
const WEEKS = [1, 2, 3, 4, 5].map((week) => RUNNING_WEEK + week);
const WORKING_DAYS = [0, 1, 2, 3, 4, 5];
/** Numbers of parallel classes begin after those of the first half. */
const FIRST_NUMBER = 11;

/** What the student hasn't taken yet, by the way in which it is asked for. */
export function openCourses(student: Person, choice: string): Course[] {
  const { group, second, specialisation } = student.study ?? {};
  if (!group) return [];
  const planned = (code: ProgrammeCode) =>
    programme(code).plan.flatMap((_, i) => dueCourses(code, i + 1, specialisation, student.username));
  const asked: Record<string, () => Course[]> = {
    lop_hanh_chinh: () => dueCourses(group.programme, group.semester + 1, specialisation, student.username),
    'khoa-nganh': () => planned(group.programme),
    'khoa-nganh-2': () => (second ? planned(second.programme) : []),
    'tat-ca': () => Object.values(courses),
  };
  const known = new Set(studiedBy(student).map(({ course }) => course));
  return (asked[choice]?.() ?? []).filter((course) => !known.has(course));
}

export const offersOf = (course: Course, programmeCode: ProgrammeCode): Offer[] =>
  Array.from({ length: CLASSES_OF_A_COURSE }, (_, i) => {
    const { year, half, start } = semester(0);
    const number = FIRST_NUMBER + i;
    const code = `${course.code}-${year % 100}${half}-${number}`;
    const lecturer = oneOf(staffOf(course.unit), `${code} lecturer`);
    const held: HeldClass = {
      id: `class-${code}`,
      code,
      course,
      programme: programmeCode,
      ago: 0,
      lecturer,
      students: [],
    };
    // Those by day each have an hour of their own: one lecturer may have several.
    const periods = i < CLASSES_BY_DAY ? turned(BY_DAY, course.code) : IN_THE_EVENING;
    const period = periods[i % periods.length]!;
    const { name: room } = oneOf(rooms, `${code} room`);
    const chosen = turned(WORKING_DAYS, code).slice(0, course.credits);
    const weekdays = WORKING_DAYS.filter((day) => chosen.includes(day));
    const lessons = WEEKS.flatMap((week) => weekdays.map((day) => start + (week - 1) * DAYS_A_WEEK + day)).map(
      (day, place): Lesson => ({ id: `lesson-${code}-${place + 1}`, held, number: place + 1, day, period, room }),
    );
    // The first class of each course is full. The last one was added late: it has neither a size nor a timetable yet.
    const isLate = i === CLASSES_OF_A_COURSE - 1;
    // That before it has its days, but no hours.
    const isUntimed = i === CLASSES_OF_A_COURSE - 2;
    return {
      held,
      number,
      seats: isLate ? undefined : SEATS,
      taken: i ? Math.floor(chance(code) * SEATS) : SEATS,
      lessons: isLate ? [] : lessons,
      isUntimed,
    };
  });
