/*
 * Checks the descriptions of the record kinds without rendering a form, by calling the functions
 * that turn a record into starting values, follow the answers and build what is sent. Most tests
 * are tables whose rows name a case, a kind's key, its input and the expected result. `sent`
 * covers the body built from given values, `edited` covers a stored entry that is changed or left
 * alone, and `heldAfter` plays a series of answers. The last table checks the rows of the details.
 */
import { dependentsOf } from '../fields/dependents';
import { type AnyRecord, bodyOf, type Context, edited, fieldsOf, startOf } from '../fields/description';
import { type RecordKey, recordKinds } from './recordKinds';

/**
 * `lists` holds catalogues under the names that a kind gives them, such as `countries`; the forms
 * of awards and disciplines come in `narrowed` instead.
 */
type Given = { lists?: Record<string, AnyRecord[]>; narrowed?: AnyRecord[] };

/**
 * Without `given` each catalogue is undefined, as if it hadn't arrived, while `narrowed` is an
 * empty list. The cast lets the cases use records with just the properties they need.
 */
const contextOf = (values: AnyRecord, { lists = {}, narrowed = [] }: Given = {}) =>
  ({ values, lists, narrowed }) as Context;

/** What goes out for an entry that is added with these values; a stored one starts with `item`. */
function sent(key: RecordKey, typed: AnyRecord, given?: Given, item?: AnyRecord) {
  const kind = recordKinds[key];
  // Typed values lie over the starting ones, so a case lists only what differs. Dependent fields
  // aren't settled here as they are in `heldAfter`, so a case has to give a combination as it
  // should be sent.
  const body = bodyOf(kind, contextOf({ ...startOf(kind, item), ...typed }, given));
  // Going through JSON drops undefined properties and turns dates into ISO texts, so the expected
  // bodies hold what really goes out.
  return JSON.parse(JSON.stringify(body)) as AnyRecord;
}

/**
 * An allowance type with a level: choosing 'm' must give the value 0.4, and `phuCapBHXH` must
 * arrive as `phuCapTinhBHXH`.
 */
const withLevels = { _id: 'a', phuCapBHXH: true, danhSachMucPhuCap: [{ _id: 'm', mucPhuCap: 0.4 }] };
/**
 * The coefficient is a text here, and the cases expect the number 2.34.
 */
const steps = [{ _id: 's1', ngachLuongId: 'g', heSo: '2.34' }];
const countries = [{ _id: 'jp', tenQuocTich: 'Nhật Bản' }];
const awardForms = [{ _id: 'f', anhHuongThoiGianKhenThuong: false }];
const disciplineForms = [{ _id: 'f', anhHuongThoiGianKyLuat: true }];
/**
 * A leap day, because 2027 has no 29 February: three years later must come out as 1 March. At
 * 05:00 UTC it is the 29th in every time zone from UTC-5 eastwards.
 */
const day = new Date('2024-02-29T05:00:00.000Z');

/**
 * An address of which only the province is known; the other parts go out as null, not left out.
 */
const ofAddress = {
  hoKhauThanhPhoMa: '01',
  hoKhauThanhPhoTen: 'Thành phố Hà Nội',
  hoKhauQuanMa: null,
  hoKhauQuanTen: null,
  hoKhauXaMa: null,
  hoKhauXaTen: null,
  hoKhauSoNha: null,
};
/**
 * The province is emptied after the spread, which would otherwise bring it back. The joined
 * address `noiThuongTru` is an empty text when it has no parts, unlike the parts themselves.
 */
const emptyRelative = {
  ...ofAddress,
  hoKhauThanhPhoMa: null,
  hoKhauThanhPhoTen: null,
  noiThuongTru: '',
  hoVaTen: null,
  soDienThoai: null,
  cccdCMND: null,
  ngayCap: null,
  noiCap: null,
  ngheNghiep: null,
  noiCongTac: null,
  noiDung: null,
};
const noPosition = { conHieuLuc: false, laDonViChinh: false, isBoMonChinh: false };

/**
 * Each row is a name, a key, the typed values, the catalogues and the whole body. In the address
 * case the street '5 phố Huế, thành phố Hà Nội' loses its province despite the small letter, since
 * the chosen province is joined on again: '5 phố Huế, Thành phố Hà Nội'.
 */
