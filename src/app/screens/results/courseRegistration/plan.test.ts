/*
 * Checks the rules of planning: which obstacle a class meets, how registrations and picks become
 * one plan, and what a course is expected to cost. The obstacle cases share one plan, in which A
 * is registered and B picked; further classes are held against it.
 */
import type { ClassSession } from '@/network/records/classes';
import type { RegistrationClass } from '@/network/records/courseRegistration';

import { obstacleTo, registeredClasses, tinhHocPhi, wholePlan, withPick } from './plan';

/**
 * Sessions last three periods with both ends counted, so a start at 1 means 1 to 3. By default 10
 * of 60 seats are taken.
 */
const held = (course: string, number: number, ngay: string, tietBatDau: number, siSo = 10): RegistrationClass => ({
  _id: `${course}-${number}`,
  maHocPhanHocKy: course,
  siSo,
  siSoToiDa: 60,
  trangThaiLop: 'Mở',
  thoiKhoaBieuList: [{ _id: ngay, ngay, tietBatDau, tietKetThuc: tietBatDau + 2 }],
});

/**
 * Replaces the whole session, so a case can leave out the day or a period that held would set.
 */
const meeting = (session: Partial<ClassSession>) => ({
  ...held('C', 1, '', 1),
  thoiKhoaBieuList: [{ _id: '1', ...session }],
});

/**
 * Z is closed and drops out of the plan. That is why C on 5 January from period 1 meets no
 * obstacle below, although Z would be held at that very time.
 */
const registered = registeredClasses([
  { lopHocPhanId: 'A-1', lopHocPhan: held('A', 1, '2027-01-04', 1), loai: 'HocLai' },
  { lopHocPhanId: 'Z-1', lopHocPhan: { ...held('Z', 1, '2027-01-05', 1), trangThaiLop: 'Đóng' } },
]);
/**
 * B follows A on the same day, so periods 1 to 6 of 4 January are taken. Its day is written with a
 * time after it, and still has to count as the same day.
 */
const picks = withPick([], held('B', 1, '2027-01-04 00:00:00', 4));
const chosen = wholePlan(picks, registered);

// C in periods 3 to 5 shares period 3 with A. B-2 in 5 to 7 overlaps B-1 in 4 to 6, but would
// replace it and so may be taken. The full class also clashes with A, yet FULL_LOP is expected, so
// seats come before times. 17:00 UTC on 3 January is midnight of the 4th at UTC+7.
it.each([
  ['at another time', held('C', 1, '2027-01-04T00:00:00.000Z', 7), undefined],
  ['at the same time on another day', held('C', 1, '2027-01-05', 1), undefined],
  ['that begins while a registered one lasts', held('C', 1, '2027-01-04', 3), 'TRUNG_LICH'],
  ['that ends when a chosen one begins', held('C', 1, '2027-01-04', 2), 'TRUNG_LICH'],
  ['in place of the chosen one at that time', held('B', 2, '2027-01-04', 5), undefined],
  ['without a seat', held('C', 1, '2027-01-04', 1, 60), 'FULL_LOP'],
  ['for which no number of seats is set', { ...held('C', 1, '2027-01-05', 1), siSoToiDa: undefined }, undefined],
  ['whose session has no first period yet', meeting({ ngay: '2027-01-04', tietKetThuc: 6 }), undefined],
  ['whose session has no day yet', meeting({ tietBatDau: 1, tietKetThuc: 3 }), undefined],
  [
    'whose day only its hour tells',
    meeting({ thoiGianBatDau: '2027-01-04T00:00:00.000Z', tietBatDau: 1 }),
    'TRUNG_LICH',
  ],
  ['whose day is its midnight here', meeting({ ngay: '2027-01-03T17:00:00.000Z', tietBatDau: 1 }), 'TRUNG_LICH'],
  ['that has closed since it was picked', { ...held('C', 1, '2027-01-05', 1), trangThaiLop: 'Đóng' }, 'KHONG_DU_DK'],
])('tells whether a class can be taken: one %s', (_, offered, obstacle) => {
  expect(obstacleTo(offered, chosen)).toBe(obstacle);
});

it('takes a practice group for a part of its class, whichever comes first', () => {
  // The two share a course but meet on different days: the class on the 4th in periods 1 to 3, its
  // practice group on the 5th in 4 to 6.
  const [theory, practice] = [held('A', 1, '2027-01-04', 1), held('A', 2, '2027-01-05', 4)];
  const rows = [
    { lopHocPhanId: 'A-1-TH1', lopHocPhan: { ...practice, loai: 'TH' } },
    { lopHocPhanId: 'A-1', lopHocPhan: { ...theory, loai: 'C' } },
  ];
  for (const order of [rows, rows.toReversed()]) {
    const plan = registeredClasses(order);
    expect(plan.map(({ _id }) => _id)).toEqual(['A-1']);
    // C takes periods 6 to 8 and can clash only with the practice group, in period 6. So the
    // group's sessions must have gone into A-1.
    expect(obstacleTo(held('C', 1, '2027-01-05', 6), plan)).toBe('TRUNG_LICH');
  }
  // A practice group whose class isn't among the rows is not lost, but stands for itself.
  expect(registeredClasses(rows.slice(0, 1))).toHaveLength(1);
});

it('has one class of each course: the newest pick, or the one for which the student is registered by now', () => {
  const next = withPick(withPick(picks, held('C', 1, '2027-01-06', 1)), held('B', 2, '2027-01-04', 7));
  // A-2 is picked while A-1 is registered, and the registered one stays. B-2 has replaced B-1, and
  // picks come before registered classes.
  const plan = wholePlan(withPick(next, held('A', 2, '2027-01-06', 4)), registered);
  expect(plan.map(({ _id, trangThai }) => [_id, trangThai])).toEqual([
    ['B-2', 'Chưa đăng ký'],
    ['C-1', 'Chưa đăng ký'],
    ['A-1', 'Đã đăng ký'],
  ]);
});

/**
 * With 3 credits the fee is 3 × 200 × 1 = 600 on plan and 3 × 200 × 1.5 = 900 when taken again.
 */
const main = { maNganh: 'CN', unitAmount: 200, heSoTienTrinh: 1, heSoHocLai: 1.5 };
/**
 * The second major sets no factors, so a repeated course costs 3 × 300 = 900: a missing factor
 * counts as 1.
 */
const levels = { mucThuKhoaNganhChinh: main, mucThuKhoaNganhPhu: { maNganh: 'QT', unitAmount: 300 } };

// A course with no major or an unknown one is charged at the main major's price. Without prices
// the estimate is 0.
it.each([
  ['on plan', 'TienTrinh', 'CN', levels, 600],
  ['again', 'HocLai', 'CN', levels, 900],
  ['ahead of the plan', 'HocVuot', undefined, levels, 600],
  ['for the second major', 'HocLai', 'QT', levels, 900],
  ['for an unknown major', 'TienTrinh', 'XX', levels, 600],
  ['at an unknown price', 'TienTrinh', 'CN', undefined, 0],
])('estimates the fee of a course taken %s', (_, loai, maNganh, prices, fee) => {
  expect(tinhHocPhi({ _id: '1', trangThai: '', loai, hocPhan: { soTinChi: 3, maNganh } }, prices)).toBe(fee);
});
