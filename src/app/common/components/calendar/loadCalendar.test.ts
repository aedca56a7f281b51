import { appWithGateway } from '@/testing/signedInApp';

import { loadCalendar } from './loadCalendar';

const app = appWithGateway();

const week = { start: '2030-01-07T00:00:00.000Z', end: '2030-01-13T16:59:59.999Z' };
const answerWith = (path: string, ...data: object[]) => app.gateway.fault({ path, body: { data }, times: 1 });

it('merges the sources with the kind of each, names one that fails, and has no answer only when all do', async () => {
  await app.signIn('gv001');
  await answerWith('/qldt/thoi-khoa-bieu/*', { _id: 'class' });
  await answerWith('/tavlo/lich-tuan/*', { _id: 'duty' });
  await answerWith('/tavlo/su-kien/*', { _id: 'own', loaiSuKien: 'Cá nhân' });
  await app.gateway.fault({ path: '/khao-thi/*', status: 500, times: 1 });

  expect(await loadCalendar(true, week)).toEqual({
    entries: [
      { _id: 'class', loaiSuKien: 'Lịch giảng dạy' },
      { _id: 'own', loaiSuKien: 'Cá nhân' },
      { _id: 'duty', loaiSuKien: 'Lịch tuần' },
    ],
    missing: ['Lịch coi thi'],
  });

  await app.gateway.fault({ path: '/*', status: 500 });
  expect(await loadCalendar(true, week)).toBeUndefined();
});
