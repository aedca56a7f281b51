/*
 * Checks loadCalendar against the gateway of a test app. The tests sign somebody in, queue answers
 * or errors by path, call the function and compare its entries and the names in `missing`. Who was
 * noted as signed in matters as well, because loadCalendar stores for which person a teaching
 * source last had rows, and later reads a refusal in that light.
 */
import { type Notes, withNotes } from '@/network/calls/answers';
import { noteWhoSignedIn } from '@/network/session';
import { appWithGateway } from '@/testing/signedInApp';

import { loadCalendar } from './loadCalendar';

const app = appWithGateway();

/**
 * Monday to Sunday. The end is the last millisecond of Sunday at UTC+7, where 16:59:59.999Z is
 * 23:59:59.999.
 */
const week = { start: '2030-01-07T00:00:00.000Z', end: '2030-01-13T16:59:59.999Z' };
/**
 * Each further argument is one row. Without any, the source answers with an empty list, which
 * counts as an answer and not as a failure.
 */
const answerWith = (path: string, ...data: object[]) => app.gateway.fault({ path, body: { data }, times: 1 });

it('merges the sources with the kind of each, names one that fails, and has no answer only when all do', async () => {
  await app.signIn('gv001');
  await answerWith('/qldt/thoi-khoa-bieu/*', { _id: 'class' });
  await answerWith('/tavlo/lich-tuan/*', { _id: 'duty' });
  await answerWith('/tavlo/su-kien/*', { _id: 'own', loaiSuKien: 'Cá nhân' });
  // A 500 is neither 403 nor 404, so even a source for teachers is named as missing.
  await app.gateway.fault({ path: '/khao-thi/*', status: 500, times: 1 });

  // Entries come in the order of the sources, not of the answers queued above. The event keeps its
  // own kind because its source sets none.
  expect(await loadCalendar(true, week)).toEqual({
    entries: [
      { _id: 'class', loaiSuKien: 'Lịch giảng dạy' },
      { _id: 'own', loaiSuKien: 'Cá nhân' },
      { _id: 'duty', loaiSuKien: 'Lịch tuần' },
    ],
    missing: ['Lịch coi thi'],
  });

  // With four of four sources failing there is nothing to show, so the result is undefined in
  // place of an empty list.
  await app.gateway.fault({ path: '/*', status: 500 });
  expect(await loadCalendar(true, week)).toBeUndefined();
});

it('gives entries of whole days a start and an end, leaves out deleted ones, and asks for the given kinds', async () => {
  await app.signIn('gv001');
  const days = { tuNgay: '2030-01-08T01:00:00.000Z', denNgay: '2030-01-09T10:00:00.000Z' };
  await answerWith('/qldt/thoi-khoa-bieu/*');
  await answerWith('/khao-thi/*');
  await answerWith('/tavlo/lich-tuan/*', { _id: 'cancelled', daXoa: true });
  await answerWith('/tavlo/su-kien/*', { _id: 'trip', loaiSuKien: 'Chung', ...days });
  expect((await loadCalendar(true, week, { types: ['Chung'] }))?.entries).toMatchObject([
    { _id: 'trip', thoiGianBatDau: days.tuNgay, thoiGianKetThuc: days.denNgay },
  ]);
  // Requests without a query drop out here. The one left shows that the kinds go to the events
  // alone.
  const queries = (await app.gateway.requests('/')).flatMap(({ query }) => query || []);
  expect(queries).toEqual([new URLSearchParams({ 'types[0]': 'Chung' }).toString()]);
});

it.each([403, 404])(
  'takes a %s for no schedule where staff may not teach, but not from those who have had entries',
  async (status) => {
    await app.signIn('cb001');
    noteWhoSignedIn('cb001');
    await answerWith('/qldt/thoi-khoa-bieu/*', { _id: 'class' });
    // These refusals stay, while the row queued before them is given once: the first ask gets it,
    // later ones are refused.
    for (const path of ['/qldt/thoi-khoa-bieu/*', '/khao-thi/*']) await app.gateway.fault({ path, status });
    // Hands the notes of one ask to the next, so that rows known from before can stand in for a
    // refused source.
    const ask = (before?: Notes) => withNotes(() => loadCalendar(true, week), before);

    const first = await ask();
    const second = await ask(first.notes);
    const third = await ask(second.notes);
    // The first ask stores cb001 as somebody with teaching entries. The second still gets the
    // noted row; the third has none left, so its refusal counts as missing. Exams never had a row
    // for this person, so their refusal means an empty schedule throughout.
    expect([first, second, third].map(({ data }) => data?.missing)).toEqual([[], [], ['Lịch giảng dạy']]);
    expect([second, third].map(({ data }) => data?.entries.some(({ _id }) => _id === 'class'))).toEqual([true, false]);
    // The sources of students aren't marked as for teachers, so a refusal there is a failure at
    // once.
    expect((await loadCalendar(false, week))?.missing).toEqual(['Lịch học', 'Lịch thi']);

    // Somebody else's entries on the same phone say nothing.
    noteWhoSignedIn('gv002');
    // The stored name is cb001, which differs from gv002, so both refusals count as empty
    // schedules again.
    expect((await loadCalendar(true, week))?.missing).toEqual([]);
  },
);
