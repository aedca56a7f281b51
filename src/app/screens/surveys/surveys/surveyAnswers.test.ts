/*
 * Checks the way of an answer through the form in both directions. Each case of the table converts
 * an untouched form, then a filled one, and finally reads the sent answer back as starting values,
 * which must equal what was filled in. Two further tests cover kinds of question that the app
 * doesn't draw, and files that were picked but not yet stored.
 */
import type { SurveyAnswer, SurveyForm, SurveyQuestion } from '@/network/records/surveys';

import { ConvertKhaoSat, filesOf, startValues, type SurveyValue } from './surveyAnswers';

/**
 * The ids are single letters: Sáng is a, Chiều is b and Tối is c.
 */
const options = ['Sáng', 'Chiều', 'Tối'].map((noiDung, i) => ({ _id: 'abc'[i]!, noiDung }));
const rows = [{ _id: 'r1' }, { _id: 'r2' }];
const columns = [{ _id: 'c1' }, { _id: 'c2' }];
/**
 * The empty first block shows that a block without questions is passed over. Ids follow the order
 * of the arguments: q0, q1 and so on.
 */
const formOf = (...questions: Omit<SurveyQuestion, '_id'>[]): SurveyForm => ({
  danhSachKhoi: [{}, { danhSachCauHoi: questions.map((question, i) => ({ ...question, _id: `q${i}` })) }],
});
const idCauHoi = 'q0';

/**
 * `untouched` is what an unfilled form sends, `given` the field values, and `sent` the answer made
 * of them. `stored` lists just the fields that differ when the answer is read back.
 */
type Case = [
  name: string,
  question: Omit<SurveyQuestion, '_id'>,
  untouched: SurveyAnswer,
  given: SurveyValue[],
  sent: SurveyAnswer,
  /** What the gateway hands back in another form. */
  stored: Partial<SurveyAnswer>,
];
const untouchedChoice = { idCauHoi, listLuaChon: [], listLuaChonBang: [], traLoiKhac: '' };
const proof = { uri: 'file:///1.png', name: '1.png', type: 'image/png' };

it.each<Case>([
  [
    'one choice',
    { loai: 'SingleChoice', luaChon: options },
    untouchedChoice,
    [{ ...untouchedChoice, listLuaChon: ['b'] }],
    { ...untouchedChoice, listLuaChon: ['b'] },
    { listLuaChon: ['Chiều'] },
  ],
  [
    'another choice than those offered, which may be allowed no longer,',
    { loai: 'SingleChoice', luaChon: options },
    untouchedChoice,
    [{ ...untouchedChoice, traLoiKhac: 'Đêm' }],
    { ...untouchedChoice, traLoiKhac: 'Đêm' },
    {},
  ],
  [
    'several choices',
    { loai: 'MultipleChoice', luaChon: options },
    { idCauHoi, listLuaChon: [] },
    [{ idCauHoi, listLuaChon: ['a', 'c'] }],
    { idCauHoi, listLuaChon: ['a', 'c'] },
    { listLuaChon: ['Tối', 'Sáng', 'không còn nữa'] },
  ],
  [
    'one column for some rows',
    { loai: 'GridSingleChoice', luaChonHang: rows, luaChonCot: columns },
    { idCauHoi, listLuaChonBang: [] },
    [{ idCauHoi, idHang: 'r2', idCot: 'c1' }],
    { idCauHoi, listLuaChonBang: [{ idCauHoi, idHang: 'r2', idCot: 'c1' }] },
    {},
  ],
  [
    'any columns for each row',
    { loai: 'GridMultipleChoice', luaChonHang: rows, luaChonCot: columns },
    { idCauHoi, listLuaChonBang: [] },
    [
      { idCauHoi, idHang: 'r1', listCot: ['c1', 'c2'] },
      { idCauHoi, idHang: 'r2', listCot: [] },
    ],
    {
      idCauHoi,
      listLuaChonBang: [
        { idHang: 'r1', idCot: 'c1' },
        { idHang: 'r1', idCot: 'c2' },
      ],
    },
    {},
  ],
  [
    'a number, even 0',
    { loai: 'NumericRange', gioiHanDuoiTuyenTinh: 0, gioiHanTrenTuyenTinh: 2 },
    { idCauHoi, luaChonTuyenTinh: null },
    [{ idCauHoi, luaChonTuyenTinh: 0 }],
    { idCauHoi, luaChonTuyenTinh: 0 },
    { luaChonTuyenTinh: '0' as unknown as number },
  ],
  [
    'a text',
    { loai: 'Text' },
    { idCauHoi, traLoiText: '' },
    [{ idCauHoi, traLoiText: 'Tốt' }],
    { idCauHoi, traLoiText: 'Tốt' },
    {},
  ],
  [
    'files',
    { loai: 'UploadFile' },
    { idCauHoi, listUrlFile: [] },
    [{ idCauHoi, listUrlFile: ['stored/1.png'] }],
    { idCauHoi, listUrlFile: ['stored/1.png'] },
    {},
  ],
])('%s goes out as the gateway reads it and is there again later', (_, question, untouched, given, sent, stored) => {
  // `uploaded` is the same in all cases, but only the one with files reads it.
  const form = formOf(question);
  const uploaded = { q0: [{ url: 'stored/1.png' }] };
  expect(ConvertKhaoSat(startValues(form), form, {})).toEqual([untouched]);

  // Keyed as the form does it: by row id for a grid, such as r2, otherwise by question id, here
  // q0.
  const values = Object.fromEntries(given.map((value) => [value.idHang ?? value.idCauHoi, value]));
  expect(ConvertKhaoSat(values, form, uploaded)).toEqual([sent]);
  // `stored` overrides `sent`, so options return as texts. Tối, Sáng and a text no longer offered
  // must give a and c, in the order of the options.
  expect(startValues(form, [{ ...sent, ...stored }])).toEqual(values);
});

it('leaves null where the app can’t ask, and sends picked files by their addresses', () => {
  const form = formOf({ loai: 'Text' }, { loai: 'DropdownMenu' }, { loai: 'UploadFile' });
  // `startValues` makes no entry for q1, a DropdownMenu without an earlier answer. Its null must
  // still hold the second place in the result.
  const values = { ...startValues(form), q2: { idCauHoi: 'q2', listUrlFile: [proof] } };
  expect(filesOf(values)).toEqual({ q2: [proof] });
  expect(ConvertKhaoSat(values, form, { q2: [{ url: 'stored/1.png' }] })).toEqual([
    { idCauHoi: 'q0', traLoiText: '' },
    null,
    { idCauHoi: 'q2', listUrlFile: ['stored/1.png'] },
  ]);
});

it('keeps an answer that was given on the web site to what the app can’t ask', () => {
  const form = formOf({ loai: 'DropdownMenu', luaChon: options });
  // Chiều is turned back into its id b, although no field on the page shows this question.
  const values = startValues(form, [{ idCauHoi, listLuaChon: ['Chiều'] }]);
  expect(ConvertKhaoSat(values, form, {})).toEqual([{ idCauHoi, listLuaChon: ['b'] }]);
});
