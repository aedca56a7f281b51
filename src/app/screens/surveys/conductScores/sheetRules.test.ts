/*
 * Checks how a student's conduct points are merged, filtered, added up and named. One shared
 * record and one piece of evidence run through `pointsBy`, `startOf` and `totalOf`, and the class
 * limits are tried from both sides.
 */
import type { ConductSheetRecord } from '@/network/records/conductScores';
import type { SurveyBlock } from '@/network/records/surveys';

import { classOf, pointsBy, startOf, totalOf } from './sheetRules';

const record: ConductSheetRecord = {
  diemCham: [
    { nguoiTraLoi: 'Ban cán sự', danhSachTraLoi: [{ idCauHoi: 'f', traLoiText: '1' }] },
    {
      nguoiTraLoi: 'Sinh viên',
      danhSachTraLoi: [
        { idCauHoi: 'a', traLoiText: '8' },
        { idCauHoi: 'b', traLoiText: '0.1' },
        { idCauHoi: 'c', traLoiText: '0.2' },
        { idCauHoi: 'd', traLoiText: 'không' },
        { idCauHoi: 'e' },
        { idCauHoi: 'f', traLoiText: '2' },
      ],
    },
  ],
};
const evidence = [{ idCauHoi: 'a', traLoiText: 5 }];

it('adds up what a scorer gave, and what evidence earned in place of it', () => {
  // Evidence puts 5 in place of the 8 for `a`; the word in `d` and the missing text in `e` count
  // as 0, so 5 + 0.1 + 0.2 + 2 gives 7.3.
  expect(totalOf(pointsBy('Sinh viên', record, evidence))).toBe(7.3);
  expect(totalOf(pointsBy('Ban cán sự', record, []))).toBe(1);
  expect(totalOf(pointsBy('Cố vấn học tập', record, evidence))).toBe(5);
  expect(totalOf(pointsBy('Sinh viên', null, []))).toBe(0);
});

it('goes on scoring without what evidence earned that was refused later', () => {
  const byEvidence = ['a', 'f'].map((_id) => ({ _id, loai: 'diemMinhChung' as const }));
  const blocks: SurveyBlock[] = [{}, { danhSachCauHoi: [...byEvidence, { _id: 'b' }] }];
  // `a` stays because its point is the evidence entry itself, while the 2 saved for `f` has no
  // evidence behind it and drops out: 7.3 - 2 = 5.3.
  expect(totalOf(startOf({ blocks, evidence, points: pointsBy('Sinh viên', record, evidence) }))).toBe(5.3);
});

it.each([
  [90, 'Xuất sắc'],
  [89.5, 'Tốt A'],
  [80, 'Tốt A'],
  [79.75, 'Tốt B'],
  [70, 'Tốt B'],
  [69, 'Hoàn thành'],
  [50, 'Hoàn thành'],
  [49.5, 'Không hoàn thành'],
])('calls %d points "%s"', (total, name) => {
  expect(classOf(total)).toBe(name);
});
