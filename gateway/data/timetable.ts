import { shared } from '../collections';
import { daily, DAYS_A_WEEK, isOver, SUNDAY, weekday } from '../dates';
import { turned } from './chance';
import { allClasses, type HeldClass, partsFor, practiceGroups } from './classes';
import type { Person } from './people';
import { RUNNING_WEEK, sameDayOf, TEACHING_WEEKS } from './semesters';

export type Lesson = {
  id: string;
  /** The class, with whoever gives this lesson as its lecturer. */
  held: HeldClass;
  /** Its place among the lessons of the class, from 1. */
  number: number;
  /** Days from today. */
  day: number;
  /** The first of its periods. */
  period: number;
  room: string;
};

export type Exam = Pick<Lesson, 'id' | 'held' | 'day' | 'room'> & { hour: number };

export const PERIODS = 3;
/** The first periods of lessons. */
export const BY_DAY = [7, 1, 4, 10];
export const IN_THE_EVENING = [13];
const EXAM_HOURS = [8, 10, 14, 16];
/** Days from today to the exams after all lessons. */
const LAST_EXAMS = (TEACHING_WEEKS - RUNNING_WEEK + 2) * DAYS_A_WEEK;

export const rooms = [
  { name: 'A2-305', seats: 90 },
  { name: 'A2-401', seats: 90 },
  { name: 'A3-201', seats: 90 },
  { name: 'Hội trường B', seats: 200 },
  { name: 'A3-302', seats: 50 },
  { name: 'B1-102', seats: 50 },
  { name: 'B1-204', seats: 50 },
  { name: 'Phòng máy 3', seats: 45, isLab: true },
  { name: 'Phòng máy 5', seats: 45, isLab: true },
];

/** How often in a week and in which weeks a class is held: five lessons make a credit, and practice comes on top. */
function rhythm({ course: { credits }, group }: HeldClass) {
  if (group) return { perWeek: 1, from: 6, to: 12 };
  if (credits === 2) return { perWeek: 2, from: RUNNING_WEEK - 5, to: RUNNING_WEEK - 1 };
  if (credits === 4) return { perWeek: 2, from: 1, to: 10 };
  return { perWeek: 1, from: 1, to: TEACHING_WEEKS };
}

const isEvening = ({ programme }: HeldClass) => programme === 'KD' || programme === 'HT';

/** Hands out times and rooms: nobody is in two places at once, and no room holds two classes. */
function planner(times: (held: HeldClass) => number[]) {
  const busy = new Set<string>();
  return (held: HeldClass, days: number[]) => {
    const people = [held.lecturer, ...held.students].map(({ username }) => username);
    const fitting = rooms
      .filter(({ seats, isLab = false }) => seats >= held.students.length && isLab === !!held.group)
      .map(({ name }) => name);
    for (const day of days) {
      for (const time of turned(times(held), held.code)) {
        const isFree = (name: string) => !busy.has(`${day} ${time} ${name}`);
        const room = turned(fitting, held.code).find(isFree);
        if (!room || !people.every(isFree)) continue;
        for (const name of [...people, room]) busy.add(`${day} ${time} ${name}`);
        return { day, time, room };
      }
    }
    throw new Error(`There is no time left for ${held.code}`);
  };
}

const daysFrom = (first: number, count: number) => Array.from({ length: count }, (_, i) => first + i);

/** Working days of that stretch, beginning where the text decides. */
const workingDays = (first: number, count: number, text: string) =>
  turned(
    daysFrom(first, count).filter((day) => weekday(day) !== SUNDAY),
    text,
  );