const cases: [string, RecordKey, AnyRecord, Given, AnyRecord][] = [
  [
    'texts and dates that were left empty as null, a year not at all, a file as its address',
    'HOCHAMTABLE',
    { danhHieu: 'Giáo sư', nam: '', noiDung: '', fileDinhKem: [{ url: 'u' }] },
    {},
    {
      danhHieu: 'Giáo sư',
      loaiQuyetDinh: null,
      ngayCoHieuLuc: null,
      ngayQĐ: null,
      noiDung: null,
      soQĐ: null,
      fileDinhKem: 'u',
    },
  ],
  [
    'a year as a number, and no major where none was chosen',
    'TRINHDODAOTAOTABLE',
    { namTotNghiep: '2010', thoiGianBatDau: day },
    {},
    { nuocDaoTao: null, noiDaoTao: null, vanBangChungChi: null, namTotNghiep: 2010, thoiGianBatDau: day.toJSON() },
  ],
  [
    'the main level only once it was ticked or unticked',
    'TINHOCTABLE',
    { tinHocId: 't', apDung: false },
    {},
    { tinHocId: 't', vanBangChungChi: null, coSoDaoTao: null, apDung: false },
  ],
  [
    'the whole language beside its id',
    'NGOAINGUTABLE',
    { ngoaiNguId: 'en' },
    { lists: { languages: [{ _id: 'en', tenNgonNgu: 'Tiếng Anh' }] } },
    {
      ngoaiNguId: 'en',
      ngoaiNgu: { _id: 'en', tenNgonNgu: 'Tiếng Anh' },
      khungNangLucNgoaiNguId: null,
      vanBangChungChi: null,
      coSoDaoTao: null,
    },
  ],
  [
    'a country only for a course abroad',
    'QUATRINHDTBDTABLE',
    { quocGiaBoiDuongId: 'jp', kinhPhi: '2,5' },
    { lists: { countries } },
    {
      noiBoiDuong: 'Trong nước',
      quocGiaBoiDuongId: null,
      donViToChuc: null,
      diaDiemToChuc: null,
      khoaBoiDuongTapHuan: null,
      soQuyetDinh: null,
      nguonKinhPhi: null,
      kinhPhi: 2.5,
      chungChi: null,
    },
  ],
  [
    "a step's coefficient, and the review three years after a leap day",
    'DIENBIENLUONGTABLE',
    { ngachLuongId: 'g', bacLuongId: 's1', tuNgay: day },
    { lists: { steps } },
    {
      ngachLuongId: 'g',
      bacLuongId: 's1',
      heSo: 2.34,
      soQuyetDinh: null,
      tuNgay: day.toJSON(),
      mocXetNangLuong: '2027-03-01T05:00:00.000Z',
    },
  ],
  ['no review without a start', 'DIENBIENLUONGTABLE', {}, {}, { soQuyetDinh: null }],
  [
    "a level's value in place of what was typed before",
    'DIENBIENPHUCAPTABLE',
    { loaiPhuCapId: 'a', mucPhuCapId: 'm', heSo: '9' },
    { lists: { types: [withLevels] } },
    { loaiPhuCapId: 'a', loaiPhuCap: withLevels, mucPhuCapId: 'm', heSo: 0.4, phuCapTinhBHXH: true },
  ],
  [
    'the typed value of an allowance without levels, and the rate that it starts with',
    'DIENBIENPHUCAPTANGTHEMTABLE',
    { loaiPhuCapTangThemId: 'b', mucPhuCapTangThemId: 'old', heSo: '1,5' },
    { lists: { types: [{ _id: 'b' }] } },
    { loaiPhuCapTangThemId: 'b', loaiPhuCapTangThem: { _id: 'b' }, heSo: 1.5, mucHuong: 100 },
  ],
  [
    'a phone number with its zero, a year alone, and an address whose older text names the province that was chosen',
    'GIADINHMETABLE',
    {
      hoVaTen: 'An',
      namSinh: '1960',
      soDienThoai: '0912',
      hoKhau: { maTinh: '01', tenTinh: 'Thành phố Hà Nội', soNhaTenDuong: '5 phố Huế, thành phố Hà Nội' },
    },
    {},
    {
      ...emptyRelative,
      ...ofAddress,
      hoVaTen: 'An',
      namSinh: 1960,
      soDienThoai: '0912',
      hoKhauSoNha: '5 phố Huế',
      noiThuongTru: '5 phố Huế, Thành phố Hà Nội',
    },
  ],
  ['all parts of an address that nobody knows', 'GIADINHMETABLE', {}, {}, emptyRelative],
  [
    'marks that nobody ticked as false, and a decision number as it was typed',
    'VITRICHUCDANHTABLE',
    { soQuyetDinh: '12/QĐ-5' },
    {},
    { ...noPosition, soQuyetDinh: '12/QĐ-5' },
  ],
  [
    'texts as they are held',
    'QUATRINHCONGTACTABLE',
    { chucDanh: '', donViCongTac: 'Khoa A' },
    {},
    { chucDanh: '', donViCongTac: 'Khoa A' },
  ],
  [
    'no decision where none was chosen, and no raise that was considered for an award that brings none',
    'KHENTHUONGTABLE',
    { soQuyetDinh: '312/QĐ', hinhThucKhenThuongId: 'f' },
    { narrowed: awardForms },
    {
      soQuyetDinh: '312/QĐ',
      idQuyetDinhKhenThuong: null,
      hinhThucKhenThuongId: 'f',
      anhHuongThoiGianKhenThuong: false,
      daXetDieuChinhTangLuong: null,
      coQuanQuyetDinh: null,
      nguoiKy: null,
      noiDung: null,
      ssoId: '',
    },
  ],
  [
    'the months of a discipline also while they are hidden',
    'KYLUATTABLE',
    { thoiGianDieuChinh: '3', hinhThucKyLuatId: 'f' },
    { narrowed: disciplineForms },
    {
      anhHuongThoiGianKyLuat: false,
      thoiGianDieuChinh: 3,
      hinhThucKyLuatId: 'f',
      daXetDieuChinhTangLuong: true,
      soQuyetDinh: null,
      coQuanQuyetDinh: null,
      nguoiKy: null,
      noiDung: null,
      ssoId: '',
    },
  ],
];

