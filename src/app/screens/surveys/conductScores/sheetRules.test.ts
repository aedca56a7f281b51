import type { ConductSheetRecord } from '@/network/records/conductScores';
import type { SurveyBlock } from '@/network/records/surveys';

import { classOf, pointsBy, totalOf } from './sheetRules';

it('adds up what a scorer gave, and what evidence earned in place of it', () => {
  const record: ConductSheetRecord = {
    diemCham: [
      { nguoiTraLoi: 'Ban cán sự', danhSachTraLoi: [{ idCauHoi: 'a', traLoiText: '1' }] },
      {
        nguoiTraLoi: 'Sinh viên',
        danhSachTraLoi: [
          { idCauHoi: 'a', traLoiText: '8' },
          { idCauHoi: 'b', traLoiText: '0.1' },
          { idCauHoi: 'c', traLoiText: '0.2' },
          { idCauHoi: 'd', traLoiText: 'không' },
          { idCauHoi: 'e' },
          // Earned by evidence that was refused later.
          { idCauHoi: 'f', traLoiText: '2' },
        ],
      },
    ],
  };
  const blocks: SurveyBlock[] = [{}, { danhSachCauHoi: [{ _id: 'a' }, { _id: 'f', loai: 'diemMinhChung' }] }];
  const earned = { blocks, evidence: [{ idCauHoi: 'a', traLoiText: 5 }] };
  const nothing = { blocks, evidence: [] };
  expect(totalOf(pointsBy('Sinh viên', record, earned))).toBe(5.3);
  expect(totalOf(pointsBy('Ban cán sự', record, nothing))).toBe(1);
  expect(totalOf(pointsBy('Cố vấn học tập', record, earned))).toBe(5);
  expect(totalOf(pointsBy('Sinh viên', null, nothing))).toBe(0);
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