/** The week and the exam of every class of a semester. */
function plan(classes: HeldClass[]) {
  const place = planner((held) => (isEvening(held) ? IN_THE_EVENING : BY_DAY));
  const placeExam = planner(() => EXAM_HOURS);
  const met = new Set<Person>();

  return classes.map((held) => {
    const { perWeek, from, to } = rhythm(held);
    // Whoever studies has a lesson today: it is that of the first class that still runs.
    const isToday = to >= RUNNING_WEEK && held.students.some((student) => !met.has(student));
    if (isToday) for (const student of held.students) met.add(student);

    const others = workingDays(1, DAYS_A_WEEK - 1, held.code);
    let days = isToday ? [0, ...others] : others;
    const slots = Array.from({ length: perWeek }, () => {
      const slot = place(held, days);
      days = days.filter((day) => day !== slot.day);
      return slot;
    });
    // Courses that have just ended are examined within a week.
    const examDays = to < RUNNING_WEEK ? workingDays(2, 5, held.code) : workingDays(LAST_EXAMS, 20, held.code);
    const exam = held.group ? undefined : placeExam(held, examDays);
    return { held, slots, from, to, exam };
  });
}

const timetable = daily(() => {
  const plans = new Map<string, { lessons: Lesson[]; exam?: Exam }>();
  for (const classes of bySemester()) {
    for (const { held, slots, from, to, exam } of plan(classes)) {
      const start = sameDayOf(held.ago);
      const lessons = daysFrom(from - RUNNING_WEEK, to - from + 1)
        .flatMap((week) =>
          slots.map(({ day, ...slot }) => ({ ...slot, day: start + week * DAYS_A_WEEK + inWeek(day) })),
        )
        .toSorted((a, b) => a.day - b.day)
        .map(({ day, time, room }, i): Lesson => {
          return { id: `lesson-${held.code}-${i + 1}`, held, number: i + 1, day, period: time, room };
        });
      plans.set(held.id, {
        lessons,
        exam: exam && { id: `exam-${held.code}`, held, day: start + exam.day, hour: exam.time, room: exam.room },
      });
    }
  }
  return plans;
});

/** Practice groups come last: they take what the classes leave. */
function bySemester() {
  const semesters: HeldClass[][] = [];
  const classes = allClasses();
  for (const held of [...classes, ...classes.flatMap(practiceGroups)]) (semesters[held.ago] ??= []).push(held);
  return semesters;
}

/** The day of this week that has the same name. */
const inWeek = (day: number) => weekday(day) - weekday();

type Move = { from: Lesson; to: Lesson; askedAt: string };

/** The lessons that lecturers asked today to make up for. The office agrees after a minute. */
const moves = shared(() => new Map<string, Move>());

export const moveLesson = (move: Move) => void moves().set(move.from.id, move);

function asMoved(lesson: Lesson): Lesson {
  const move = moves().get(lesson.id);
  if (!move) return lesson;
  return isOver(move.askedAt, 1) ? move.to : move.from;
}

/** The lessons of a class or practice group, in the order that was planned. */
export const lessonsOf = ({ id }: HeldClass) => (timetable().get(id)?.lessons ?? []).map(asMoved);

/** All lessons of some classes that a person gives or goes to, practice included. */
export const lessonsFor = (person: Person, classes: HeldClass[]) =>
  classes
    .flatMap((held) => partsFor(person, held))
    .flatMap(lessonsOf)
    .toSorted((a, b) => a.day - b.day);

/** The exam of a class; a practice group has that of its class. */
export const examOf = ({ id, group }: HeldClass) => timetable().get(group?.of.id ?? id)?.exam as Exam;

const lessonsById = daily(
  () => new Map([...timetable().values()].flatMap(({ lessons }) => lessons.map((lesson) => [lesson.id, lesson]))),
);

/** All lessons that a lecturer gives, those made up for colleagues included. */
export const lessonsBy = (person: Person) =>
  [...lessonsById().values()]
    .map(asMoved)
    .filter(({ held }) => held.lecturer === person)
    .toSorted((a, b) => a.day - b.day);

export function lessonWith(id = '') {
  const lesson = lessonsById().get(id);
  return lesson && asMoved(lesson);
}

/** When a period of the day begins, as hour and minute. */
export const startOf = (period: number): [hour: number, minute: number] => {
  const minutes = 7 * 60 + (period - 1) * 50 + Math.floor((period - 1) / 3) * 10;
  return [Math.floor(minutes / 60), minutes % 60];
};
