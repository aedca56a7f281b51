import { withChanges } from './withChanges';

const savings = { ten: 'Tiết kiệm', soTien: 100 };
const [a, b, c] = [{ ssoId: 'a', gio: 10 }, { ssoId: 'b', gio: 20 }, { ssoId: 'c' }];
const members = [a, b];

type Case = [what: string, stored: unknown, before: unknown, after: unknown, sent: unknown];

it.each<Case>([
  ['what nobody changed here', { stk: '2' }, { stk: '1' }, { stk: '1' }, { stk: '2' }],
  ['what was emptied elsewhere', { stk: null }, { stk: '1' }, { stk: '1' }, { stk: null }],
  [
    'the form’s change',
    { stk: '2', sdt: '09' },
    { stk: '1', sdt: '09' },
    { stk: '1', sdt: '08' },
    { stk: '2', sdt: '08' },
  ],
  ['an emptied value as null', { stk: '2', sdt: '09' }, { stk: '1' }, {}, { stk: null, sdt: '09' }],
  ['what is empty here, as before', { stk: '2' }, {}, { stk: '' }, { stk: '2' }],
  [
    'changes within a record',
    { tien: { ...savings, soTien: 5 } },
    { tien: savings },
    { tien: { ...savings, ten: 'Vàng' } },
    { tien: { ten: 'Vàng', soTien: 5 } },
  ],
  [
    'the person in a field as chosen here',
    [{ ma: 'nguoi', value: { ten: 'An', khoa: 'Toán' } }],
    [{ ma: 'nguoi', value: { ten: 'An', khoa: 'Lý' } }],
    [{ ma: 'nguoi', value: { ten: 'Bình', khoa: 'Lý' } }],
    [{ ma: 'nguoi', value: { ten: 'Bình', khoa: 'Lý' } }],
  ],
  ['the order that was chosen here', members, members, [b, a], [b, a]],
  ['a list that was emptied here', members, members, [], []],
  [
    'one row beside another',
    [{ ...a, gio: 15 }, b],
    members,
    [a, { ...b, gio: 25 }],
    [
      { ...a, gio: 15 },
      { ...b, gio: 25 },
    ],
  ],
  ['rows that were added and taken away on both sides', [a, { ssoId: 'd' }], members, [b, c], [{ ssoId: 'd' }, c]],
  ['an order beside a change elsewhere', [{ ...a, gio: 15 }, b, c], members, [b, a], [b, { ...a, gio: 15 }, c]],
  ['an order from elsewhere beside a change', [b, a], members, [{ ...a, gio: 15 }, b], [b, { ...a, gio: 15 }]],
  ['addresses of both sides', ['x', 'y', 'b'], ['x', 'y'], ['y', 'a'], ['y', 'b', 'a']],
  ['files of both sides', [{ url: 'b' }], [], [{ url: 'a' }], [{ url: 'b' }, { url: 'a' }]],
  ['two rows of one person as they were left', [{ ...a, gio: 1 }], [a], [a, { ...a, gio: 5 }], [a, { ...a, gio: 5 }]],
  ['a list without ids as it was left', [{}, {}], [{}], [{ a: 1 }], [{ a: 1 }]],
  ['rows without ids that were added elsewhere', [{ a: 1 }, { a: 2 }], [{ a: 1 }], [{ a: 3 }], [{ a: 3 }, { a: 2 }]],
  ['no second row where one was changed on both sides', [{ a: 2 }], [{ a: 1 }], [{ a: 3 }], [{ a: 3 }]],
  ['no second row where one of two equal ones was changed', [{ a: 1 }, { a: 2 }], [{ a: 1 }, { a: 1 }], [{}], [{}]],
])('keeps %s', (_, stored, before, after, sent) => {
  expect(withChanges(stored, before, after)).toEqual(sent);
});

const hanoi = { tinh: 'Hà Nội', huyen: 'Hà Đông', xa: 'Yên Nghĩa' };
const saigon = { tinh: 'TP. Hồ Chí Minh', huyen: 'Quận 1', xa: 'Bến Nghé' };
const unitMeeting = { loai: 'Đơn vị', chuTri: [{ maDonVi: 'CNTT' }] };
const meeting = { loai: 'Chung', chuTri: [{ maDonVi: 'TCNS' }] };
const answers = (values: object) => Object.entries(values).map(([ma, value]) => ({ ma, value: value as unknown }));
const asked = (...codes: string[]) => ({ loai: 'Chung', chuTri: codes.map((maDonVi) => ({ maDonVi })) });

it.each<Case>([
  ['whole where one part was changed here', saigon, hanoi, { ...hanoi, xa: 'Phú La' }, { ...hanoi, xa: 'Phú La' }],
  ['whole from elsewhere', saigon, hanoi, hanoi, saigon],
  [
    'without what was added elsewhere',
    hanoi,
    { tinh: 'Hà Nội' },
    { tinh: 'Huế' },
    { tinh: 'Huế', huyen: null, xa: null },
  ],
  [
    'as they were seen, also where both sides changed one alike',
    { bac: 2, ngach: 2 },
    { bac: 1, ngach: 1 },
    { bac: 2, ngach: 1 },
    { bac: 2, ngach: 1 },
  ],
  [
    'linked by a third',
    { bac: 9, heSo: 9, ngach: 9 },
    { bac: 1, heSo: 1, ngach: 1 },
    { bac: 1, heSo: 1, ngach: 2 },
    { bac: 1, heSo: 1, ngach: 2 },
  ],
  [
    'but not two that hang on one choice, which stayed',
    { bac: 1, heSo: 2, ngach: 1 },
    { bac: 1, heSo: 1, ngach: 1 },
    { bac: 1, heSo: 1, ngach: 2 },
    { bac: 1, heSo: 2, ngach: 2 },
  ],
  [
    'as answers in a list',
    answers({ tinh: 'Huế', so: 2 }),
    answers({ tinh: 'Hà Nội', xa: 'Yên Nghĩa', so: 1 }),
    answers({ tinh: 'Hà Nội', xa: 'Phú La', so: 1 }),
    answers({ tinh: 'Hà Nội', so: 2, xa: 'Phú La' }),
  ],
  ['with a list that hangs on another kind', unitMeeting, meeting, asked('TCNS', 'KHTC'), asked('TCNS', 'KHTC')],
  [
    'with rows of both sides of the same kind',
    asked('TCNS', 'ĐT'),
    meeting,
    asked('TCNS', 'KHTC'),
    asked('TCNS', 'ĐT', 'KHTC'),
  ],
])('keeps values together: %s', (_, stored, before, after, sent) => {
  const together = [
    ['tinh', 'huyen', 'xa'],
    ['bac', 'ngach'],
    ['heSo', 'bac'],
    ['loai', 'chuTri'],
  ];
  expect(withChanges(stored, before, after, together)).toEqual(sent);
});
