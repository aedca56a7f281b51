/*
 * Tests the class screen of a student against a simulated gateway: changing between two classes,
 * pulling down to reload, and a roster that fails to load. Answers are put in place with
 * `app.gateway.fault` before the screen is rendered, since rendering starts the requests.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { RefreshControl } from '@/platform/RefreshControl';
import { app, renderScreen } from '@/testing/renderScreen';

import { groupCode } from '../../../../../gateway/data/groups';
import { fullName, known, students } from '../../../../../gateway/data/people';
import LopHanhChinhSV from './LopHanhChinhSV';

it('shows the classmates of whichever class is chosen, the first one’s at the start', async () => {
  const { group, second } = known('sv005').study!;
  // Leaves out sv005, so that the name looked for is a classmate's and not the student's own.
  const classmate = (of: typeof group) =>
    fullName(students.find(({ study, username }) => study?.group === of && username !== 'sv005')!);
  await renderScreen(LopHanhChinhSV, { as: 'sv005' });

  // The element is kept, so that the end of the test can check that it left the screen when the
  // class changed.
  const ofFirst = await screen.findByText(classmate(group));
  fireEvent.press(screen.getAllByText(groupCode(group))[0]!);
  fireEvent.press(await screen.findByText(groupCode(second!)));
  await screen.findByText(classmate(second!));
  expect(ofFirst).not.toBeOnTheScreen();
});

it('shows who has joined a class that holds its students itself, once it is pulled down', async () => {
  const path = '/qldt/lop-hanh-chinh/sinh-vien/page';
  const classOf = (...names: string[]) => ({ _id: 'a', ten: 'A', sinhVienList: names.map((ten) => ({ ten })) });
  // This answer serves once and knows only An. The one after it has no limit, so the reload gets
  // An and Bình.
  await app.gateway.fault({ path, body: { data: { result: [classOf('An')] } }, times: 1 });
  await app.gateway.fault({ path, body: { data: { result: [classOf('An', 'Bình')] } } });
  await renderScreen(LopHanhChinhSV, { as: 'sv001' });
  await screen.findByText('An');
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  expect(await screen.findByText('Bình')).toBeOnTheScreen();
});

it('leaves the number of students open when they can’t be loaded', async () => {
  await app.gateway.fault({ path: '/qldt/lop-hanh-chinh/*/sinh-vien', status: 500, times: 1 });
  await renderScreen(LopHanhChinhSV, { as: 'sv001' });
  await screen.findByText('Thử lại');
  expect(screen.getByText('--')).toBeOnTheScreen();
});
