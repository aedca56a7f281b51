/*
 * Runs the message queue on fake timers and looks at which banner is there, then checks that a
 * message record is shown as a sentence. The bar is rendered before each test, after the fake
 * timers are in place, so that its timeouts follow `wait`.
 */
import { ThemeProvider } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { MyAppTheme } from '@/core/theme/navigationTheme';
import { stringifyObjectValidate } from '@/core/utils/errorMessage';

import { SnackBar } from './SnackBar';
import { showSnack } from './snackBarRef';

const frame = { x: 0, y: 0, width: 375, height: 812 };
const insets = { top: 44, right: 0, bottom: 0, left: 0 };

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <ThemeProvider value={MyAppTheme.default}>
        <SnackBar />
      </ThemeProvider>
    </SafeAreaProvider>,
  );
});
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
/**
 * Includes elements hidden from accessibility, so a banner counts for as long as it is in the
 * tree.
 */
const banners = () => ['Một', 'Hai', 'Ba'].filter((msg) => screen.queryByText(msg, { includeHiddenElements: true }));

it('shows messages one after the other, each for its time, whatever becomes of the animations', () => {
  act(() => {
    showSnack({ msg: 'Một' });
    showSnack({ msg: 'Hai', interval: 0 });
  });
  // The default interval of 1000 makes a turn of 500 + 1000 + 500 = 2000 ms, so one is left.
  wait(1999);
  expect(banners()).toEqual(['Một']);
  act(() => showSnack({ msg: 'Ba', interval: 3000 }));
  wait(1);
  expect(banners()).toEqual(['Hai']);
  // An interval of 0 still leaves 500 ms to arrive and 500 to go.
  wait(1000);
  expect(banners()).toEqual(['Ba']);
  wait(3999);
  expect(banners()).toEqual(['Ba']);
  wait(1);
  expect(banners()).toEqual([]);
});

it('puts a message record into words', () => {
  act(() => showSnack({ msg: stringifyObjectValidate({ keyT: 'tavlo:Min', options: { min: 3 } }) }));
  expect(screen.getByText('Giá trị tối thiểu là 3')).toBeTruthy();
});
