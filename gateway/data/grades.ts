import { convertDiemHe10SangHe4, convertNumberScoreToAlphabet } from '@/core/utils/grades';
import { absencesOf } from './attendance';
import { chance } from './chance';
import { type HeldClass, isAgain, studiedBy } from './classes';
import type { Person } from './people';
import { type ProgrammeCode, weightsOf } from './programmes';
import { lessonsOf } from './timetable';

const rounded = (mark: number) => Math.round(mark * 10) / 10;

/** A mark near the student's usual one. */
function markOf(held: HeldClass, student: Person, part: string) {
  const { usualMark = 7 } = student.study ?? {};
  return rounded(
    Math.min(10, Math.max(4.5, usualMark + (chance(`${held.code} ${student.username} ${part}`) - 0.5) * 3)),
  );
}

function attendanceMark(held: HeldClass, student: Person) {
  const { excused, unexcused, late } = absencesOf(held, student);
  return Math.max(0, 10 - 2 * unexcused - (excused + late) / 2);
}

const isFailedFirst = (held: HeldClass, student: Person) =>
  held.ago > 0 && !!student.study?.repeated?.includes(held.course.code) && !isAgain(held, student);

/** What is known of a grade: marks come during the course, the exam and the total at its end. */
export function gradeOf(held: HeldClass, student: Person) {
  const lessons = lessonsOf(held);
  const progress = lessons.filter(({ day }) => day < 0).length / lessons.length;
  const marks = Object.entries(weightsOf(held.course)).map(([form, weight], i) => ({
    form: Number(form),
    weight,
    mark: i ? (progress > i / 4 ? markOf(held, student, form) : undefined) : attendanceMark(held, student),
  }));
  if (held.ago === 0) return { marks };

  const exam = isFailedFirst(held, student) ? 1.5 : markOf(held, student, 'exam');
  // Whoever has barely passed sat the exam for the second time.
  const firstExam = exam >= 4 && exam < 5.5 ? 3 : undefined;
  const share = marks.reduce((sum, { weight }) => sum + weight, 0);
  const parts = marks.reduce((sum, { weight, mark = 0 }) => sum + weight * mark, 0);
  // Whoever fails the exam fails the course.
  const total = exam < 4 ? exam : rounded((parts + (100 - share) * exam) / 100);
  return {
    marks,
    exam,
    firstExam,
    total,
    points: Number(convertDiemHe10SangHe4(total)),
    letter: convertNumberScoreToAlphabet(total),
  };
}

/** The newest attempt at each course of a programme that was passed, and what follows from them. */
export function standingOf(student: Person, programme?: ProgrammeCode) {
  const passed = studiedBy(student)
    .filter((held) => held.programme === (programme ?? student.study?.group.programme))
    .map((held) => ({ held, points: gradeOf(held, student).points ?? 0 }))
    .filter(({ points }) => points > 0);
  const credits = passed.reduce((sum, { held }) => sum + held.course.credits, 0);
  const hundredths = passed.reduce((sum, { held, points }) => sum + held.course.credits * Math.round(points * 100), 0);
  return { credits, average: credits ? Math.round(hundredths / credits) / 100 : undefined };
}
