/*
 * Checks which spaces and hyphens `unbroken` binds, with its invisible characters made visible.
 */
import { unbroken } from './unbroken';

it.each([
  ['Học kỳ 1 năm học 2026 - 2027', 'Học~kỳ~1 năm học 2026~-|~2027'],
  ['Triết học (3 tín chỉ, đã huỷ đăng ký)', 'Triết học (3~tín~chỉ, đã huỷ đăng ký)'],
  ['Ý thức học tập (5 - 20 điểm)', 'Ý thức học tập (5~-|~20~điểm)'],
  ['Lớp 2 - Nhà A1', 'Lớp 2 - Nhà A1'],
])('keeps numbers with what belongs to them: %p', (text, kept) => {
  // `~` stands for the no-break space, `|` for the word joiner.
  expect(unbroken(text).replaceAll('\u00A0', '~').replaceAll('\u2060', '|')).toBe(kept);
});
