/*
 * Checks the monthly rating request against a stubbed alert and a set clock, then presses the
 * alert's buttons by hand. The months already asked are read back from storage, so the later steps
 * of the test rest on the earlier ones.
 */
import type { AlertButton } from 'react-native';

import { Alert } from '@/platform/alert';

import { KEY_STORAGE } from '../storage/keys';
import { load } from '../storage/storage';
import { CallRatingApp } from './appPages';
import { showLink } from './showLink';

// Without a store page, CallRatingApp returns before it reaches the alert, so the settings get an
// address; the rest of them stay real.
jest.mock('@/platform/settings', () => {
  const { settings } = jest.requireActual<{ settings: object }>('@/platform/settings');
  return { settings: { ...settings, appStoreUrl: 'https://apps.example/vuxa' } };
});
jest.mock('./showLink', () => ({ showLink: jest.fn() }));

afterEach(() => jest.useRealTimers());

it('asks for a rating once a month, whatever the answer', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  jest.useFakeTimers({ now: new Date(2026, 0, 31) });
  CallRatingApp();
  CallRatingApp();
  expect(alert).toHaveBeenCalledTimes(1);
  expect(alert.mock.calls[0]![0]).toBe('Bạn có thích VUXA Tavlo không?');

  // One day after 31 January the key changes from 01-2026 to 02-2026, which is enough to ask
  // again.
  jest.setSystemTime(new Date(2026, 1, 1));
  CallRatingApp();
  expect(alert).toHaveBeenCalledTimes(2);
  expect(load(KEY_STORAGE.RATING_APP)).toEqual(['01-2026', '02-2026']);

  const [cancel, agree] = alert.mock.calls[1]![2] as AlertButton[];
  cancel!.onPress?.();
  expect(showLink).not.toHaveBeenCalled();
  agree!.onPress?.();
  expect(showLink).toHaveBeenCalledWith('https://apps.example/vuxa');
});