// `toEqual` compares the whole body, so a property that goes out unexpectedly fails the case as
// well.
it.each(cases)('sends %s (%s)', (_, key, values, given, body) => {
  expect(sent(key, values, given)).toEqual(body);
});

// Three digits after a single dot don't settle the reading: '500.000' is five hundred thousand,
// but '1.125' is a little over one.
it.each([
  ['500.000', 500_000],
  ['1.125', 1.125],
  ['1.500.000', 1_500_000],
  ['1.5', 1.5],
  ['2,34', 2.34],
])('reads %s as the value of an allowance', (heSo, value) => {
  expect(sent('DIENBIENPHUCAPTABLE', { heSo })).toMatchObject({ heSo: value });
});

it('reads stored texts by their thousands', () => {
  // The text comes from the stored item here, not from typing, and must still go out as a number.
  expect(sent('DIENBIENKHOANTABLE', {}, {}, { heSo: '200.000' })).toMatchObject({ heSo: 200_000 });
  // The number is there as soon as the form starts, before anything is sent.
  expect(startOf(recordKinds.QUATRINHDTBDTABLE, { kinhPhi: '1.500.000' })).toMatchObject({ kinhPhi: 1_500_000 });
});

it('sends a stored entry as it was when nothing was touched', () => {
  const lists = { types: [{ _id: 'b' }], steps };
  const relative = {
    ...ofAddress,
    hoVaTen: 'An',
    thangSinh: 3,
    nguoiPhuThuoc: true,
    ngayCap: '2020-01-01T00:00:00.000Z',
  };
  expect(sent('GIADINHMETABLE', {}, {}, relative)).toMatchObject(relative);
  // Type 'b' has no levels, so nothing may replace the stored 12.
  expect(sent('DIENBIENPHUCAPTABLE', {}, { lists }, { loaiPhuCapId: 'b', heSo: 12 })).toMatchObject({ heSo: 12 });
  // The record's own 2 months must win over the 6 that are usual for its kind.
  const ownMonths = { thoiGianDieuChinh: 2, hinhThucKyLuat: { anhHuongThoiGianKyLuat: true, thoiGianDieuChinh: 6 } };
  expect(sent('KYLUATTABLE', {}, {}, ownMonths)).toMatchObject({ anhHuongThoiGianKyLuat: true, thoiGianDieuChinh: 2 });
});

