/*
 * Checks how leave entries of one week are added up into one summary for each person, with days,
 * wording and order. Short texts such as '21 08:00 12:00' are turned into entries in December
 * 2026, and the week under test begins on Monday the 21st.
 */
import type { LeaveEntry } from '@/network/records/weeklySchedule';

import { leaveSummaries } from './leaveSummaries';

const MONDAY = '2026-12-21';

/** The last day only where it isn't the first. */
const leave = (ssoId: string, times: string): LeaveEntry => {
  // Reads day, start time, end time and last day: '21 08:00 17:00 23' runs from 08:00 on the 21st
  // to 17:00 on the 23rd.
  const [day = '', from = '', to = '', last = day] = times.split(' ');
  // A time without a zone is read as local time, so the cases mean the same hours of the day
  // wherever the tests run.
  const at = (time: string, on = day) => new Date(`2026-12-${on}T${time}`).toISOString();
  return {
    thoiGianBatDau: at(from),
    thoiGianKetThuc: at(to, last),
    chuTri: [{ ssoId, ten: ssoId, tenDonVi: 'Khoa Toán' }],
  };
};

// Leave from the 10th until midnight at the start of the 23rd counts the 21st and 22nd: days
// before the week drop out and the 23rd adds nothing. From Friday the 25th to the 29th just one
// day counts, as the weekend and the next week don't.
it.each([
  [['21 08:00 12:00', '21 13:00 17:00'], '1 ngày', 'Cả ngày 21/12'],
  [['22 13:30 17:30'], '0.5 ngày', 'Buổi chiều 22/12'],
  [['22 08:00 12:00', '21 13:00 17:00'], '1 ngày', 'Buổi chiều 21/12, Buổi sáng 22/12'],
  [['21 08:00 12:00', '21 13:00 17:00', '22 08:00 12:00'], '1.5 ngày', 'Cả ngày 21/12, Buổi sáng 22/12'],
  [['21 08:00 17:00'], '1 ngày', 'Cả ngày 21/12'],
  [['21 08:00 10:00', '21 10:00 12:00'], '0.5 ngày', 'Buổi sáng 21/12, Buổi sáng 21/12'],
  [['21 08:00 14:00'], '0.75 ngày', ''],
  [['21 08:00 17:00 23'], '3 ngày', 'Cả ngày 21/12, Cả ngày 22/12, Cả ngày 23/12'],
  [['21 13:30 12:00 23'], '2 ngày', 'Buổi chiều 21/12, Cả ngày 22/12, Buổi sáng 23/12'],
  [['10 08:00 00:00 23'], '2 ngày', 'Cả ngày 21/12, Cả ngày 22/12'],
  [['25 08:00 17:00 29'], '1 ngày', 'Cả ngày 25/12'],
])('adds up %p', (times, totalDaysOff, restTimes) => {
  expect(
    leaveSummaries(
      times.map((time) => leave('An', time)),
      MONDAY,
    ),
  ).toEqual([{ ten: 'Đ/c An', tenDonVi: 'Khoa Toán', totalDaysOff, restTimes }]);
});

// The person still gets a summary, with the total left undefined instead of zero.
it('counts no days of leave without dates', () => {
  const undated = { chuTri: [{ ssoId: 'an', ten: 'An' }] };
  expect(leaveSummaries([undated], MONDAY)).toMatchObject([{ totalDaysOff: undefined, restTimes: '' }]);
});

// An's two half days add up to one and Bình keeps his half, so the name has to serve as the key
// here.
it('tells people apart whose record has no id', () => {
  const [an, binh] = ['An', 'Bình'].map((ten) => ({ ...leave('', '21 08:00 12:00'), chuTri: [{ ten }] }));
  expect(leaveSummaries([an!, binh!, an!], MONDAY).map(({ totalDaysOff }) => totalDaysOff)).toEqual([
    '1 ngày',
    '0.5 ngày',
  ]);
});

// Bình's leave on the 22nd comes before An's on the 23rd although it is passed in later. The entry
// on the 21st has no chuTri and yields no row.
it('lists people by their earliest leave, without entries that name nobody', () => {
  const nobody = { ...leave('', '21 07:00 11:00'), chuTri: [] };
  const summaries = leaveSummaries([leave('An', '23 08:00 12:00'), nobody, leave('Bình', '22 08:00 12:00')], MONDAY);
  expect(summaries.map(({ ten }) => ten)).toEqual(['Đ/c Bình', 'Đ/c An']);
});
