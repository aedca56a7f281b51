/*
 * Checks that each weight goes to the form with its field number, that forms weighing 0 or nothing
 * are dropped, and that the exam gets the rest: 100 - 10 - 30 = 60.
 */
import { weightRows } from './weightRows';

const forms = [
  { ten: 'Bài tập lớn', field: 3 },
  { ten: 'Chuyên cần', field: 1 },
  { ten: 'Kiểm tra', field: 2 },
];

it.each([
  [{ trongSo1: 10, trongSo2: 0, trongSo3: 30 }, 'Chuyên cần 10, Bài tập lớn 30, Điểm thi KTHP 60'],
  [{ trongSo2: 100 }, 'Kiểm tra 100, Điểm thi KTHP 0'],
  [{}, 'Điểm thi KTHP 100'],
])('weighs the forms that count and leaves the rest to the exam: %j', (syllabus, rows) => {
  expect(
    weightRows(forms, syllabus)
      .map(({ name, weight }) => `${name} ${weight}`)
      .join(', '),
  ).toBe(rows);
});
