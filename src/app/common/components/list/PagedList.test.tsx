/*
 * Drives usePagedList, either alone through renderHook or under PagedList in News, and checks
 * which pages are asked for and which rows remain. Many answers are held back until a test
 * releases them, so that a late page, a silent renewal and a change of search can cross in a
 * chosen order. News writes its loads into the shared requests, which newRequests empties as it
 * reads; the tests of the hook alone keep queues or mocks of their own.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { readAnswer } from '@/network/http/answerText';
import { standInForConnection } from '@/testing/connection';

import { renewAfter } from '../load/useLoad';
import { PagedList } from './PagedList';
import { type PagedRows, usePagedList } from './usePagedList';

/**
 * Resolving happens inside act, so the rows are drawn once answer has been awaited. An answer of
 * undefined is how a load fails here.
 */
type Request = { search: string; page: number; answer: (rows?: string[]) => Promise<void> };
jest.useFakeTimers();

let requests: Request[] = [];

/** What was asked since the last look, such as "lịch 1". */
const newRequests = () => requests.splice(0);
const names = (asked: Request[]) => asked.map(({ search, page }) => `${search} ${page}`);
/**
 * Ten rows count as a full page, after which the list goes on; rows('hai', 3) gives "hai 0" to
 * "hai 2" and ends it.
 */
const rows = (name: string, count = 10) => Array.from({ length: count }, (_, i) => `${name} ${i}`);

function News({ search = 'a', ...options }: { search?: string; endsAtEmptyPage?: boolean }) {
  const list = usePagedList(
    (page) =>
      new Promise<string[] | undefined>((resolve) => {
        // Runs as soon as the page is asked for, so a test can look at requests without waiting.
        // The search is the one of that drawing, even if the answer comes after another search.
        requests.push({ search, page, answer: (found) => act(async () => resolve(found)) });
      }),
    [search],
    options,
  );
  // Fifty rows at first are more than these tests ever show, so no row is missing for want of a
  // real layout.
  return (
    <PagedList
      testID="list"
      initialNumToRender={50}
      list={list}
      keyExtractor={String}
      renderItem={({ item }) => <Text>{item}</Text>}
    />
  );
}

/**
 * Calls the handler directly, past the list's own rule of telling an end once, so that repeated
 * ends do reach the hook.
 */
const scrollToEnd = () => fireEvent(screen.getByTestId('list'), 'endReached');
/**
 * Rows end in a space and a number, which leaves out the texts of the foot and of the error.
 */
const shown = () => screen.queryAllByText(/ \d+$/).map(({ props }) => props.children as string);

beforeEach(() => {
  requests = [];
});

it('adds the next page once, and stops after a page that was not full', async () => {
  render(<News />);
  const [first] = newRequests();
  scrollToEnd();
  expect(requests).toHaveLength(0);
  await first?.answer(rows('một'));

  // The second end comes while page 2 is still on its way and must not ask for it again.
  scrollToEnd();
  scrollToEnd();
  const second = newRequests();
  expect(names(second)).toEqual(['a 2']);
  await second[0]?.answer(rows('hai', 3));
  expect(shown()).toEqual([...rows('một'), ...rows('hai', 3)]);

  scrollToEnd();
  expect(requests).toHaveLength(0);
});

it('asks for the same page again after it failed, and keeps the rows', async () => {
  render(<News />);
  await newRequests()[0]?.answer(undefined);
  fireEvent.press(screen.getByText('Thử lại'));
  await newRequests()[0]?.answer(rows('một'));

  scrollToEnd();
  await newRequests()[0]?.answer(undefined);
  expect(shown()).toEqual(rows('một'));
  // The list tells its end anew when its foot changes.
  scrollToEnd();
  // Reaching the end doesn't repeat a page that failed, or else a lasting failure would be asked
  // for over and over; the button does.
  expect(requests).toHaveLength(0);
  fireEvent.press(screen.getByText('Thử lại'));
  expect(names(newRequests())).toEqual(['a 2']);
});

it('asks for a page that failed when the connection is back', async () => {
  const tell = standInForConnection();
  render(<News />);
  await newRequests()[0]?.answer(rows('một'));
  scrollToEnd();
  await newRequests()[0]?.answer(undefined);
  await tell(false);
  await tell(true);
  expect(names(newRequests())).toEqual(['a 2']);
});

