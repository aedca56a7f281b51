/*
 * Checks the rules that turn a meeting's form values into the entry to send, with plain objects
 * and no rendering. The first tests feed values straight to chairsOf and problemOf. Those on an
 * older meeting go the whole way: startOf fills the form from a stored meeting, a test changes a
 * value or none, and chairsOf or entryOf gets the stored meeting again to tell what was touched.
 * Both calls need the same stored meeting, or untouched values would look changed.
 */
import {
  chairsOf,
  editOf,
  entryOf,
  hostTypes,
  type Meeting,
  type MeetingValues,
  type Offers,
  problemOf,
  startOf,
} from './meeting';

/**
 * The writer's unit KL is not among the units on offer, so "Khoa Lý" can reach a result only
 * through the account or a stored meeting.
 */
const offers: Offers = {
  flags: {},
  units: [{ _id: 'u1', maDonVi: 'KT', ten: 'Khoa Toán' }],
  rooms: [],
  heads: [
    { ssoId: 'h1', hoTen: 'Lê Bình', maCanBo: 'GV2', ten: 'Bình', donViChinh: { maDonVi: 'KT', ten: 'Khoa Toán' } },
  ],
  account: {
    username: 'gv1',
    ssoId: 's1',
    hoTen: 'Trần An',
    maCanBo: 'GV1',
    donViChinh: { maDonVi: 'KL', ten: 'Khoa Lý' },
  },
};

// A blank other chair counts as none. The third row passes h1 and still gets the writer, because
// the chosen head matters only for meetings of heads. In the fourth, the unit's code serves as
// ssoId too.
it.each<[string, Partial<MeetingValues>, object[]]>([
  ['Lịch chung', { chuTriPhongBan: ['KT'], chuTriKhac: 'Khách' }, [{ ten: 'Khoa Toán' }, { id: -1, ten: 'Khách' }]],
  ['Lịch chung', { chuTriKhac: ' ' }, []],
  ['Lịch Ban Giám đốc', { chuTri: 'h1' }, [{ ssoId: 's1', ten: 'Trần An', tenDonVi: 'Khoa Lý' }]],
  ['Lịch đơn vị', {}, [{ maDonVi: 'KL', ssoId: 'KL', ten: 'Khoa Lý' }]],
  ['Lịch trưởng, phó, phụ trách đơn vị', { chuTri: 'h1' }, [{ ssoId: 'h1', ten: 'Lê Bình', tenVietTat: 'Bình' }]],
])('tells who chairs: %s %j', (loaiLich, values, chairs) => {
  expect(chairsOf({ ...values, loaiLich }, offers)).toMatchObject(chairs);
});

it.each<[string | undefined, Partial<MeetingValues>]>([
  ['Vui lòng điền đơn vị thực hiện', { chuTriPhongBan: [] }],
  ['Vui lòng điền thành phần tham dự', { thanhPhanThamDuKhac: ' ' }],
  [undefined, { thanhPhanThamDuKhac: 'Khách mời' }],
  [undefined, { tatCaCanBo: true }],
  [undefined, { loaiLich: 'Lịch Ban Giám đốc' }],
])('refuses with "%s": %j', (problem, changed) => {
  // These defaults name a chair but no participants, so a row without a problem must supply what
  // lifts the refusal: a guest, the whole staff, or a kind of meeting that asks for no
  // participants.
  const values = { loaiLich: 'Lịch chung', chuTriPhongBan: ['KT'], ...changed };
  expect(problemOf(values, chairsOf(values, offers))).toBe(problem);
});

it('offers the meetings of a unit to those who belong to one', () => {
  expect(hostTypes(offers)).toContain('Lịch đơn vị');
  expect(hostTypes({ ...offers, account: { username: 'gv2' } })).not.toContain('Lịch đơn vị');
});

it('starts with the host type of the writer', () => {
  expect(startOf({ isBanGiamDoc: true }).loaiLich).toBe('Lịch Ban Giám đốc');
  expect(startOf({ isTruongPhongPhoPhong: true }).loaiLich).toBe('Lịch trưởng, phó, phụ trách đơn vị');
  expect(startOf({}).loaiLich).toBe('Lịch chung');
});

