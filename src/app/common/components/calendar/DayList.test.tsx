/*
 * Fires layout and scroll events by hand, with fake timers, and checks which days the list reports
 * to the calendar. Each case starts with the list at rest on the day it was led to, plays its own
 * events and waits for rest again. The calls from the shared start count too, so it must report
 * nothing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, ScrollView, Text } from 'react-native';

import { DayList } from './DayList';

/**
 * With one row each, days are expected to be 48 + 103 = 151 high and so start at 0, 151 and 302.
 */
const sections = ['2026-12-01', '2026-12-03', '2026-12-05'].map((title) => ({ title, data: [title] }));

const layout = (height: number) => ({ nativeEvent: { layout: { height } } });
const list = () => screen.UNSAFE_getByType(FlatList);
const drawn = (day: string, height: number) => fireEvent(screen.getByText(day), 'layout', layout(height));
const scrolled = (y: number, height = 500) =>
  fireEvent.scroll(list(), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 300, height: 900 },
      layoutMeasurement: { width: 300, height },
    },
  });
const rest = () => act(() => jest.advanceTimersByTime(1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  [
    'stays when days that are drawn late push the list',
    () => {
      // The first day turns out 8 lower than the expected 151, which accounts for the whole move
      // from 151 to 143.
      scrolled(143);
      drawn('2026-12-01', 143);
    },
    undefined,
  ],
  [
    'stays when another screen covers a moving list',
    () => {
      scrolled(400);
      fireEvent(list(), 'layout', layout(0));
      drawn('2026-12-03', 0);
      scrolled(0, 0);
      rest();
      fireEvent(list(), 'layout', layout(500));
      drawn('2026-12-03', 151);
      scrolled(151);
    },
    undefined,
  ],
  ['follows a screen reader, which scrolls without a finger', () => scrolled(400), '2026-12-05'],
])('the calendar %s', (_, happens, followed) => {
  const onDayInView = jest.fn();
  // The chosen day holds nothing: the list shows the next one.
  render(
    <DayList
      sections={sections}
      day="2026-12-02"
      onDayInView={onDayInView}
      renderDay={({ title }) => <Text>{title}</Text>}
    />,
  );
  fireEvent(list(), 'layout', layout(500));
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', layout(500));
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'contentSizeChange', 300, 900);
  scrolled(151);
  rest();
  // The list doesn't count as arrived until its day has been measured, so another rest has to
  // follow.
  drawn('2026-12-03', 151);
  rest();

  happens();
  rest();
  expect(onDayInView.mock.calls).toEqual(followed ? [[followed]] : []);
});
