/*
 * Checks how a text is split into matched and unmatched parts, and what a press on a match is
 * told. The table compares only the shown pieces; the last test calls the press handlers
 * themselves.
 */
import { type ParseEntry, PATTERNS, textExtraction } from './textExtraction';

const textsOf = (text: string, entries: ParseEntry[]) => textExtraction(text, entries).map(({ children }) => children);

// In the global case, '1' leaves the pattern's `lastIndex` at 2; without a reset the search in the
// remaining 'b2' would start past its end and miss the '2'. `\d*` is refused before any search,
// since it matches an empty text, while `(?=b)` is stopped at its first match, which is empty.
test.each<{ case: string; text: string; parse: ParseEntry[]; parts: string[] }>([
  { case: 'plain text', text: 'Xin chào', parse: [{ type: 'phone' }], parts: ['Xin chào'] },
  {
    case: 'one match',
    text: 'Gọi 0123456789 nhé',
    parse: [{ type: 'phone' }],
    parts: ['Gọi ', '0123456789', ' nhé'],
  },
  {
    case: 'two kinds',
    text: 'ctsv@vuxa.vn 0123456789',
    parse: [{ type: 'email' }, { type: 'phone' }],
    parts: ['ctsv@vuxa.vn', ' ', '0123456789'],
  },
  {
    case: 'an address with a path',
    text: 'Xem https://vuxa.vn/tin?id=1&b=[2], hết',
    parse: [{ type: 'url' }],
    parts: ['Xem ', 'https://vuxa.vn/tin?id=1&b=[2]', ', hết'],
  },
  { case: 'a global pattern', text: 'a1b2', parse: [{ pattern: /\d/g }], parts: ['a', '1', 'b', '2'] },
  { case: 'a pattern that matches nothing at all', text: '12 a', parse: [{ pattern: /\d*/ }], parts: ['12 a'] },
  { case: 'a pattern that matches between letters', text: 'ab', parse: [{ pattern: /(?=b)/ }], parts: ['ab'] },
  { case: 'no pattern', text: 'ab', parse: [{}], parts: ['ab'] },
  {
    case: 'a text of its own, empty once',
    text: 'a1b2',
    parse: [{ pattern: /\d/, renderText: ([digit]) => (digit === '1' ? '' : `(${digit})`) }],
    parts: ['a', 'b', '(2)'],
  },
])('splits $case', ({ text, parse, parts }) => {
  // Empty pieces are dropped: a text that starts with a match has '' before it, and `renderText`
  // may return ''.
  expect(textsOf(text, parse)).toEqual(parts);
});

it('tells a press what matched and where it stood after the match before', () => {
  const onPress = jest.fn();
  const parts = textExtraction('Gọi 0123456789, 0987654321', [{ pattern: PATTERNS.phone, onPress }]);
  // Unmatched parts have no `onPress`, hence the optional call.
  for (const { onPress: press } of parts) (press as (() => void) | undefined)?.();
  // 'Gọi ' puts the first number at 4. The second is looked for in ', 0987654321', so it stands at
  // 2, not at 16.
  expect(onPress.mock.calls.map(([[text], index]) => [text, index])).toEqual([
    ['0123456789', 4],
    ['0987654321', 2],
  ]);
});