/**
 * Has the parts of an address but not the joined text, which must be worked out from them.
 */
const street5 = { hoKhauThanhPhoMa: '01', hoKhauThanhPhoTen: 'Thành phố Hà Nội', hoKhauSoNha: '5 phố Huế' };

it.each<[string, RecordKey, AnyRecord, Given, AnyRecord]>([
  [
    'a coefficient and a review',
    'DIENBIENLUONGTABLE',
    { bacLuongId: 's1', tuNgay: '2024-03-01T05:00:00.000Z' },
    { lists: { steps } },
    { heSo: 2.34, mocXetNangLuong: new Date('2027-03-01T05:00:00.000Z') },
  ],
  [
    'the effect of an award',
    'KHENTHUONGTABLE',
    { hinhThucKhenThuongId: 'f' },
    { narrowed: [{ _id: 'f', anhHuongThoiGianKhenThuong: true }] },
    { anhHuongThoiGianKhenThuong: true, daXetDieuChinhTangLuong: true },
  ],
  [
    'whether an allowance counts for insurance',
    'DIENBIENPHUCAPTABLE',
    { loaiPhuCapId: 'a' },
    { lists: { types: [withLevels] } },
    { phuCapTinhBHXH: true },
  ],
  ['an address', 'GIADINHMETABLE', street5, {}, { noiThuongTru: '5 phố Huế, Thành phố Hà Nội' }],
])('works out what a stored entry lacks, and only that: %s (%s)', (_, key, stored, given, workedOut) => {
  const kind = recordKinds[key];
  // The starting values serve both as the baseline and as the current values, which is what an
  // untouched form amounts to.
  const untouched = (item: AnyRecord) => edited(kind, item, startOf(kind, item), contextOf(startOf(kind, item), given));
  expect(untouched(stored)).toMatchObject(workedOut);
  // Now each property that was worked out is stored already, as the text 'own'. It must come back
  // as it is, though it is no number or date, which shows that a stored value isn't worked out
  // anew.
  const own = { ...stored, ...Object.fromEntries(Object.keys(workedOut).map((name) => [name, 'own'])) };
  expect(untouched(own)).toMatchObject(own);
});

/** What a form holds after each of these answers, which other fields follow. */
function heldAfter(key: RecordKey, item: AnyRecord, given: Given, ...answers: AnyRecord[]) {
  const start = startOf(recordKinds[key], item);
  // Made from the starting values, because a value that was let go can return to them: the
  // allowance goes from 12 to undefined and back to 12.
  const changesIn = dependentsOf(start);
  // Repeats until no field changes any more, since one change can bring about another. Two fields
  // that kept changing each other would make this recurse without end.
  const settle = (values: AnyRecord): AnyRecord => {
    // The fields are worked out anew in each round, as the changed values may add, remove or alter
    // some.
    const changes = changesIn(fieldsOf(recordKinds[key], contextOf(values, given)), values);
    return Object.keys(changes).length ? settle({ ...values, ...changes }) : values;
  };
  let held = start;
  // `held` is carried from one answer to the next, so the order counts. The result has one
  // snapshot for each answer.
  return answers.map((answer) => (held = settle({ ...held, ...answer })));
}

const kindsOfAllowance = { types: [{ _id: 'b' }, { _id: 'c' }] };
const positions = [
  { _id: 'p', donViId: 'b' },
  { _id: 'q', donViId: 'b' },
];
/**
 * Kind 'l' has no months. The stored kind 'h' of `own` is missing from both, so going back to it
 * can't take its values from here.
 */
const disciplines = [
  { _id: 'k', anhHuongThoiGianKyLuat: true, thoiGianDieuChinh: 3 },
  { _id: 'l', anhHuongThoiGianKyLuat: false },
];
const own = { hinhThucKyLuatId: 'h', anhHuongThoiGianKyLuat: true, thoiGianDieuChinh: 2 };

