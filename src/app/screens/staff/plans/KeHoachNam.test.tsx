import { fireEvent, screen } from '@testing-library/react-native';

import { app, renderScreen } from '@/testing/renderScreen';

import KeHoachNam from './KeHoachNam';

it('shows that a filter works, also where it leaves nothing', async () => {
  await renderScreen(KeHoachNam, { as: 'gv001' });
  await screen.findAllByText(/^Thời gian/);
  await app.gateway.fault({ path: '/tavlo/ke-hoach-nam/page', body: { data: { result: [], total: 0 } }, times: 1 });
  fireEvent.press(screen.getByLabelText('Lọc'));
  fireEvent.press(await screen.findByText('Đơn vị phối hợp'));
  await screen.findByText('Không có dữ liệu phù hợp với bộ lọc');

  fireEvent.press(screen.getByLabelText('Lọc: Đơn vị phối hợp'));
  fireEvent.press(await screen.findByText('Tất cả'));
  await screen.findAllByText(/^Thời gian/);
  expect(screen.getByLabelText('Lọc')).toBeTruthy();
});
