/*
 * Checks how calendar entries are sorted and put into words. The sorting tests use times chosen so
 * that a simpler comparison would give another order. The two tables then go through the shapes a
 * place can have and the kinds of entry, including the fallbacks when a field is missing.
 */
import { LOAI_SU_KIEN } from '../constants/calendar';
import { compareFunction, renderCalendar, renderDiaDiemLT, sortDay } from './calendar';

it('puts a day in order by start, and by end within the same minute', () => {
  const entry = (noiDung: string, from: string, to: string) => ({
    noiDung,
    thoiGianBatDau: `2024-05-15T${from}Z`,
    thoiGianKetThuc: `2024-05-15T${to}Z`,
  });
  // "second" starts 40 seconds before "first", but both fall in the minute 01:00, so their ends,
  // 03:00 and 02:00, decide. Sorting by the exact start would swap them.
  const entries = [
    entry('third', '01:05:00', '01:30:00'),
    entry('second', '01:00:10', '03:00:00'),
    entry('first', '01:00:50', '02:00:00'),
  ];
  expect(entries.sort(compareFunction).map(({ noiDung }) => noiDung)).toEqual(['first', 'second', 'third']);
});

it('puts the birthdays of a month in order by day, whatever the year', () => {
  // Local midnight as UTC text: east of Greenwich it reads 6 May, yet it must count as the 7th, so
  // the day has to come from the local clock.
  const midnight = new Date(1990, 4, 7).toISOString();
  const people = ['1985-05-12', midnight, '2001-05-06T12:00:00Z'].map((ngaySinh) => ({ ngaySinh }));
  // The days are 6, 7 and 12; sorting by the full date would give the reverse.
  expect(people.sort(sortDay).map(({ ngaySinh }) => new Date(ngaySinh).getFullYear())).toEqual([2001, 1990, 1985]);
});

// A single place hides diaDiemKhac, while a list has it added after a space. An empty list falls
// through to diaDiemKhac alone.
it.each([
  [{ diaDiem: { soPhong: 201, value: 'Nhà A' } }, 'P.201 - Nhà A'],
  [{ diaDiem: { value: 'Nhà A' }, diaDiemKhac: 'Sân' }, 'Nhà A'],
  [{ diaDiem: [{ value: 'Nhà A' }, { value: 'Nhà B' }], diaDiemKhac: 'Sân' }, 'Nhà A, Nhà B Sân'],
  [{ diaDiem: [], diaDiemKhac: 'Sân' }, 'Sân'],
  [{ thietBiCNC: true }, 'Trực tuyến'],
  [{}, '--'],
])('says where a weekly duty takes place: %j', (duty, place) => {
  expect(renderDiaDiemLT(duty)).toBe(place);
});

// A name in tenSuKien turns even an exam into an event, so its place comes from diaDiem instead of
// phong. Without a name or courses, the joined text is empty and the place undefined.
it.each([
  [{ loaiSuKien: LOAI_SU_KIEN.CHUNG, tenSuKien: 'Hội thao', diaDiem: 'Sân' }, 'Hội thao', 'Sân'],
  [{ loaiSuKien: LOAI_SU_KIEN.LICH_TUAN, noiDungCongViec: 'Họp', thietBiCNC: true }, 'Họp', 'Trực tuyến'],
  [
    { loaiSuKien: LOAI_SU_KIEN.LICH_THI, danhSachHocPhan: [{ ten: 'Toán' }, { ten: 'Lý' }], phong: { ten: '301' } },
    'Toán, Lý',
    '301',
  ],
  [{ loaiSuKien: LOAI_SU_KIEN.LICH_THI }, '', undefined],
  [{ loaiSuKien: LOAI_SU_KIEN.LICH_THI, tenSuKien: 'Thi thử', diaDiem: 'A2' }, 'Thi thử', 'A2'],
  [{ loaiSuKien: LOAI_SU_KIEN.LICH_HOC, lopHocPhan: { hocPhan: { ten: 'Toán' } }, phongHoc: '101' }, 'Toán', '101'],
  [{ loaiSuKien: LOAI_SU_KIEN.LICH_LAM_THEM, noiDung: 'Trực', diaDiem: 'Cổng' }, 'Trực', 'Cổng'],
])('shows what and where of any kind of entry: %j', (entry, noiDung, diaDiem) => {
  expect(renderCalendar(entry)).toEqual({ noiDung, diaDiem });
});
