import { daily } from '../dates';
import { oneOf } from './chance';
import type { Group } from './groups';
import { known, type Person, staffOf, students } from './people';
import { type Course, dueCourses, isPractical, type ProgrammeCode } from './programmes';
import { semester } from './semesters';

/** A course held in one semester, with everybody who takes it. */
export type HeldClass = {
  id: string;
  code: string;
  course: Course;
  programme: ProgrammeCode;
  /** 0 runs now, 1 was the semester before. */
  ago: number;
  lecturer: Person;
  students: Person[];
  /** For a practice group: its number and the class that it is a part of. */
  group?: { number: number; of: HeldClass };
};

type Taken = { programme: ProgrammeCode; course: Course; ago: number };

/** A course that was failed is taken again with those who come a year later. */
const YEAR = 2;

/** What a student has taken up to now, the running semester's courses first. */
function takenBy({ username, study }: Person): Taken[] {
  if (!study) return [];
  const along = ({ programme, semester: running }: Group): Taken[] =>
    Array.from({ length: running }, (_, ago) =>
      dueCourses(programme, running - ago, study.specialisation, username).map((course) => ({
        programme,
        course,
        ago,
      })),
    ).flat();
  const planned = along(study.group);
  const again = planned
    .filter(({ course }) => study.repeated?.includes(course.code))
    .map((taken) => ({ ...taken, ago: taken.ago - YEAR }));
  return [...planned, ...again, ...(study.second ? along(study.second) : [])];
}

/** Courses without a lecturer of their own go to somebody of the unit; the accounts to try teach no more than theirs. */
const lecturerOf = ({ lecturer, unit }: Course, code: string) =>
  lecturer
    ? known(lecturer)
    : oneOf(
        staffOf(unit).filter(({ about }) => !about),
        code,
      );

const enrolment = daily(() => {
  const classes = new Map<string, HeldClass>();
  const numbers = new Map<string, number>();
  const ofStudent = new Map<string, HeldClass[]>();
  for (const student of students) {
    const taken = takenBy(student).map(({ programme, course, ago }) => {
      const key = `${programme} ${course.code} ${ago}`;
      let one = classes.get(key);
      if (!one) {
        const { year, half } = semester(ago);
        const beginning = `${course.code}-${year % 100}${half}`;
        const number = (numbers.get(beginning) ?? 0) + 1;
        numbers.set(beginning, number);
        const code = `${beginning}-0${number}`;
        one = { id: `class-${code}`, code, course, programme, ago, lecturer: lecturerOf(course, code), students: [] };
        classes.set(key, one);
      }
      one.students.push(student);
      return one;
    });
    ofStudent.set(student.username, taken);
  }
  return { classes: [...classes.values()], ofStudent };
});

/** All classes since the oldest group came. */
export const allClasses = () => enrolment().classes;

const GROUP_SIZE = 40;

/** Classes of programming practise in groups of their own. */
export function practiceGroups(held: HeldClass): HeldClass[] {
  if (held.group || !isPractical(held.course)) return [];
  return Array.from({ length: Math.ceil(held.students.length / GROUP_SIZE) }, (_, i) => ({
    ...held,
    id: `${held.id}-TH${i + 1}`,
    code: `${held.code}-TH${i + 1}`,
    students: held.students.slice(i * GROUP_SIZE, (i + 1) * GROUP_SIZE),
    group: { number: i + 1, of: held },
  }));
}

/** The class with those of its practice groups that the person teaches or belongs to. */
export const partsFor = (person: Person, held: HeldClass) => [
  held,
  ...practiceGroups(held).filter(({ lecturer, students: members }) => lecturer === person || members.includes(person)),
];

/** A class or practice group. Sessions are asked for by the class's code, all else by its id. */
export function classWith(idOrCode = '') {
  const held = allClasses().find(({ id, code }) => idOrCode.startsWith(code) || idOrCode.startsWith(id));
  return held && [held, ...practiceGroups(held)].find(({ id, code }) => id === idOrCode || code === idOrCode);
}

/** The classes of one semester, or of all up to now. */
const of = (classes: HeldClass[], ago?: number) =>
  ago === undefined ? classes : classes.filter((one) => one.ago === ago);

export const studiedBy = ({ username }: Person, ago?: number) => of(enrolment().ofStudent.get(username) ?? [], ago);

export const taughtBy = (person: Person, ago?: number) =>
  of(
    allClasses().filter(({ lecturer }) => lecturer === person),
    ago,
  );

/** Whether the student has taken the course before. */
export const isAgain = (held: HeldClass, student: Person) =>
  studiedBy(student).some(({ course, ago }) => course === held.course && ago > held.ago);
