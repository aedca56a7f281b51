/*
 * Renders the class list against a test gateway in which a single path is made to fail: the majors
 * before the first render, or the classes once they are on screen.
 */
import { act, screen } from '@testing-library/react-native';

import { PullToReload } from '@/common/components/load/PullToReload';
import { app, renderScreen } from '@/testing/renderScreen';

import LopTinChi from './LopTinChi';

it('lists the classes of all majors when the majors can’t be loaded', async () => {
  await app.gateway.fault({ path: '/qldt/sinh-vien/me/khoa-nganh', status: 500 });
  await renderScreen(LopTinChi, { as: 'sv005' });
  expect(await screen.findByText('Marketing căn bản')).toBeTruthy();
});

it('keeps known classes until they can’t be found twice', async () => {
  await renderScreen(LopTinChi, { as: 'sv001' });
  await screen.findByText('Phương pháp luận nghiên cứu khoa học');
  await app.gateway.fault({ path: '/qldt/lop-hoc-phan/sinh-vien/page', status: 404 });
  // Calls reload on the load that PullToReload was given, as no pull gesture is made here; act
  // lets the resulting updates settle before the next check.
  const renew = () => act(() => screen.UNSAFE_getByType(PullToReload).props.of.reload({ silent: true }));
  await renew();
  expect(screen.getByText('Phương pháp luận nghiên cứu khoa học')).toBeOnTheScreen();
  await renew();
  expect(screen.getByText('Không có dữ liệu')).toBeOnTheScreen();
});
