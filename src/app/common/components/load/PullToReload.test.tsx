/*
 * Mounts the same kind of load in a tab that shows, a hidden tab, two pages and two forms, then
 * lets an hour pass and wakes the app. The number of calls to each load tells which of them
 * renewed.
 */
import { act, render } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';

import { PagedList } from '../list/PagedList';
import { TabPages } from '../tabs/TabPages';
import { Loaded, LoadedPage } from './Loaded';
import { useLoad } from './useLoad';

type Load = () => Promise<string[]>;
const renderItem = ({ item }: { item: string }) => <Text>{item}</Text>;

const List = ({ load }: { load: Load }) => <PagedList list={useLoad(load, [load])} renderItem={renderItem} />;
/**
 * Both pages draw one load, and each brings its own `PullToReload`. The renewal must still ask
 * once, not twice.
 */
const Twice = ({ load }: { load: Load }) => {
  const list = useLoad(load, [load]);
  return [1, 2].map((key) => (
    <LoadedPage key={key} of={list}>
      {String}
    </LoadedPage>
  ));
};
const Form = ({ load }: { load: Load }) => <Loaded of={useLoad(load, [load])}>{String}</Loaded>;

it('renews lists and pages after a while, once and only in the tab that shows, but no form', async () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const newLoad = (rows = ['điểm']) => jest.fn(async () => rows);
  const [list, hidden, page, form, nothing] = [newLoad(), newLoad(), newLoad(), newLoad(), newLoad([])];
  render(
    <>
      <TabPages
        lazy={false}
        current={0}
        onShow={() => {}}
        tabs={[list, hidden].map((load, i) => ({ title: `${i}`, page: <List load={load} /> }))}
      />
      <Twice load={page} />
      <Form load={form} />
      <Form load={nothing} />
    </>,
  );
  await act(async () => {});
  await act(async () => {
    jest.setSystemTime(Date.now() + 3_600_000);
    listen.mock.calls.forEach(([, listener]) => listener('active'));
  });
  // The first load counts too, so 2 means renewed and 1 means left alone. The form with a row
  // stays at 1, while the empty one has nothing typed to lose and reaches 2.
  expect([list, hidden, page, form, nothing].map(({ mock }) => mock.calls.length)).toEqual([2, 1, 2, 1, 2]);
});
