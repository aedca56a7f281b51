/*
 * Flattens the sections to pairs of label and value, to check placeholders and the order of
 * attachments.
 */
import { contractSections } from './contractSections';

it('keeps a row for what a contract lacks, and gives each attachment a row of its own', () => {
  const rowsWith = (contract: object) =>
    contractSections({ _id: 'c', ...contract }).flatMap(({ rows }) => rows.map(({ label, value }) => [label, value]));
  expect(rowsWith({ bacLuong: 0, phanTramHuong: 85 })).toEqual(
    expect.arrayContaining([
      ['Cán bộ', '-- (--)'],
      ['Bậc lương', '--'],
      ['Hệ số lương', '--'],
      ['Phần trăm hưởng', '85%'],
      ['File đính kèm', '--'],
    ]),
  );
  // The last three rows are the files, because the attachments close the last section; an empty
  // link keeps its place.
  expect(rowsWith({ fileDinhKem: ['a.pdf', '', 'c.pdf'] }).slice(-3)).toEqual([
    ['File đính kèm', 'Xem chi tiết'],
    ['', '--'],
    ['', 'Xem chi tiết'],
  ]);
});
