/*
 * Checks which message an empty list of questions shows, depending on whether the filter or the
 * search has emptied it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { goBack } from '@/core/navigation/navigation';
import { currentScreen, renderScreen } from '@/testing/renderScreen';

import CauHoiThuongGap from './CauHoiThuongGap';

it('blames the filter for an empty list, unless the search finds nothing without it either', async () => {
  await renderScreen(CauHoiThuongGap, { as: 'sv001' });
  fireEvent.press(await screen.findByLabelText('Lọc'));
  const [, params] = currentScreen();
  // Calls the callback from the route directly with an unknown topic, in place of a choice on the
  // filter screen.
  act(() => (params as { onFilter: (topic: object) => void }).onFilter({ _id: 'none' }));
  act(() => goBack());
  await screen.findByText('Không có dữ liệu phù hợp với bộ lọc');
  fireEvent.press(screen.getByLabelText('Tìm kiếm'));
  const bar = await screen.findByPlaceholderText('Nhập câu hỏi');
  // No question matches "xyz" even without the filter; "học phí" has matches, which the filter
  // then hides.
  fireEvent.changeText(bar, 'xyz');
  await screen.findByText('Không có câu hỏi');
  fireEvent.changeText(bar, 'học phí');
  expect(await screen.findByText('Không có dữ liệu phù hợp với bộ lọc')).toBeTruthy();
});
