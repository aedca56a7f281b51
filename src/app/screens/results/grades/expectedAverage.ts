import { convertDiemHe10SangHe4 } from '@/core/utils/grades';
import { readNumber, sum, twoDecimals } from '@/core/utils/numbers';
import { groupBy } from '@/core/utils/records';
import type { CalculatorCourse } from '@/network/records/results';

/** A course with the score that the student has typed for it, if any. */
export type ExpectedCourse = { course: CalculatorCourse; typed?: string };

/** What a typed score counts as, since only courses that are passed count; nothing for what is no number. */
export function expectedScore(typed: string): string | undefined {
  const score = readNumber(typed || 0);
  return Number.isNaN(score) ? undefined : String(Math.min(10, Math.max(4, score)));
}

/** The average on the scale of four over all courses that have a score or are expected to get one. */
export function expectedAverage(rows: readonly ExpectedCourse[]): string {
  const counted = [...groupBy(rows, kindOf).values()].flatMap(countedOf);
  const creditsOf = ({ course }: ExpectedCourse) => course.soTinChi ?? 0;
  const credits = sum(counted.map(creditsOf));
  return credits ? twoDecimals(sum(counted.map((row) => pointsOf(row) * creditsOf(row))) / credits) : '0';
}

/** An improved course keeps its credits. */
const kindOf = ({ course }: ExpectedCourse) => (course.ten ? `${course.ten} ${course.soTinChi}` : course);

/**
 * Who improves a course has another row of it, still without a score, and the better one counts. Rows that all have
 * one are different courses of the same name, such as "Đồ án".
 */
function countedOf(namesakes: ExpectedCourse[]) {
  const scored = namesakes.filter(hasScore).length;
  const expected = namesakes.filter((row) => !hasScore(row) && row.typed !== undefined).length;
  return namesakes.sort((a, b) => pointsOf(b) - pointsOf(a)).slice(0, Math.max(scored, expected));
}

const hasScore = ({ course }: ExpectedCourse) => Number(course.diemThang4) > 0;

const pointsOf = ({ course, typed }: ExpectedCourse) =>
  Number((typed === undefined ? course.diemThang4 : convertDiemHe10SangHe4(expectedScore(typed))) || 0);
