/*
 * Checks how certificate records become rows: first the method and least result of a required
 * certificate, then the name and validity of one that the student holds.
 */
import { listCCMe, listCDR } from './certificates';

/**
 * Orders start at 1, so a required 2 means 'B'; taken as an array index it would wrongly give 'C'.
 */
const levels = ['A', 'B', 'C'].map((ten, i) => ({ ten, order: i + 1 }));

// Order 5 matches no level, so that row has no result. The score has no minimum, which shows as
// '--' before its maximum of 9.
it.each([
  ['pass or fail', { phuongThucTinhDiem: 'Đạt' }, undefined, 'Đạt', undefined],
  ['a level', { phuongThucTinhDiem: 'Theo bậc', bac: levels }, 2, 'Theo bậc: A, B, C', 'B'],
  ['an unknown level', { phuongThucTinhDiem: 'Theo bậc', bac: levels }, 5, 'Theo bậc: A, B, C', undefined],
  ['a score', { phuongThucTinhDiem: 'Thang điểm', max: 9 }, 5.5, 'Thang điểm: -- - 9', 5.5],
])('tells what is asked for: %s', (_, chungChi, chuanDauRa, method, least) => {
  const [row] = listCDR({ danhSachChungChiCtdtCdr: [{ chungChi, chuanDauRa }] });
  expect([row?.lines[0]?.[1], row?.result?.[1]]).toEqual([method, least]);
});

// The record does have an end date, but without `chungChiCoThoiHan` that date must not be shown.
it('names a language certificate by its code, and one that never expires has no end', () => {
  const held = { chungChi: { loaiChungChi: { ten: 'Ngoại ngữ' } }, ngayHetHan: '01/01/2030', diem: 645 };
  const [row] = listCCMe({ maLoaiChungChi: 'NN', chungChiDaDat: [{ ...held, maChungChi: 'TOEIC' }] });
  expect(row).toMatchObject({ ten: 'Ngoại ngữ - TOEIC', ngoaiNgu: 'TOEIC', result: ['Trình độ', 645] });
  expect(row?.lines[1]).toEqual(['Thời hạn CC', 'Không']);
});
