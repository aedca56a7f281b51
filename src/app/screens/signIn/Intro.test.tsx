/*
 * Checks that Intro waits while the app is in the background and moves on once it comes to the
 * front.
 */
import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import { currentScreen, renderScreen } from '@/testing/renderScreen';

import Intro from './Intro';

it('reads who is signed in once somebody has the app before them', async () => {
  // Set before rendering, like the spy, so that Intro mounts in the background and its listeners
  // are caught.
  AppState.currentState = 'background';
  const listen = jest.spyOn(AppState, 'addEventListener');
  await renderScreen(Intro, { as: 'sv001' });
  act(() => dispatch(appActions.logout()));

  // Five seconds go well beyond the 1600 ms that Intro shows for, so staying on TESTED means that
  // no timer was running.
  jest.useFakeTimers();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(currentScreen()).toEqual(['TESTED', {}]);

  // Plays the phone's part by telling the caught listeners that the app is active.
  for (const [event, listener] of listen.mock.calls) if (event === 'change') listener('active');
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(currentScreen()[0]).toBe('WELCOME');
});
