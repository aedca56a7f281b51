/*
 * Pins down the rules by which marks turn into grade points and letters, letters into colours, and
 * personal records into pictures and names, along with how complete an address is and how two
 * answer lists merge. The helpers are called directly with small literal records and compared with
 * exact results. The cases share nothing but the address constants and the theme's images, so they
 * can run in any order.
 */
import { ThemeResources } from '../theme/resources';
import { checkDVHC } from './address';
import { convertDiemHe10SangHe4, convertNumberScoreToAlphabet, getBookmarkColorByGrade } from './grades';
import { avatarUser, renderAvaSV, tenGiangVien, tenNguoiDung } from './person';
import { handleCheckUniq } from './surveyAnswers';

// The rows sit close to the limits: 8.95 is still an A with 3.7 points while 9 is an A+ with 4,
// and 3.99 fails where 4 passes. A mark may come as text. Empty text grades like a zero, whereas
// null, words and numbers outside 0 to 10 give '--' from both functions.
it.each([
  [10, '4', 'A+'],
  [9, '4', 'A+'],
  [8.95, '3.7', 'A'],
  [8.49, '3.5', 'B+'],
  ['7.5', '3', 'B'],
  [6.5, '2.5', 'C+'],
  [5.5, '2', 'C'],
  [5, '1.5', 'D+'],
  [4, '1', 'D'],
  [3.99, '0', 'F'],
  ['', '0', 'F'],
  [10.5, '--', '--'],
  [-1, '--', '--'],
  ['vắng', '--', '--'],
  [null, '--', '--'],
])('grades a mark of %p', (mark, points, letter) => {
  expect([convertDiemHe10SangHe4(mark), convertNumberScoreToAlphabet(mark)]).toEqual([points, letter]);
});

// Compares the colours with one another instead of with fixed codes, so the palette may change as
// long as the grouping holds: A+ with P, C with D+, and four different colours over all seven
// inputs.
it('colours letters by how good they are', () => {
  const colors = ['A+', 'P', 'C', 'D+', 'F', '', undefined].map(getBookmarkColorByGrade);
  expect(new Set(colors.slice(0, 2)).size).toBe(1);
  expect(new Set(colors.slice(2, 4)).size).toBe(1);
  expect(new Set(colors).size).toBe(4);
});

const district = { maTinh: '01', tenTinh: 'Hà Nội', maQuanHuyen: '001', tenQuanHuyen: 'Ba Đình' };
const ward = { ...district, maPhuongXa: '00001', tenPhuongXa: 'Phúc Xá' };

it.each([
  ['a ward without a house number', { ...ward, soNhaTenDuong: '' }, [true, true, true, false]],
  ['a house number', { ...ward, soNhaTenDuong: '1 Hàng Bài' }, [true, true, true, true]],
  ['a district', district, [true, true, false, false]],
  ['a code without its name', { maTinh: '01' }, [false, false, false, false]],
  ['nothing', undefined, [false, false, false, false]],
])('tells down to where an address is filled in: %s', (_, address, filled) => {
  // Asks for levels 1 to 4 in turn: province, district, ward, house number. A level needs the name
  // as well as the code, so a bare maTinh fails even level 1.
  expect([1, 2, 3, 4].map((level) => checkDVHC(address, level))).toEqual(filled);
});

it('shows a photo of the person, or a drawing that fits', () => {
  const { giangVienNu, sinhVienNam, sinhVienNu } = ThemeResources.images;
  const student = { anhDaiDienUrl: 'avatar', faceRegImgUrl: 'face' };
  expect(avatarUser(student)).toEqual({ uri: 'avatar' });
  // The second argument prefers the face photo, and the avatar steps in when there is none.
  expect(avatarUser(student, true)).toEqual({ uri: 'face' });
  expect(avatarUser({ anhDaiDienUrl: 'avatar' }, true)).toEqual({ uri: 'avatar' });
  // An empty address counts as no photo, so the drawing is picked by role and gender.
  expect(avatarUser({ isGiaoVien: true, urlAnhDaiDien: '', gioiTinh: 'Nữ' })).toBe(giangVienNu);
  expect(avatarUser({})).toBe(sinhVienNam);
  expect(renderAvaSV({ urlAnhDaiDien: 'staff' })).toEqual({ uri: 'staff' });
  expect(renderAvaSV({})).toBe(sinhVienNu);
});

it('names people as far as their names are known', () => {
  expect([{ hoDem: 'Lê Văn', ten: 'Nam' }, { ten: 'Nam' }, { hoDem: 'Lê Văn', ten: '' }, {}].map(tenGiangVien)).toEqual(
    ['Lê Văn Nam', 'Nam', 'Lê Văn', 'Chưa cập nhật'],
  );
  // Outside the staff, ten already holds the full name, and putting hoDem before it would double
  // the family name.
  expect(tenNguoiDung({ ten: 'Lê Văn Nam', hoDem: 'Lê Văn' })).toBe('Lê Văn Nam');
  expect(tenNguoiDung({ isGiaoVien: true, ten: 'Nam', hoDem: 'Lê Văn' })).toBe('Lê Văn Nam');
  expect(tenNguoiDung({})).toBe('--');
});

it('merges two lists of answers, the first one winning', () => {
  // Both lists answer q2. The first list's 'b' stays, 'c' is dropped, and the order is that of
  // first appearance.
  const answer = (idCauHoi: string, traLoiText: string) => ({ idCauHoi, traLoiText });
  expect(
    handleCheckUniq([answer('q1', 'a'), answer('q2', 'b')], [answer('q2', 'c'), answer('q3', 'd')]).map(
      ({ traLoiText }) => traLoiText,
    ),
  ).toEqual(['a', 'b', 'd']);
});
