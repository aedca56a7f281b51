/*
 * Checks the conversion between a stored declaration, the values that the form holds and the body
 * that is sent, without a screen or network. Most cases open a stored work with `startValues` or
 * `answersOf` and compare what comes out, or what `declarationOf` makes of it again. They pin down
 * the cases that are easily lost on the way: 0, an unstored "no", null, shares from another year
 * and evidence that is no longer needed.
 */
import { withChanges } from '@/common/components/save/withChanges';
import { EKieuDuLieu, ELoaiThoiGianThucHien } from '@/core/constants/formFields';
import type { ResearchDeclaration } from '@/network/records/research';

import { answersOf, declarationOf, editOf, evidenceOf, startValues } from './declaration';

const type = {
  _id: 'book',
  loaiThoiGianThucHien: ELoaiThoiGianThucHien.NAM,
  cauHinhLoaiHinh: [
    ...['ten', 'isbn', 'soTrang'].map((ma) => ({ ma, kieuDuLieu: EKieuDuLieu.TEXT })),
    { ma: 'coISBN', kieuDuLieu: EKieuDuLieu.BOOLEAN },
  ],
};
/**
 * A conversion request of one year that gave member "a" these hours.
 */
const requestOf = (namHocId: string, tongGio: number) => ({
  namHocId,
  danhSachKetQuaTinhGioThanhVien: [{ ssoId: 'a', tongGio }],
  danhSachMinhChung: [],
});
/**
 * `loai` has to be the one for outsiders: the member has no `maDinhDanh`, and `startValues` sets
 * `loai` anew from that.
 */
const work: ResearchDeclaration = {
  _id: 'w',
  loaiHinhNckhId: 'book',
  dotId: 'new',
  thongTinKhaiBao: [
    { ma: 'ten', value: 'Cơ sở dữ liệu' },
    { ma: 'soTrang', value: 0 },
  ],
  soLuongThanhVien: 1,
  danhSachThanhVien: [{ ssoId: 'a', loai: 'Người ngoài Học viện', tongGio: 8, tongDiem: 1 }],
  danhSachMinhChung: [],
  thongTinThoiGian: { loaiThoiGianThucHien: ELoaiThoiGianThucHien.NAM, start: '2024-01-01', end: '2025-01-01' },
};

// `isbn` has no value and `coISBN` opens as false, so both are left out again, while `soTrang`
// keeps its 0. `toEqual` ignores keys that are undefined, such as `timeline`.
it('sends back what was stored, also 0 but no "no", where nothing was touched', () => {
  const { _id, ...sent } = work;
  expect(declarationOf(type, 'new', startValues(type, work, 'new'))).toEqual(sent);
});

it('takes a stored "yes" out where it was changed to "no", also when somebody else has changed the title', () => {
  const withTitle = (value: string) => ({
    ...work,
    thongTinKhaiBao: [
      { ma: 'ten', value },
      { ma: 'coISBN', value: true },
    ],
  });
  const opened = withTitle('Cơ sở dữ liệu');
  const { bodyOf, together } = editOf(type, 'new', opened);
  const typed = { ...opened, ...declarationOf(type, 'new', { ...startValues(type, opened, 'new'), coISBN: false }) };
  // The arguments are the work as it is now, as it was opened and as it was typed. The title
  // differs just in the first and the answer just in the last, so both changes must come through.
  const sent = withChanges(bodyOf(withTitle('Dữ liệu lớn')), bodyOf(opened), typed, together);
  expect(sent.thongTinKhaiBao).toEqual([{ ma: 'ten', value: 'Dữ liệu lớn' }]);
});

// In the work's own year, 8 typed hours win over the 3 counted, but 0 or nothing gives way to "3".
// In the other year the 2.5 counted there wins even over 8. Counted shares come as strings, typed
// ones as they were.
it('starts with what was declared, and in another year with what that gave a member', () => {
  const startIn = (year: string, tongGio?: number) =>
    startValues(
      type,
      {
        ...work,
        danhSachThanhVien: [{ ssoId: 'a', tongGio }],
        danhSachYeuCauQuyDoiGio: [requestOf('new', 3), requestOf('other', 2.5)],
      },
      year,
    ).danhSachThanhVien?.[0]?.tongGio;
  expect(startIn('new', 8)).toBe(8);
  expect(startIn('new', 0)).toBe('3');
  expect(startIn('new')).toBe('3');
  expect(startIn('other', 8)).toBe('2.5');
});

it('sends evidence only while it is asked for, or while the number of members is as it was', () => {
  const values = { danhSachMinhChung: [{ url: 'a.pdf' }] };
  const sent = (soLuongThanhVien: string, before?: number) =>
    evidenceOf(type, { ...values, soLuongThanhVien }, before ? { ...work, soLuongThanhVien: before } : undefined)
      .length;
  // In turn: two members need evidence; one doesn't, and the number has changed from 2; one
  // doesn't, but the number is unchanged; one doesn't, and nothing is stored.
  expect([sent('2', 3), sent('1', 2), sent('1', 1), sent('1')]).toEqual([1, 0, 1, 0]);
});

// `coISBN` counts as "no", so `coMaVach`, which needs a "yes", was never asked and must get no
// answer at all.
it('takes a question that was asked and has no stored answer as "no"', () => {
  const { BOOLEAN, TEXT } = EKieuDuLieu;
  const under = (ma: string, wanted: boolean) => ({ truongThongTinLienQuan: ma, giaTriLienQuan: wanted });
  const cauHinhLoaiHinh = [
    { ma: 'coISBN', kieuDuLieu: BOOLEAN },
    { ma: 'lyDo', kieuDuLieu: TEXT, ...under('coISBN', false) },
    { ma: 'coMaVach', kieuDuLieu: BOOLEAN, ...under('coISBN', true) },
  ];
  const stored = [{ ma: 'lyDo', value: 'Lưu hành nội bộ' }];
  const answers = answersOf({ ...type, cauHinhLoaiHinh }, { ...work, thongTinKhaiBao: stored });
  expect(answers).toEqual({ coISBN: false, lyDo: 'Lưu hành nội bộ' });
});

// Each pass over the list answers one more question here: `coISBN`, then `coISSN`, then `coDOI`.
// Three questions in the worst order thus need three passes.
it('takes a question as "no" that stands before those whose "no" makes it appear', () => {
  const question = (ma: string, controller?: string) => ({
    ma,
    kieuDuLieu: EKieuDuLieu.BOOLEAN,
    ...(controller && { truongThongTinLienQuan: controller, giaTriLienQuan: false }),
  });
  const cauHinhLoaiHinh = [question('coDOI', 'coISSN'), question('coISSN', 'coISBN'), question('coISBN')];
  const answers = answersOf({ ...type, cauHinhLoaiHinh }, { ...work, thongTinKhaiBao: [] });
  expect(answers).toEqual({ coISBN: false, coISSN: false, coDOI: false });
});

// Null needs its own case because a default in destructuring replaces undefined only, whereas `??`
// and `?.` cover both.
it('opens a work that holds null for what it lacks', () => {
  const none = null as unknown as undefined;
  const bare = { _id: 'w', thongTinKhaiBao: none, thongTinThoiGian: none, danhSachThanhVien: none };
  expect(declarationOf(type, 'new', startValues(type, bare))).toMatchObject({
    thongTinKhaiBao: [],
    danhSachThanhVien: [],
  });
});
