/*
 * Checks how form values turn into declarations and files, and which declaration a step of a
 * request shows. The cases centre on values that are easily lost or misread: false and 0, codes
 * shared by several fields, and answers kept from an earlier step.
 */
import { EKieuDuLieu } from '@/core/constants/formFields';
import type { FormFieldConfig } from '@/network/records/forms';

import { declarationOf, declared, declaredWithDates, filesOf } from './values';

const fields: FormFieldConfig[] = [
  { ma: 'co', kieuDuLieu: EKieuDuLieu.BOOLEAN },
  { ma: 'so', kieuDuLieu: EKieuDuLieu.NUMBER },
  { ma: 'ngay', kieuDuLieu: EKieuDuLieu.DATE },
  { ma: 'thang', kieuDuLieu: EKieuDuLieu.MONTH },
  { ma: 'trong', kieuDuLieu: EKieuDuLieu.DATE },
];

// `boPhanId` stays out because no field has that code, and `trong` because it holds nothing, so
// neither gets an entry or a date text.
it('declares what the fields hold, false and 0 too, and for requests the dates as text', () => {
  const month = '2025-03-01T07:00:00.000Z';
  // Months count from 0 here, so this is 4 March, expected as 04/03/2025. The month value is an
  // ISO string instead, so both forms of a date are covered.
  const day = new Date(2025, 2, 4, 8);
  const values = { co: false, so: 0, ngay: day, thang: month, boPhanId: 'không phải ô của đơn' };
  const plain = { co: { value: false }, so: { value: 0 }, ngay: { value: day }, thang: { value: month } };
  expect(declared(fields, values)).toEqual(plain);
  const texts = { ngayDate: { value: '04/03/2025' }, thangDate: { value: '03/2025' } };
  expect(declaredWithDates(fields, values)).toEqual({ ...plain, ...texts });
});

it('takes an answer for what the field is that shows, not another one with its code', () => {
  const noi = (kieuDuLieu: FormFieldConfig['kieuDuLieu'], giaTriLienQuan: string) => ({
    ma: 'noi',
    kieuDuLieu,
    truongThongTinLienQuan: 'lyDo',
    giaTriLienQuan,
  });
  const shared = [noi(EKieuDuLieu.FILE, 'ốm'), noi(EKieuDuLieu.DATE, 'cưới'), noi(EKieuDuLieu.TEXT, 'khác')];
  // With this reason only the text field shows, so 2026 must be neither listed as a file nor given
  // a `noiDate` text.
  const values = { lyDo: 'khác', noi: '2026' };
  expect(filesOf(shared, values)).toEqual({});
  expect(declaredWithDates(shared, values)).toEqual({ noi: { value: '2026' } });
});

it('reads what was declared at a step back then, and goes on from what holds now', () => {
  const at = (value: string) => ({ ten: { value } });
  const request = {
    _id: '1',
    quyTrinhId: 'q',
    quyTrinh: { _id: 'q', danhSachFormKhaiBao: [{ ma: 'don', cauHinhLoaiHinh: fields }] },
    danhSachKhaiBao: [
      {
        ma: 'don',
        thongTinKhaiBao: at('bây giờ'),
        danhSachKhaiBaoArchive: [{ maBuoc: 'b1', thongTinKhaiBao: at('khi đó') }],
      },
    ],
  };
  const step = { maFormKhaiBao: 'don' };
  expect(declarationOf(request, { ma: 'b1', ...step }, true)).toEqual({ hasForm: true, fields, values: at('khi đó') });
  expect(declarationOf(request, { ma: 'b1', ...step }, false)).toEqual({
    hasForm: true,
    fields,
    values: at('bây giờ'),
  });
  // Nothing was kept for step b2, so even a step that is only read falls back to the current
  // values.
  expect(declarationOf(request, { ma: 'b2', ...step }, true)).toEqual({ hasForm: true, fields, values: at('bây giờ') });
  expect(declarationOf(request, { ma: 'b3', maFormKhaiBao: 'khác' }, true)).toEqual({
    hasForm: false,
    fields: [],
    values: {},
  });
});