// Each pair is an answer and what must be held after it, on top of the earlier answers. For the
// birth, April has no 31st, so the day becomes undefined and returns with March. A 7 chosen
// meanwhile stays, and so does null, which means that the day was emptied on purpose.
it.each<[string, RecordKey, AnyRecord, Given, [AnyRecord, AnyRecord][]]>([
  [
    'the value of an allowance, also where its type has no levels any more',
    'DIENBIENPHUCAPTABLE',
    { loaiPhuCapId: 'b', mucPhuCapId: 'old', heSo: 12 },
    { lists: kindsOfAllowance },
    [
      [{}, { heSo: 12 }],
      [{ loaiPhuCapId: 'c' }, { heSo: undefined }],
      [{ heSo: '5' }, { heSo: '5' }],
      [{ loaiPhuCapId: 'b' }, { heSo: 12 }],
    ],
  ],
  [
    'the day of a birth, unless another one was chosen meanwhile or none',
    'GIADINHMETABLE',
    { namSinh: 1990, thangSinh: 3, ngaySinh: 31 },
    {},
    [
      [{ thangSinh: 4 }, { ngaySinh: undefined }],
      [{ thangSinh: 3 }, { ngaySinh: 31 }],
      [{ thangSinh: 4 }, { ngaySinh: undefined }],
      [{ ngaySinh: 7 }, { ngaySinh: 7 }],
      [{ thangSinh: 3 }, { ngaySinh: 7 }],
      [{ thangSinh: 5 }, { ngaySinh: 7 }],
      [{ ngaySinh: null }, { ngaySinh: null }],
      [{ thangSinh: 3 }, { ngaySinh: null }],
      [{ ngaySinh: 31 }, { ngaySinh: 31 }],
      [{ thangSinh: 4 }, { ngaySinh: undefined }],
      [{ ngaySinh: 7 }, { ngaySinh: 7 }],
      [{ ngaySinh: null }, { ngaySinh: null }],
      [{ thangSinh: 3 }, { ngaySinh: null }],
    ],
  ],
  [
    'a position that its unit has no longer',
    'VITRICHUCDANHTABLE',
    { donViId: 'a', donViViTriId: 'gone' },
    { lists: { positions } },
    [
      [{ donViId: 'b' }, { donViViTriId: undefined }],
      [{ donViViTriId: 'p' }, { donViViTriId: 'p' }],
      [{ donViId: 'a' }, { donViViTriId: 'gone' }],
    ],
  ],
  [
    'a position while nobody knows what the new unit has',
    'VITRICHUCDANHTABLE',
    { donViId: 'a', donViViTriId: 'gone' },
    {},
    [
      [{ donViId: 'b' }, { donViViTriId: undefined }],
      [{ donViId: 'a' }, { donViViTriId: 'gone' }],
    ],
  ],
  [
    'what a discipline does to the next raise, as is usual for its kind unless somebody has said otherwise',
    'KYLUATTABLE',
    own,
    { narrowed: disciplines },
    [
      [{ hinhThucKyLuatId: 'l' }, { anhHuongThoiGianKyLuat: false }],
      [{ hinhThucKyLuatId: 'k' }, { anhHuongThoiGianKyLuat: true, thoiGianDieuChinh: 3 }],
      [{ thoiGianDieuChinh: '4' }, { thoiGianDieuChinh: '4' }],
      [{ hinhThucKyLuatId: 'h' }, own],
    ],
  ],
])('lets go and come back with the answer that decides it: %s (%s)', (_, key, item, given, steps) => {
  const held = heldAfter(key, item, given, ...steps.map(([answer]) => answer));
  // Compares snapshot by snapshot, so the expected values have to stand in the order of the
  // answers.
  expect(held).toMatchObject(steps.map(([, expected]) => expected));
});

