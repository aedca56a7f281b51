/*
 * Checks that one exam that can't be drawn costs its own line and no more, and that a reload with
 * a good answer brings it back.
 */
import { screen } from '@testing-library/react-native';

import { PullToReload } from '@/common/components/load/PullToReload';
import { app, renderScreen } from '@/testing/renderScreen';

import LichThi from './LichThi';

jest.mock('@/network/crashReport', () => ({ reportCrash: jest.fn() }));

it('loses only the line of an odd record, until a later answer mends it', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // The records are null, one with null fields, and one whose room varies. React can't render an
  // object as text, so { ten: 'P301' } makes that row throw, while 'P302' is drawn.
  const answer = (phong: unknown) =>
    app.gateway.fault({
      path: '/khao-thi/lich-thi/*',
      times: 1,
      body: {
        data: [null, { _id: 'a', tenHocPhan: 'Giải tích', maHocPhan: null, phong: null, trangThai: null }, { phong }],
      },
    });
  await answer({ ten: 'P301' });
  await renderScreen(LichThi, { as: 'sv001' });

  expect(await screen.findByText('Giải tích (--)')).toBeTruthy();
  expect(screen.getAllByText(/Chưa tải được: mục này/)).toHaveLength(1);

  await answer('P302');
  void screen.UNSAFE_getByType(PullToReload).props.of.reload();
  expect(await screen.findByText('P302')).toBeTruthy();
});
