/*
 * Feeds `loadUpcoming` one row per staff source through the gateway, with the exam source failing,
 * and checks the merged order and kinds.
 */
import { appWithGateway } from '@/network/testing/signedInApp';

import { loadUpcoming } from './upcoming';

const app = appWithGateway();

const rows = (...data: object[]) => ({ data });
/**
 * Local hours on 7 January 2030, as months count from 0.
 */
const at = (hour: number) => new Date(2030, 0, 7, hour).toISOString();

it('puts what comes next first, whatever its source, and does without a source that fails', async () => {
  await app.signIn('gv001');
  // Hours 9, 8 and 7 run against the order of the sources, so the expected order proves the
  // sorting.
  await app.gateway.fault({ path: '/qldt/thoi-khoa-bieu/*', body: rows({ _id: 'class', thoiGianBatDau: at(9) }) });
  await app.gateway.fault({ path: '/tavlo/lich-tuan/*', body: rows({ _id: 'duty', thoiGianBatDau: at(8) }) });
  await app.gateway.fault({
    path: '/tavlo/su-kien/*',
    body: rows({ _id: 'own', loaiSuKien: 'Cá nhân', thoiGianBatDau: at(7) }),
  });
  await app.gateway.fault({ path: '/khao-thi/*', status: 500 });

  const entries = await loadUpcoming(true);
  expect(entries?.map(({ _id, loaiSuKien }) => [_id, loaiSuKien])).toEqual([
    ['own', 'Cá nhân'],
    ['duty', 'Lịch tuần'],
    ['class', 'Lịch giảng dạy'],
  ]);
});
