import { act, fireEvent, screen } from '@testing-library/react-native';

import { goBack } from '@/core/navigation/navigation';
import { currentScreen, renderScreen } from '@/testing/renderScreen';

import CauHoiThuongGap from './CauHoiThuongGap';

it('blames the filter for an empty list, but not for a search that finds nothing', async () => {
  await renderScreen(CauHoiThuongGap, { as: 'sv001' });
  fireEvent.press(await screen.findByLabelText('Lọc'));
  const [, params] = currentScreen();
  act(() => (params as { onFilter: (topic: object) => void }).onFilter({ _id: 'none' }));
  act(() => goBack());
  await screen.findByText('Không có dữ liệu phù hợp với bộ lọc');
  fireEvent.press(screen.getByLabelText('Tìm kiếm'));
  fireEvent.changeText(await screen.findByPlaceholderText('Nhập câu hỏi'), 'xyz');
  expect(await screen.findByText('Không có câu hỏi')).toBeTruthy();
});
