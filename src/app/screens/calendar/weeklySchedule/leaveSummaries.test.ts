import type { LeaveEntry } from '@/network/records/weeklySchedule';

import { leaveSummaries } from './leaveSummaries';

const leave = (ssoId: string, times: string): LeaveEntry => {
  const [day, from, to] = times.split(' ') as [string, string, string];
  const at = (time: string) => new Date(`2026-12-${day}T${time}`).toISOString();
  return { thoiGianBatDau: at(from), thoiGianKetThuc: at(to), chuTri: [{ ssoId, ten: ssoId, tenDonVi: 'Khoa Toán' }] };
};

it.each([
  [['21 08:00 12:00', '21 13:00 17:00'], '1 ngày', 'Cả ngày 21/12'],
  [['22 13:30 17:30'], '0.5 ngày', 'Buổi chiều 22/12'],
  [['22 08:00 12:00', '21 13:00 17:00'], '1 ngày', 'Buổi chiều 21/12, Buổi sáng 22/12'],
  [['21 08:00 12:00', '21 13:00 17:00', '22 08:00 12:00'], '1.5 ngày', 'Cả ngày 21/12, Buổi sáng 22/12'],
  [['21 08:00 17:00'], '1.125 ngày', 'Buổi sáng 21/12'],
  [['21 08:00 10:00', '21 10:00 12:00'], '0.5 ngày', 'Buổi sáng 21/12, Buổi sáng 21/12'],
  [['21 08:00 14:00'], '0.75 ngày', ''],
])('adds up %p', (times, totalDaysOff, restTimes) => {
  expect(leaveSummaries(times.map((time) => leave('An', time)))).toEqual([
    { ten: 'Đ/c An', tenDonVi: 'Khoa Toán', totalDaysOff, restTimes },
  ]);
});

it('counts no days of leave without dates', () => {
  const undated = { chuTri: [{ ssoId: 'an', ten: 'An' }] };
  expect(leaveSummaries([undated])).toMatchObject([{ totalDaysOff: undefined, restTimes: '' }]);
});

it('tells people apart whose record has no id', () => {
  const [an, binh] = ['An', 'Bình'].map((ten) => ({ ...leave('', '21 08:00 12:00'), chuTri: [{ ten }] }));
  expect(leaveSummaries([an!, binh!, an!]).map(({ totalDaysOff }) => totalDaysOff)).toEqual(['1 ngày', '0.5 ngày']);
});

it('lists people by their earliest leave, without entries that name nobody', () => {
  const nobody = { ...leave('', '21 07:00 11:00'), chuTri: [] };
  const summaries = leaveSummaries([leave('An', '23 08:00 12:00'), nobody, leave('Bình', '22 08:00 12:00')]);
  expect(summaries.map(({ ten }) => ten)).toEqual(['Đ/c Bình', 'Đ/c An']);
});
