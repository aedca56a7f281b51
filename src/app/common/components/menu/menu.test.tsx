/*
 * Presses rows of a drawn `FlatlistItem` and looks at what reaches navigation, analytics and the
 * toast, which are mocked. Store, translation and the table of screens are the app's own, so the
 * titles here must be the Vietnamese texts that the keys translate to.
 */
import { ThemeProvider } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { trackEvent } from '@/core/analytics/analytics';
import { navigateScreen } from '@/core/navigation/navigation';
import { appActions } from '@/core/store/appSlice';
import { store } from '@/core/store/store';
import { MyAppTheme } from '@/core/theme/navigationTheme';
import { showToastWarn } from '@/core/utils/interaction';

import { FlatlistItem } from './FlatlistItem';
import type { MenuFunctionItem } from './functionScreens';

jest.mock('@/core/navigation/navigation', () => ({ navigateScreen: jest.fn() }));
jest.mock('@/core/utils/interaction', () => ({ showToastWarn: jest.fn() }));
// Only `trackEvent` is replaced: `functionScreens` reads the names in `MixPanelEvent` while it
// loads.
jest.mock('@/core/analytics/analytics', () => ({
  ...jest.requireActual<object>('@/core/analytics/analytics'),
  trackEvent: jest.fn(),
}));

const show = (data: MenuFunctionItem[]) =>
  render(
    <Provider store={store}>
      <ThemeProvider value={MyAppTheme.default}>
        <FlatlistItem data={data} />
      </ThemeProvider>
    </Provider>,
  );
const press = (title: string) => fireEvent.press(screen.getByRole('button', { name: title }));
/**
 * Takes the calls out as it returns them, so the next look starts from none.
 */
const opened = () => jest.mocked(navigateScreen).mock.calls.splice(0);

it('opens the screen of a title, for staff their own', () => {
  const product = { title: 'Sản phẩm' };
  show([product, { title: 'Lớp hành chính' }, { title: 'Nợ học phí', code: 'xem-cong-no' }]);
  // Nobody holds that permission.
  expect(screen.queryByText('Nợ học phí')).toBeNull();
  press('Sản phẩm');
  press('Lớp hành chính');
  // Within `act`, so that the rows are drawn with the new account before the next press.
  act(() => void store.dispatch(appActions.setAppAccount({ isGiaoVien: true })));
  press('Lớp hành chính');
  expect(opened()).toEqual([
    ['SANPHAMHOATDONG', { item: product }],
    ['LOPHANHCHINHSV', undefined],
    ['LOPHANHCHINHGV', undefined],
  ]);
  // Each call has one argument, so `flat` gives the plain list of events; staff count under the
  // same one.
  expect(jest.mocked(trackEvent).mock.calls.flat()).toEqual([
    'Xem sản phẩm Quản lý khoa học',
    'Xem lớp hành chính',
    'Xem lớp hành chính',
  ]);
});

it('says so when a function has no screen yet', () => {
  show([{ title: 'Thực hiện đề tài' }, { title: 'Sản phẩm', disabled: true }]);
  // The disabled row goes first, while no toast has been shown: its title does have a screen, so
  // silence proves that the press never arrived.
  press('Sản phẩm');
  expect(showToastWarn).not.toHaveBeenCalled();
  press('Thực hiện đề tài');
  expect(showToastWarn).toHaveBeenCalledWith('Tính năng đang phát triển');
  expect(opened()).toEqual([]);
});
