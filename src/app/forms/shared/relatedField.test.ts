import { isWanted } from './relatedField';

it.each([
  [true, true, true],
  [true, 'true', false],
  ['true', true, true],
  ['A,B', 'B', true],
  ['A,B', ['C', 'A'], true],
  [['A', 'B'], ['C', 'A'], true],
  [['A', 'B'], ['C'], false],
  [[1], '1', false],
  ['10', 10, true],
  ['A,B', 'C', false],
  // An emptied field is in every text, but is no answer.
  ['A,B', '', false],
  ['A,B', [], false],
  ['undefined', undefined, false],
  [5, [5], false],
])('under %j a controlling value of %j shows the field: %s', (wanted, value, shown) => {
  expect(isWanted(wanted, value)).toBe(shown);
});
