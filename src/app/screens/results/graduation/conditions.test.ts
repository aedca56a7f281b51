/*
 * Checks the study conditions and the verdict on graduation against the same records, including
 * the verdict that stays open while the certificates are unknown.
 */
import { isReady, listDKHT } from './conditions';

/**
 * Takes the figures by position and then one boolean per certificate. Without booleans the list is
 * empty, which asks for no certificate and so doesn't stand in the way.
 */
const progress = (
  average?: number,
  minimum?: number,
  credits?: number,
  planned?: number,
  ...certificates: boolean[]
) => ({
  kqhtHocKy: { trungBinhTichLuyToanKhoaThang4: average, tongSoTinChiTichLuyToanKhoa: credits },
  diemTichLuyToiThieu: minimum,
  ctdtKeHoach: { tongSoTinChi: planned },
  thongTinCdr: certificates.map((datChuanDauRa) => ({ datChuanDauRa })),
});

// The first and fourth rows mark the border: 2 of 2 is enough, 1.99 isn't. A target that is
// missing or 0 can't be reached, even with 130 credits.
it.each([
  ['exactly met', progress(2, 2, 130, 130, true), [true, true], true],
  ['more than met', progress(3.1, 2, 135, 130), [true, true], true],
  ['without a certificate', progress(3.1, 2, 135, 130, true, false), [true, true], false],
  ['just missed', progress(1.99, 2, 129, 130), [false, false], false],
  ['without targets', progress(4, undefined, 130, 0), [false, false], false],
  ['without results', progress(undefined, 2, undefined, 130), [false, false], false],
])('judges conditions %s', (_, record, met, ready) => {
  expect(listDKHT(record).map(({ hoanThanh }) => hoanThanh)).toEqual(met);
  expect(isReady(record)).toBe(ready);
});

// The cast lets null through, which the record's type doesn't allow.
it('makes no promise while the certificates aren’t known', () => {
  const unknown = null as unknown as undefined;
  expect(isReady({ ...progress(3.1, 2, 135, 130), thongTinCdr: unknown })).toBeUndefined();
  // An average of 1 against 2 already settles it, so the answer is false and not undefined,
  // although the list is missing.
  expect(isReady({ ...progress(1, 2, 135, 130), thongTinCdr: unknown })).toBe(false);
});
