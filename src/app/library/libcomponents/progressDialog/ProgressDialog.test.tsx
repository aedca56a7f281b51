/*
 * Takes the loading overlay through a call before mounting, two calls to show it and one to hide
 * it, with the back key's listener replaced by a mock.
 */
import { act, render, screen } from '@testing-library/react-native';

import { BackHandler } from '@/platform/backKey';

import { ProgressDialog } from './ProgressDialog';
import { hideLoading, showLoading } from '@/core/loading/progressDialogRef';

it('keeps the back key until the first call that hides it', () => {
  const remove = jest.fn();
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  // Made before the overlay is mounted, this call shows nothing later.
  showLoading();
  render(<ProgressDialog />);
  expect(screen.queryByTestId('loading')).toBeNull();

  act(showLoading);
  act(showLoading);
  expect(screen.getByTestId('loading')).toBeTruthy();
  expect(listen.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true);

  act(hideLoading);
  expect(screen.queryByTestId('loading')).toBeNull();
  // Two calls to show still leave just one removal.
  expect(remove).toHaveBeenCalledTimes(1);
});
