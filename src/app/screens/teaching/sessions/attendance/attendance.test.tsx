import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { taughtBy } from '../../../../../../gateway/data/classes';
import { fullName, known } from '../../../../../../gateway/data/people';
import { session } from '../../../../../../gateway/data/records';
import { lessonsOf } from '../../../../../../gateway/data/timetable';
import BuoiHocGiangVien from '../BuoiHocGiangVien';

const held = taughtBy(known('gv001'), 0)[0]!;
const lesson = lessonsOf(held).find(({ day }) => day >= 0)!;
const [first, second] = held.students.map(fullName) as [string, string];

const stateOf = async (student: string, name: string) =>
  within(await screen.findByLabelText(student)).getByLabelText(name);

const open = () =>
  renderScreen(BuoiHocGiangVien, { as: 'gv001', params: { infoCard: session(lesson, ''), title: 'Hôm nay' } });

it('keeps the list when it can’t be read again, and shows the state once it can', async () => {
  await open();
  const present = await stateOf(first, 'Có mặt');
  await app.gateway.fault({ path: '*/nguoi-hoc/many', status: 500, times: 1 });
  fireEvent.press(present);
  await waitFor(async () => expect(await stateOf(first, 'Có mặt')).toBeBusy());
  await waitFor(async () => expect(await stateOf(first, 'Có mặt')).toBeChecked());
  expect(await stateOf(second, 'Có mặt')).not.toBeChecked();
});

it('asks before states that couldn’t be sent are left behind', async () => {
  await open();
  await app.gateway.fault({ path: '*/nguoi-day', status: 503 });
  fireEvent.press(await stateOf(second, 'Vắng có phép'));
  await screen.findByText(/^Chưa gửi được điểm danh của 1 sinh viên/);
  fireEvent.press(screen.getByLabelText('Quay lại'));
  await screen.findByText(/sẽ mất nếu rời đi/);
  fireEvent.press(screen.getByText('Đồng ý'));
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
});
