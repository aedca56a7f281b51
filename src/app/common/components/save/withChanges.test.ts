import { withChanges } from './withChanges';

const savings = { ten: 'Tiết kiệm', soTien: 100 };
const members = [
  { ssoId: 'a', gio: 10 },
  { ssoId: 'b', gio: 20 },
];

it.each([
  [
    'what nobody changed here',
    { stk: '1', sdt: '09' },
    { stk: '1', sdt: '09' },
    { stk: '2', sdt: '09' },
    { stk: '2', sdt: '09' },
  ],
  [
    'the form’s change',
    { stk: '1', sdt: '09' },
    { stk: '1', sdt: '08' },
    { stk: '2', sdt: '09' },
    { stk: '2', sdt: '08' },
  ],
  ['an emptied value as null', { stk: '1' }, {}, { stk: '2', sdt: '09' }, { stk: null, sdt: '09' }],
  [
    'what is empty here, as before',
    { sdt: '09' },
    { stk: '', sdt: '08' },
    { stk: '2', sdt: '09' },
    { stk: '2', sdt: '08' },
  ],
  [
    'changes within a record',
    { tien: savings },
    { tien: { ...savings, ten: 'Vàng' } },
    { tien: { ...savings, soTien: 5 } },
    { tien: { ten: 'Vàng', soTien: 5 } },
  ],
  [
    'one row beside another',
    members,
    [members[0], { ssoId: 'b', gio: 25 }],
    [{ ssoId: 'a', gio: 15 }, members[1]],
    [
      { ssoId: 'a', gio: 15 },
      { ssoId: 'b', gio: 25 },
    ],
  ],
  [
    'rows that were added and taken away on both sides',
    members,
    [members[1], { ssoId: 'c' }],
    [members[0], { ssoId: 'd' }],
    [{ ssoId: 'd' }, { ssoId: 'c' }],
  ],
  ['addresses of both sides', ['x', 'y'], ['y', 'a'], ['x', 'y', 'b'], ['y', 'b', 'a']],
  ['files of both sides', [], [{ url: 'a' }], [{ url: 'b' }], [{ url: 'b' }, { url: 'a' }]],
  [
    'two rows of one person as they were left',
    [{ ssoId: 'a', gio: 10 }],
    [
      { ssoId: 'a', gio: 10 },
      { ssoId: 'a', gio: 5 },
    ],
    [{ ssoId: 'a', gio: 10 }],
    [
      { ssoId: 'a', gio: 10 },
      { ssoId: 'a', gio: 5 },
    ],
  ],
  ['a list without ids as a whole', [{}], [{ a: 1 }], [{}, {}], [{ a: 1 }]],
  ['a record that isn’t stored any more', { ten: 'A' }, { ten: 'B' }, null, { ten: 'B' }],
])('keeps %s', (_, before, after, stored, expected) => {
  expect(withChanges<unknown>(stored, before, after)).toEqual(expected);
});
