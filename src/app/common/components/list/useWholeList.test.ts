/*
 * Runs the page-by-page reading of a whole list against canned answers, and checks both the rows
 * it gathers and the pages it asks for. The table covers the ways in which reading ends; the hook
 * is then driven with answers held open, so that a change of question or an unmount falls between
 * two pages.
 */
import { act, renderHook } from '@testing-library/react-native';

import { loadWholeList, useWholeList } from './useWholeList';

type Row = { _id?: string };
const rows = (...ids: string[]): Row[] => ids.map((_id) => ({ _id }));

it.each<[string, (Row[] | undefined)[], Row[] | undefined]>([
  ['ends at a shorter page', [rows('a', 'b'), rows('c')], rows('a', 'b', 'c')],
  ['ends at an empty page', [rows('a', 'b'), []], rows('a', 'b')],
  ['ends when the gateway repeats itself', [rows('a', 'b'), rows('a', 'b')], rows('a', 'b')],
  ['shows a row once that moved to the next page', [rows('a', 'b'), rows('b', 'c'), []], rows('a', 'b', 'c')],
  ['keeps rows that have no id', [[{ _id: 'a' }, {}], [{}]], [{ _id: 'a' }, {}, {}]],
  ['fails when a page fails', [rows('a', 'b'), undefined], undefined],
])('a whole list %s', async (_, pages, expected) => {
  const asked: number[] = [];
  const fetchPage = async (page: number) => {
    asked.push(page);
    return pages[page - 1];
  };
  expect(await loadWholeList(fetchPage, { limit: 2 })).toEqual(expected);
  // The page numbers must match the table exactly: a third request after two listed pages would
  // fail here even if the rows were right.
  expect(asked).toEqual(pages.map((_, i) => i + 1));
});

it('asks for no further page once its screen was left or another question was asked', async () => {
  const answers: (() => void)[] = [];
  const asked: string[] = [];
  const { rerender, unmount } = renderHook(
    (year: string) =>
      useWholeList(
        (page) => {
          asked.push(`${year} ${page}`);
          // With a limit of 1 and a new id on each page, no page looks like the last one. Reading
          // stops here just because nobody wants it any more.
          return new Promise<Row[]>((resolve) => answers.push(() => resolve(rows(`${year} ${page}`))));
        },
        [year],
        { limit: 1 },
      ),
    { initialProps: '2025' },
  );
  const answer = (turn: number) => act(async () => answers[turn]?.());
  rerender('2026');
  await answer(0);
  await answer(1);
  expect(asked).toEqual(['2025 1', '2026 1', '2026 2']);
  unmount();
  await answer(2);
  expect(asked).toHaveLength(3);
});
