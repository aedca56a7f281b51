import { convertDiemHe10SangHe4 } from '@/core/utils/grades';
import { readNumber, twoDecimals } from '@/core/utils/numbers';
import type { CalculatorCourse } from '@/network/records/results';

/** A course with the score that the student has typed for it, if any. */
export type ExpectedCourse = { course: CalculatorCourse; typed?: string };

/** What a typed score counts as, since only courses that are passed count; nothing for what is no number. */
export function expectedScore(typed: string): string | undefined {
  const score = readNumber(typed || 0);
  return Number.isNaN(score) ? undefined : String(Math.min(10, Math.max(4, score)));
}

/** The average on the scale of four over all courses that have a score or are expected to get one. */
export function expectedAverage(courses: readonly ExpectedCourse[]): string {
  let credits = 0;
  let sum = 0;
  for (const { course, typed } of courses) {
    const { soTinChi = 0, diemThang4 } = course;
    const points = typed === undefined ? diemThang4 : Number(convertDiemHe10SangHe4(expectedScore(typed)));
    if (!points) continue;
    credits += soTinChi;
    sum += points * soTinChi;
  }
  return credits ? twoDecimals(sum / credits) : '0';
}