it.each<[string, RecordKey, AnyRecord, AnyRecord, Given]>([
  [
    'a day that is picked again, and the review that the university has set otherwise',
    'DIENBIENLUONGTABLE',
    { bacLuongId: 's1', tuNgay: '2024-03-01T00:00:00.000Z', mocXetNangLuong: '2026-03-01T00:00:00.000Z' },
    { tuNgay: new Date('2024-03-01T00:00:09.000Z') },
    { lists: { steps } },
  ],
  ['a letter that is removed again', 'QUATRINHCONGTACTABLE', { donViCongTac: 'Khoa A' }, { chucDanh: '' }, {}],
  ['a number that is typed again', 'HOCHAMTABLE', { nam: 2009 }, { nam: '2009' }, {}],
])('sends what is stored for %s (%s)', (_, key, stored, again, given) => {
  const kind = recordKinds[key];
  const start = startOf(kind, stored);
  // `start` stays the baseline while the values change, so `edited` can tell a real change from
  // the same value given again, such as '2009' for 2009 or the same day nine seconds later.
  const sentWith = (values: AnyRecord) => edited(kind, stored, start, contextOf({ ...start, ...values }, given));
  expect(sentWith(again)).toMatchObject(stored);
  // The rest of the body must also be the same as for an untouched entry, not just the stored
  // properties.
  expect(sentWith(again)).toEqual(sentWith({}));
});

it('leaves the months of a discipline empty once they were emptied', () => {
  // The record has its own effect but no months, so the 6 of its kind must not fill the gap. In
  // the next test both are missing, and there the kind's values do count.
  const stored = { anhHuongThoiGianKyLuat: true, hinhThucKyLuat: { thoiGianDieuChinh: 6 } };
  expect(startOf(recordKinds.KYLUATTABLE, stored)).toMatchObject({ thoiGianDieuChinh: undefined });
});

it('sends both values of a discipline as they are shown, where the record had neither', () => {
  const kind = recordKinds.KYLUATTABLE;
  const stored = { hinhThucKyLuat: { anhHuongThoiGianKyLuat: true, thoiGianDieuChinh: 6 } };
  const start = startOf(kind, stored);
  const after = (typed: AnyRecord) => edited(kind, stored, start, contextOf({ ...start, ...typed }));
  expect(after({})).toMatchObject({ anhHuongThoiGianKyLuat: true, thoiGianDieuChinh: 6 });
  expect(after({ thoiGianDieuChinh: '5' })).toMatchObject({ anhHuongThoiGianKyLuat: true, thoiGianDieuChinh: 5 });
  // Unticking the effect doesn't take the months away: the 6 that came from the kind still goes
  // out.
  expect(after({ anhHuongThoiGianKyLuat: false })).toMatchObject({
    anhHuongThoiGianKyLuat: false,
    thoiGianDieuChinh: 6,
  });
});

const sixMonths = { anhHuongThoiGianKyLuat: true, thoiGianDieuChinh: 6 };
/**
 * The rows are found by their labels, so these texts have to match the Vietnamese translations
 * exactly.
 */
const street = 'Địa chỉ cụ thể';
const months = 'Thời gian điều chỉnh lương trước thời hạn (Tháng)';
const delaysRaise = 'Ảnh hưởng đến thời gian điều chỉnh lương';

// The first case has false and 0 on purpose: they are values of the record itself, and must not
// give way to the true and 6 of its kind.
it.each<[string, RecordKey, AnyRecord, AnyRecord]>([
  [
    'what a discipline itself does to the next raise',
    'KYLUATTABLE',
    { anhHuongThoiGianKyLuat: false, thoiGianDieuChinh: 0, hinhThucKyLuat: sixMonths },
    { [delaysRaise]: '❌', [months]: 0 },
  ],
  [
    'what its kind usually does, where it says nothing',
    'KYLUATTABLE',
    { hinhThucKyLuat: sixMonths },
    { [delaysRaise]: '✅', [months]: 6 },
  ],
  ['an older address', 'GIADINHMETABLE', { noiThuongTru: '5 phố Huế, Hà Nội' }, { [street]: '5 phố Huế, Hà Nội' }],
  [
    'no older address beside a newer one',
    'GIADINHMETABLE',
    { noiThuongTru: 'Thành phố Hà Nội', hoKhauThanhPhoMa: '01', hoKhauThanhPhoTen: 'Thành phố Hà Nội' },
    { [street]: undefined, 'Tỉnh/Thành phố': 'Thành phố Hà Nội' },
  ],
])('tells of %s (%s)', (_, key, record, rows) => {
  // Rows that don't apply are `false` and have no label to read.
  const details = recordKinds[key].details(record).filter((detail) => !!detail);
  expect(Object.fromEntries(details.map(({ label, value }) => [label, value]))).toMatchObject(rows);
});