describe('an older meeting', () => {
  // Neither of these heads is in the offers, so their names can come only from the stored meeting.
  const ofHeads: Meeting = {
    loaiDoiTuong: 'Lịch trưởng, phó, phụ trách đơn vị',
    chuTri: [
      { ssoId: 'h8', ten: 'Vũ Cường' },
      { ssoId: 'h9', ten: 'Đỗ Dung' },
    ],
  };
  const ofUnit: Meeting = { loaiDoiTuong: 'Lịch đơn vị', chuTri: [{ maDonVi: 'KL', ssoId: 'KL', ten: 'Khoa Lý' }] };

  it('keeps all who chaired it until another head is chosen', () => {
    const values = startOf({}, ofHeads);
    // The form holds just the first chair's id, h8. As it still matches, chairsOf returns the
    // stored list whole, with h9; choosing h1 replaces both.
    expect(chairsOf(values, offers, ofHeads)).toEqual(ofHeads.chuTri);
    expect(chairsOf({ ...values, chuTri: 'h1' }, offers, ofHeads)).toMatchObject([{ ten: 'Lê Bình' }]);
  });

  it('has no head yet when a unit chaired it', () => {
    // startOf takes no head from a meeting of a unit, so chuTri is undefined, no head matches, and
    // every field of the chair comes out blank.
    const values = { ...startOf({}, ofUnit), loaiLich: 'Lịch trưởng, phó, phụ trách đơn vị' };
    expect(chairsOf(values, offers, ofUnit)).toMatchObject([{ ten: '' }]);
  });

  it('says that a unit chairs it once it has become common', () => {
    const values = { ...startOf({}, ofUnit), loaiLich: 'Lịch chung' };
    // The offers don't know KL, so its name would be blank if the stored chair weren't laid over
    // the new one.
    expect(chairsOf(values, offers, ofUnit)).toEqual([{ ...ofUnit.chuTri![0], loaiChuTri: 'Đơn vị' }]);
  });

  it('stays in its room where another place was entered, too', () => {
    const stored = { diaDiem: { soPhong: '501', value: 'Nhà A1' }, diaDiemKhac: 'Hội trường B' };
    // No room is chosen in these values, so the stored diaDiem goes back. Opening the form alone
    // never counts as leaving the room.
    expect(editOf(stored, offers).bodyOf(stored).diaDiem).toEqual(stored.diaDiem);
  });

  it('leaves a place outside only when it is held inside', () => {
    const outside = { diaDiemKhac: 'Khách sạn Sao Mai' };
    const values = startOf({}, outside);
    // The second set of values still holds the hotel's name; entryOf drops it because of the
    // location.
    const sent = [values, { ...values, location: 'Trong học viện' }].map((one) =>
      entryOf(one, { taiLieu: [], vanBan: [] }, offers, outside),
    );
    expect(sent.map(({ diaDiemKhac }) => diaDiemKhac)).toEqual(['Khách sạn Sao Mai', '']);
  });

  // The empty list and the null are sent on purpose: a key left out would not replace what the
  // record has.
  it.each<[string, Meeting, Partial<MeetingValues>, object]>([
    ['its room when it moves elsewhere', { diaDiem: { value: 'P.501' } }, { location: 'Khác' }, { diaDiem: [] }],
    ['an emptied capacity', { sucChua: 30 }, { sucChua: '' }, { sucChua: null }],
    ['a changed capacity', { sucChua: 1500 }, { sucChua: '1200' }, { sucChua: 1200 }],
  ])('replaces %s', (_, stored, changed, sent) => {
    const values = { ...startOf({}, stored), ...changed };
    expect(entryOf(values, { taiLieu: [], vanBan: [] }, offers, stored)).toMatchObject(sent);
  });

  // Each row has the stored flags, the tick (undefined when left alone) and the flags sent, the
  // last for a new file. Documents that differ start with the tick off, so the new one is not
  // public; once the tick changes, it decides for all.
  it.each([
    [[true, false], undefined, [true, false, false]],
    [[true, false], true, [true, true, true]],
    [[true, true], undefined, [true, true, true]],
    [[true, true], false, [false, false, false]],
  ])('with documents that are public or not, %j, and the tick at %p', (before, congKhai, after) => {
    const taiLieu = before.map((isPublic, i) => ({ public: isPublic, url: `${i}.pdf` }));
    const start = startOf({}, { taiLieu });
    // The form's files carry only a url, by which entryOf finds the stored document and its flag.
    const files = { taiLieu: [...taiLieu.map(({ url }) => ({ url })), { url: 'new.pdf' }], vanBan: [] };
    const sent = entryOf({ ...start, congKhai: congKhai ?? start.congKhai }, files, offers, { taiLieu });
    // entryOf adds taiLieu only if there are documents now or were before, so the key is checked
    // before it is read.
    expect('taiLieu' in sent && sent.taiLieu).toMatchObject(after.map((isPublic) => ({ public: isPublic })));
  });
});
