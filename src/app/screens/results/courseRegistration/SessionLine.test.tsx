/*
 * Checks with a fake clock that a session line changes without new props.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';

import { SessionLine } from './SessionLine';

it('ticks a session that begins while the page is open', () => {
  // Thirty seconds before the start; a minute later it is 01:00:30 and the session has begun.
  jest.useFakeTimers({ now: new Date('2025-03-03T00:59:30Z') });
  render(<SessionLine session={{ _id: 's', thoiGianBatDau: '2025-03-03T01:00:00Z' }} />, {
    wrapper: NavigationContainer,
  });
  const before = screen.toJSON();
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.toJSON()).not.toEqual(before);
});
