/*
 * Runs query texts through the reader and the list function together, and compares the letters of
 * the rows that come back, so both the choice and the order of rows are checked.
 */
import { pageOf, readQuery } from './query';
import type { Call } from './routes';

const rows = [
  { ma: 'A', ten: 'Toán rời rạc', ngay: '2024-05-01', hocKy: { ma: '20241' } },
  { ma: 'B', ten: 'Cơ sở dữ liệu', ngay: '2024-05-09', hocKy: { ma: '20241' } },
  { ma: 'C', ten: 'Cơ học', ngay: '2024-06-01', hocKy: { ma: '20242' } },
];

// It says so when a list is narrowed by what its rows lack.
beforeEach(() => void jest.spyOn(console, 'log').mockImplementation());

// The order case sorts by date downwards to C, B, A, and page 2 with one row each is B. The last
// case keeps all rows, since a field they lack excludes none.
test.each([
  ['a condition, also on an inner field', 'condition={"hocKy.ma":"20241"}', 'AB'],
  ['a pattern', 'condition={"ten":{"$regex":"^cơ","$options":"i"}}', 'BC'],
  [
    'several filters',
    'filters[0]={"field":"ten","operator":"contain","values":["cơ"]}&filters[1]={"field":"ma","operator":"in","values":["A","B"]}',
    'B',
  ],
  ['a range of dates', 'filters[0]={"field":"ngay","operator":"between","values":["2024-05-02","2024-06-02"]}', 'BC'],
  ['an order and a page', 'sort={"ngay":-1}&page=2&limit=1', 'B'],
  ['a filter on what the rows do not hold', 'filters[0]={"field":"x","operator":"eq","values":[1]}', 'ABC'],
])('a list answers to %s', (_, text, expected) => {
  // The cast is enough because `pageOf` reads nothing of a call but its query.
  const call = { query: readQuery(new URLSearchParams(text)) } as Call;
  expect(
    pageOf(rows, call)
      .result.map(({ ma }) => ma)
      .join(''),
  ).toBe(expected);
});
