/*
 * Pins down how typed scores are read and how they lead to an average weighted by credits, also
 * where courses share a name.
 */
import { expectedAverage, expectedScore } from './expectedAverage';

// Numbers are held between 4 and 10, and a comma serves as decimal point.
it.each([
  ['', '4'],
  ['3', '4'],
  ['11', '10'],
  ['8,5', '8.5'],
  ['8.95', '8.95'],
  ['abc', undefined],
  ['.', undefined],
  ['8,5,1', undefined],
])('counts a typed "%s" as %s', (typed, score) => {
  expect(expectedScore(typed)).toBe(score);
});

/**
 * Leaving out typed stands for a field that wasn't touched.
 */
const course = (soTinChi: number | undefined, diemThang4?: number, typed?: string, ten?: string) => ({
  course: { ten, soTinChi, diemThang4 },
  typed,
});

// A failed course counts only once a score is typed: 5 is worth 1.5, so (3 × 3 + 3 × 1.5) / 6 =
// 2.25. An expected 9 is worth 4 and replaces the lowest of its name with equal credits: (3 × 4 +
// 3 × 3) / 6 = 3.50.
it.each([
  ['nothing has a score', [course(3, 0), course(2)], '0'],
  ['a course was failed', [course(3, 3), course(3, 0)], '3.00'],
  ['the failed course is expected to be passed', [course(3, 3), course(3, 0, '5')], '2.25'],
  ['a score lies between two bands', [course(2, undefined, '8,95')], '3.70'],
  ['a field was emptied', [course(2, 3, ''), course(2, 3)], '2.00'],
  ['it ends in half a hundredth', [course(1, 3.7), course(3, 3)], '3.18'],
  ['one is being improved', [course(3, 1, undefined, 'Toán'), course(3, undefined, '9', 'Toán'), course(1, 3)], '3.75'],
  ['two courses have one name', [course(3, 4, undefined, 'Đồ án'), course(3, 1, undefined, 'Đồ án')], '2.50'],
  [
    'the lower one of them is being improved',
    [course(3, 1, undefined, 'Đồ án'), course(3, undefined, '9', 'Đồ án'), course(3, 3, undefined, 'Đồ án')],
    '3.50',
  ],
  ['another course has the name', [course(3, 4, undefined, 'Thực tập'), course(1, undefined, '4', 'Thực tập')], '3.25'],
  ['two of one name are still to come', [course(3, undefined, '9', 'Đồ án'), course(3, 0, '5', 'Đồ án')], '2.75'],
  ['a course has no credits', [course(undefined, 1), course(2, 3)], '3.00'],
])('averages when %s', (_, courses, average) => {
  expect(expectedAverage(courses)).toBe(average);
});