it('drops what an older search brings late', async () => {
  const { rerender } = render(<News search="a" />);
  const [old] = newRequests();
  await old?.answer(rows('cũ'));
  scrollToEnd();
  // Page 2 of "a" stays open here, so that it can arrive after the first page of "b" has been
  // drawn.
  const [oldSecondPage] = newRequests();

  rerender(<News search="b" />);
  const [present] = newRequests();
  await present?.answer(rows('mới'));
  await oldSecondPage?.answer(rows('cũ hai'));
  expect(shown()).toEqual(rows('mới'));

  scrollToEnd();
  // The late page neither added rows nor moved the count: the next page is the second of "b".
  expect(names(newRequests())).toEqual(['b 2']);

  rerender(<News search="c" />);
  await newRequests()[0]?.answer(undefined);
  // When the first page of a new search fails, the rows of the search before it must not stay.
  expect(shown()).toEqual([]);
});

it('brings all pages that are shown after a change and when it reloads silently, and the first one otherwise', async () => {
  const fetchPage = jest.fn(async (page: number) => rows(`${page}`));
  const { result } = renderHook(() => usePagedList(fetchPage, []));
  await act(async () => {});
  await act(() => result.current.loadMore());

  const both = [...rows('1'), ...rows('2')];
  await act(() => result.current.reload({ silent: true }));
  expect(result.current.data).toEqual(both);
  act(() => result.current.renew());
  // While it renews, data is empty and the rows from before wait in earlier, so a screen can go on
  // showing them.
  expect(result.current).toMatchObject({ data: undefined, earlier: both });
  await act(async () => {});
  expect(result.current.data).toEqual(both);
  await act(() => result.current.loadMore());
  await act(() => result.current.reload());
  expect(result.current.data).toEqual(rows('1'));
  // In order: 1 at the start, 2 added, 1 and 2 for the silent reload, 1 and 2 for the renewal, 3
  // added, and 1 alone for the plain reload.
  expect(fetchPage.mock.calls.map(([page]) => page)).toEqual([1, 2, 1, 2, 1, 2, 3, 1]);
});

// A list tells its end only once for as many rows.
it.each<[string, ((list: PagedRows<string>) => unknown)[], number[]]>([
  ['was pulled down', [(list) => list.reload(), (list) => list.loadMore()], [1]],
  ['was renewed', [(list) => list.renew(), (list) => list.loadMore()], [1]],
  ['was about to be renewed silently', [(list) => list.loadMore(), (list) => list.reload({ silent: true })], [2, 1]],
])('goes on although its end was reached while it %s', async (_, happenings, meanwhile) => {
  const asked: { page: number; answer: (rows: string[]) => void }[] = [];
  const fetchPage = (page: number) => new Promise<string[]>((answer) => void asked.push({ page, answer }));
  const { result } = renderHook(() => usePagedList(fetchPage, []));
  const answerAll = async () => {
    // Takes the queue before answering, since an answer can set off another request; that one is
    // left for the next round.
    const pages = asked.splice(0);
    // oxlint-disable-next-line no-await-in-loop -- one answer follows the other
    for (const { page, answer } of pages.toReversed()) await act(async () => answer(rows(`${page}`)));
    return pages.map(({ page }) => page);
  };
  await answerAll();
  for (const happen of happenings) act(() => void happen(result.current));
  expect(await answerAll()).toEqual(meanwhile);
  // Nobody calls loadMore again, so page 2 has to follow by itself from the end that was reached
  // meanwhile.
  expect(await answerAll()).toEqual([2]);
  expect(result.current.data).toEqual([...rows('1'), ...rows('2')]);
});

it('keeps a page that came while those before it were renewed silently, and goes on after it', async () => {
  let answer: (found: string[]) => void;
  const fetchPage = jest.fn(async (page: number): Promise<string[]> => rows(`${page}`));
  const { result } = renderHook(() => usePagedList(fetchPage, []));
  await act(async () => {});
  // Holds back the renewal of page 1, which is therefore still open when page 2 arrives.
  fetchPage.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  act(() => void result.current.reload({ silent: true }));
  await act(() => result.current.loadMore());
  // This request never settles, so the rows of page 3 at the end can only come from asking for it
  // once more after the renewal.
  fetchPage.mockReturnValueOnce(new Promise(() => {}));
  act(() => void result.current.loadMore());
  await act(async () => answer(rows('mới')));
  expect(result.current.data).toEqual([...rows('mới'), ...rows('2'), ...rows('3')]);
});

