/*
 * Tests the colour screen against a simulated gateway, by the requests that saving leads to. The
 * cases cover a stored record that can't be read, a record that doesn't exist yet, and colours
 * changed while a save is under way. Faults are set after the screen is up and before Save is
 * pressed, so that they meet the read that belongs to the save.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { app, renderScreen } from '@/testing/renderScreen';

import ChangeColorCalendar from './ChangeColorCalendar';

// Stands in for the picker with two texts, each of which reports its own colour when pressed. Jest
// lifts this call above the imports, so Text has to be fetched inside the factory.
jest.mock('@/platform/ColorPickerComponent', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    ColorPickerComponent: ({ onChangeColor }: { onChangeColor: (color: string) => void }) =>
      ['#123456', '#654321'].map((color) => (
        <Text key={color} onPress={() => onChangeColor(color)}>
          {color}
        </Text>
      )),
  };
});

const SETTINGS = '/tavlo/setting-lich';

/**
 * Takes the colours from the latest PUT. Before there is one, body is undefined and this throws,
 * which waitFor treats as a reason to try again.
 */
const stored = async () => {
  const [{ body } = {}] = (await app.gateway.requests(SETTINGS)).filter(({ method }) => method === 'PUT').slice(-1);
  return (body as { danhSachSettingLich: { loaiLich: string; maMau: string }[] }).danhSachSettingLich;
};

// Either answer leaves open whether a record exists, so the GET must stay the single request.
it.each([{ status: 500 }, { body: { data: {} } }])('saves no second record after the answer %j', async (answer) => {
  await renderScreen(ChangeColorCalendar, { as: 'sv001' });
  fireEvent.press(await screen.findByText('Lịch thi'));
  await app.gateway.fault({ path: `${SETTINGS}/me`, ...answer, times: 1 });
  fireEvent.press(screen.getByText('Lưu'));
  await screen.findByText('Lưu thất bại');
  expect(await app.gateway.requests(SETTINGS)).toMatchObject([{ method: 'GET' }]);
});

// Four answers that all mean there is no record, so the GET is followed by a POST and not by a
// PUT.
it.each([
  { body: { data: { result: [] } } },
  { body: { data: { result: null } } },
  { body: { data: null } },
  { status: 404 },
])('saves a first record when there is none, told as %j', async (answer) => {
  await renderScreen(ChangeColorCalendar, { as: 'sv002' });
  fireEvent.press(await screen.findByText('Lịch thi'));
  await app.gateway.fault({ path: `${SETTINGS}/me`, ...answer, times: 1 });
  fireEvent.press(screen.getByText('Lưu'));
  await screen.findByText('Lưu thành công');
  expect(await app.gateway.requests(SETTINGS)).toMatchObject([{ method: 'GET' }, { method: 'POST' }]);
});

it('saves what was changed among the stored colours, also before those have come, and the rest next', async () => {
  await renderScreen(ChangeColorCalendar, { as: 'sv001' });
  fireEvent.press(await screen.findByText('Lịch thi'));
  fireEvent.press(screen.getByText('#123456'));
  fireEvent.press(screen.getByText('Lưu'));
  // Pressed before the first save has finished, so this colour is not part of what was sent and
  // must survive that save.
  fireEvent.press(screen.getByText('#654321'));
  await screen.findByText('Lưu thành công');
  const first = await stored();
  // The whole set is sent, not just the changed kind.
  expect(first).toHaveLength(8);
  expect(first).toContainEqual({ loaiLich: 'Lịch thi', maMau: '#123456' });

  // The button can be pressed again because the later colour for the kind is still unsaved.
  await waitFor(() => expect(screen.getByLabelText('Lưu')).toBeEnabled());
  fireEvent.press(screen.getByLabelText('Lưu'));
  await waitFor(() => expect(screen.getByLabelText('Lưu')).toBeDisabled());
  await waitFor(async () => expect(await stored()).toContainEqual({ loaiLich: 'Lịch thi', maMau: '#654321' }));
});
