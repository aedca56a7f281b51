/*
 * Checks search, file names and the decoding of references on Vietnamese text, with accents typed,
 * left out or written as separate signs.
 */
import { bodauTiengViet, decodeHTMLEntities, matchesSearch, removeAccents } from './text';

it('finds a name whether accents are typed or not', () => {
  const name = 'Nguyễn Thị Đào';
  for (const typed of ['Nguyễn', 'nguyen', ' THỊ ', 'đào', 'dao', 'Nguyễn'.normalize('NFD'), 'Nguyễn\u00a0 Thị']) {
    expect(matchesSearch(name, typed)).toBe(true);
  }
  expect(matchesSearch('Thời khoá biểu', 'khóa biểu ')).toBe(true);
  expect(matchesSearch(name, 'trần')).toBe(false);
  expect(matchesSearch(undefined, 'trần')).toBe(false);
});

// ñ and ü lie inside the range À-ỹ but have no entry in baseLetters, so they stay.
it('folds only Vietnamese letters', () => {
  expect(removeAccents('Trường ĐẠI Học, ỹ Ữ ñ ü 1')).toBe('Truong DAI Hoc, y U ñ ü 1');
});

it('makes a file name of a title', () => {
  expect(bodauTiengViet('Lý lịch khoa học/2024')).toBe('ly lich khoa hoc');
  // The closing bracket becomes a blank, and nothing trims it.
  expect(bodauTiengViet('Hồ sơ (bản 2)')).toBe('ho so ban 2 ');
  expect(bodauTiengViet()).toBe('');
});

// 99999999 is above 0x10ffff, where String.fromCodePoint would throw, so that reference stays as
// written.
it('decodes numeric character references as whole characters', () => {
  expect(decodeHTMLEntities('Tin t&#7913;c &#127891; &amp; &#x41; &#65 &#99999999;')).toBe(
    'Tin tức 🎓 &amp; &#x41; &#65 &#99999999;',
  );
});