it('leaves out a page of another filter that comes while the rows are renewed silently', async () => {
  const asked: ((found: string[]) => void)[] = [];
  const fetchPage = () => new Promise<string[]>((answer) => void asked.push(answer));
  const answerNext = (name: string) => act(async () => asked.shift()?.(rows(name)));
  const { result, rerender } = renderHook((filter: string) => usePagedList(fetchPage, [filter]), { initialProps: 'a' });
  await answerNext('a1');
  act(() => void result.current.loadMore());
  // Taken out of the queue, so that answerNext reaches the requests of "b" while this one stays
  // open.
  const [late] = asked.splice(0);
  rerender('b');
  await answerNext('b1');
  act(() => void result.current.reload({ silent: true }));
  await act(async () => late?.(rows('a2')));
  await answerNext('b1');
  expect(result.current.data).toEqual(rows('b1'));
});

it('shows a row once that moved to the next page, and ends when a page brings nothing new', async () => {
  const pages = [
    [{ _id: 'a' }, {}],
    [{ _id: 'a' }, {}],
    [{ _id: 'b' }, { _id: 'c' }],
    [{ _id: 'b' }, { _id: 'c' }],
  ];
  // Page 2 repeats "a", which is dropped, while its {} stays because it has no _id to compare.
  // Page 4 is full by the limit of 2 but brings nothing new, so the last round of the loop asks
  // for no page 5.
  const fetchPage = jest.fn(async (page: number): Promise<{ _id?: string }[]> => pages[page - 1] ?? []);
  const { result } = renderHook(() => usePagedList(fetchPage, [], { limit: 2 }));
  await act(async () => {});
  for (const _ of [2, 3, 4, 5]) {
    // oxlint-disable-next-line no-await-in-loop -- one page follows the other
    await act(() => result.current.loadMore());
  }
  expect(result.current.data).toEqual([{ _id: 'a' }, {}, {}, { _id: 'b' }, { _id: 'c' }]);
  expect(fetchPage).toHaveBeenCalledTimes(4);
});

it('goes on after a page that came with null in place of a record', async () => {
  // Ten entries are sent but nine rows remain. The page must still count as full, which gives 2 x
  // 9 = 18 rows; without an _id, the repeated ones aren't dropped.
  const sent = JSON.stringify([null, ...rows('1', 9).map((ten) => ({ ten }))]);
  const fetchPage = jest.fn(async () => readAnswer(sent) as { ten: string }[]);
  const { result } = renderHook(() => usePagedList(fetchPage, []));
  await act(async () => {});
  await act(() => result.current.loadMore());
  expect(result.current.data).toHaveLength(18);
});

it('can go on after pages that were not full, until one is empty', async () => {
  render(<News endsAtEmptyPage />);
  for (const count of [4, 2, 0]) {
    // In the first round page 1 is still open, so this asks for nothing and the four rows answer
    // page 1. The later rounds answer pages 2 and 3.
    scrollToEnd();
    // oxlint-disable-next-line no-await-in-loop -- one page follows the other
    await newRequests()[0]?.answer(rows(`${count}`, count));
  }
  expect(shown()).toEqual([...rows('4', 4), ...rows('2', 2)]);
  scrollToEnd();
  expect(requests).toHaveLength(0);
});

it('goes on by itself while its rows leave room, but not after a failure', async () => {
  render(<News />);
  const list = screen.getByTestId('list');
  const grow = (height: number) => fireEvent(list, 'contentSizeChange', 375, height);
  fireEvent(list, 'layout', { nativeEvent: { layout: { height: 1000 } } });
  await newRequests()[0]?.answer(rows('một'));
  // 700 is less than the 1000 of the list, so page 2 is asked for without any scrolling.
  grow(700);
  await newRequests()[0]?.answer(undefined);
  grow(750);
  expect(requests).toHaveLength(0);

  fireEvent.press(screen.getByText('Thử lại'));
  await newRequests()[0]?.answer(rows('hai'));
  grow(1400);
  // A content height of 0 isn't taken for free room, although it is below 1000.
  grow(0);
  expect(requests).toHaveLength(0);
});

it('keeps all its pages for whoever left a form before the answer', async () => {
  const fetchPage = async (page: number) => rows(`${page}`);
  const { result } = renderHook(() => usePagedList(fetchPage, []));
  await act(async () => {});
  await act(() => result.current.loadMore());
  let resolve = () => {};
  const promise = new Promise<void>((done) => (resolve = done));
  // The form goes on after the answer just before the list does.
  const goOn = promise.then(() => {}).then(() => {});
  // The list is renewed twice in close succession, first by the form and then by renewAfter. The
  // second renewal begins while the first has no rows yet and must still bring both pages.
  void goOn.then(() => result.current.renew());
  act(() => renewAfter(promise, result.current.renew));
  await act(async () => resolve());
  await act(async () => {});
  expect(result.current.data).toEqual([...rows('1'), ...rows('2')]);
});
