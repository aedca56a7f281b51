import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { app, renderScreen } from '@/testing/renderScreen';

import ChangeColorCalendar from './ChangeColorCalendar';

jest.mock('@/platform/ColorPickerComponent', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    ColorPickerComponent: ({ onChangeColor }: { onChangeColor: (color: string) => void }) => (
      <Text onPress={() => onChangeColor('#123456')}>Vòng màu</Text>
    ),
  };
});

const SETTINGS = '/tavlo/setting-lich';

it('saves the colours of all kinds, but no second record when the first one cannot be read', async () => {
  await renderScreen(ChangeColorCalendar, { as: 'sv001' });
  fireEvent.press(await screen.findByText('Lịch thi'));
  fireEvent.press(screen.getByText('Vòng màu'));
  await app.gateway.fault({ path: `${SETTINGS}/me`, status: 500, times: 1 });
  fireEvent.press(screen.getByText('Lưu'));
  await screen.findByText('Lưu thất bại');
  expect(await app.gateway.requests(SETTINGS)).toMatchObject([{ method: 'GET' }]);

  fireEvent.press(await screen.findByText('Lưu'));
  await screen.findByText('Lưu thành công');
  await waitFor(() => expect(screen.getByLabelText('Lưu')).toBeDisabled());
  const danhSachSettingLich = expect.arrayContaining([{ loaiLich: 'Lịch thi', maMau: '#123456' }]);
  expect((await app.gateway.requests(SETTINGS)).slice(1)).toMatchObject([
    { method: 'GET' },
    { method: 'PUT', path: `${SETTINGS}/colors-sv001`, body: { danhSachSettingLich } },
  ]);
});
