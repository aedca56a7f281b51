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

/**
 * The average on the scale of four over all courses that have a score or are expected to get one. Who improves a course
 * has several rows of it, of which the best counts.
 */
export function expectedAverage(rows: readonly ExpectedCourse[]): string {
  const attempts = groupBy(rows, ({ course }) => course.ten ?? course);
  const counted = [...attempts.values()].flatMap((ofCourse) => {
    const points = Math.max(...ofCourse.map(pointsOf));
    return points ? [{ points, credits: ofCourse[0]!.course.soTinChi ?? 0 }] : [];
  });
  const credits = sum(counted.map((one) => one.credits));
  return credits ? twoDecimals(sum(counted.map((one) => one.points * one.credits)) / credits) : '0';
}

const pointsOf = ({ course, typed }: ExpectedCourse) =>
  Number((typed === undefined ? course.diemThang4 : convertDiemHe10SangHe4(expectedScore(typed))) || 0);
