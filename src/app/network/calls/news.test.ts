/*
 * Checks that `containing` escapes pattern characters but ignores case.
 */
import { containing } from './news';

// Unescaped, the dot in `1.5` would also match `145`, which the third column rules out.
it.each([
  ['c++ (nâng cao)', 'Giáo trình C++ (nâng cao)', 'Giáo trình C'],
  ['1.5', 'Thông báo 1.5', 'Thông báo 145'],
  ['a|b', 'Mẫu A|B', 'Mẫu A'],
  ['[x]{2}^$*?\\', 'Công thức [x]{2}^$*?\\', 'Công thức xx'],
])('finds "%s" as it was typed', (typed, match, other) => {
  const { $regex, $options } = containing(typed);
  const pattern = new RegExp($regex, $options);
  expect([pattern.test(match), pattern.test(other)]).toEqual([true, false]);
});
