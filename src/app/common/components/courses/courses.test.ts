/*
 * Checks which assessment forms scoreRows keeps and in what order, and how gradeRows chooses
 * between a syllabus's weights and the grades' own. All cases share the same three forms.
 */
import { gradeRows, type GradeRowsOptions } from './gradeRows';
import { scoreRows } from './scoreRows';

/**
 * Out of the order of their numbers on purpose: scoreRows has to sort them, while gradeRows has to
 * turn this order round.
 */
const forms = [
  { ten: 'Giữa kỳ', field: 2 },
  { ten: 'Chuyên cần', field: 1 },
  { ten: 'Bài tập', field: 3 },
];

it('takes the forms that count, in the order of their numbers', () => {
  // The third form drops out for its weight of 0 although it has a score of 9, while the first
  // stays with a score of 0.
  const rows = scoreRows(forms, { trongSo1: 10, trongSo2: 30, trongSo3: 0 }, { diemThanhPhan1: 0, diemThanhPhan3: 9 });
  expect(rows.map(({ name, weight, score }) => [name, weight, score])).toEqual([
    ['Chuyên cần', 10, 0],
    ['Giữa kỳ', 30, undefined],
  ]);
});

const grades = { trongSo1: 10, diemThanhPhan1: 0, diemThanhPhan2: 7.5, diemThi1: 4, diemThang4: 0 };
const totals = { 'Tổng kết (Hệ 4)': 0, 'Tổng kết (Hệ 10)': '--', 'Tổng kết (Dạng chữ)': '--' };
/**
 * Bài tập has neither weight nor score and is left out; Giữa kỳ has no weight but stays for its
 * 7.5.
 */
const own = { 'Chuyên cần (10%)': 0, 'Giữa kỳ (--%)': 7.5, 'Điểm thi': 4, ...totals };

// In the case of other parts, the grades have a score and 10% for form 1, for which the syllabus
// has no weight. So the syllabus is passed over as a whole: Giữa kỳ shows 30 and not 40, and Bài
// tập is missing.
it.each<[string, Partial<GradeRowsOptions>, object]>([
  ['by its own weights', { grades }, own],
  [
    'by those of a syllabus',
    { grades, weights: { trongSo1: 40, trongSo2: 20, trongSo3: 20 } },
    { 'Bài tập (20%)': '--', 'Chuyên cần (40%)': 0, 'Giữa kỳ (20%)': 7.5, 'Điểm thi': 4, ...totals },
  ],
  [
    'by its own weights when the syllabus has other parts by now',
    { grades: { ...grades, trongSo2: 30 }, weights: { trongSo2: 40, trongSo3: 20 } },
    { 'Chuyên cần (10%)': 0, 'Giữa kỳ (30%)': 7.5, 'Điểm thi': 4, ...totals },
  ],
  [
    'with a score for which there is no weight any more',
    { grades: { diemThanhPhan1: 0, diemThanhPhan2: 7.5, diemThi1: 4, diemThang4: 0 }, weights: { trongSo3: 20 } },
    { 'Bài tập (20%)': '--', 'Giữa kỳ (--%)': 7.5, 'Điểm thi': 4, ...totals },
  ],
  ['by its own weights when the syllabus has none', { grades, weights: { trongSo1: 0 } }, own],
  [
    'with every form when none has a weight',
    { grades: { ...grades, trongSo1: undefined } },
    { 'Bài tập (--%)': '--', 'Chuyên cần (--%)': 0, 'Giữa kỳ (--%)': 7.5, 'Điểm thi': 4, ...totals },
  ],
  [
    'with 0 for a missing weight where a screen wants that',
    { grades: { ...grades, trongSo1: 0 }, missingWeight: 0 },
    { 'Bài tập (0%)': '--', 'Chuyên cần (0%)': 0, 'Giữa kỳ (0%)': 7.5, 'Điểm thi': 4, ...totals },
  ],
  [
    'with a second exam',
    { grades: { ...grades, diemThi2: 6, diemChu: 'C' } },
    {
      'Chuyên cần (10%)': 0,
      'Giữa kỳ (--%)': 7.5,
      'Điểm thi lần 1': 4,
      'Điểm thi lần 2': 6,
      ...totals,
      'Tổng kết (Dạng chữ)': 'C',
    },
  ],
])('lists a grade %s', (_, options, expected) => {
  const rows = gradeRows({ forms, ...options });
  // Object.entries keeps the order in which the keys were written, so this compares the order of
  // the rows as well as their values.
  expect(rows.map(({ label, value }) => [label, value])).toEqual(Object.entries(expected));
});
