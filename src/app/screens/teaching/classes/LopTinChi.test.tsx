import { screen } from '@testing-library/react-native';

import { app, renderScreen } from '@/testing/renderScreen';

import LopTinChi from './LopTinChi';

it('lists the classes of all majors when the majors can’t be loaded', async () => {
  await app.gateway.fault({ path: '/qldt/sinh-vien/me/khoa-nganh', status: 500 });
  await renderScreen(LopTinChi, { as: 'sv005' });
  expect(await screen.findByText('Marketing căn bản')).toBeTruthy();
});
