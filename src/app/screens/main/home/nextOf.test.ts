/*
 * Checks which two entries `nextOf` picks at four moments of one day, among lessons, an exam and
 * events of several weeks.
 */
import { nextOf } from './nextOf';

const at = (time: string) => `2026-12-${time}:00`;
const entry = (_id: string, start: string, end?: string) => ({
  _id,
  loaiSuKien: 'Chung',
  thoiGianBatDau: at(start),
  thoiGianKetThuc: end && at(end),
});
const entries = [
  entry('triển lãm', '10T08:00', '31T17:00'),
  entry('hội sách', '21T08:00', '27T17:00'),
  entry('thi', '25T17:40', '25T19:10'),
  entry('tiết 1', '25T07:00', '25T09:40'),
  entry('tiết 6', '25T12:20', '25T15:00'),
];

// At 09:40 "tiết 1" is already over, because an end equal to now counts as past.
it.each([
  ['25T07:30', ['tiết 1', 'tiết 6']],
  ['25T09:40', ['tiết 6', 'thi']],
  ['25T15:30', ['thi', 'triển lãm']],
  ['25T20:00', ['triển lãm', 'hội sách']],
])('at %s come %j', (now, next) => {
  expect(nextOf(entries, new Date(at(now)).getTime()).map(({ _id }) => _id)).toEqual(next);
});
