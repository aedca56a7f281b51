/*
 * Describes the salary records of a person's history. The form leads from the grade to its steps
 * and from the step to `heSo`, which is shown instead of typed in. The date of the next review is
 * likewise derived, by `nextReview` from the start date. `follows` names the field behind each of
 * these two values, so it has to change together with the way they are worked out.
 */
import { textOptions } from '@/core/constants/options';
import { LOAI_LUONG_TCNS } from '@/core/constants/personnel';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { readDate } from '@/core/utils/dateText';
import { getBacLuong, ngachLuong } from '@/network/calls/personnelCatalogues';
import { salaries } from '@/network/calls/personnelHistory';

import { numberIn } from '../../fields/description';
import { choicesIn, day, decimal, fileDinhKem, fromDate, namesOf, toDate, withId } from '../parts';
import { recordKind } from '../recordKind';

/**
 * Calendar years, added to the start date of the salary.
 */
const YEARS_TO_NEXT_REVIEW = 3;

function nextReview(from: unknown) {
  // The cast is for the compiler alone: a form value is `unknown`, and nothing is checked at this
  // point.
  const date = readDate(from as string | Date | undefined);
  // Without a readable date this is skipped and the function returns what `readDate` gave.
  // `setFullYear` changes `date` itself and returns a number, so the object is what must be
  // returned. 15 March 2021 becomes 15 March 2024, but 29 February 2020 becomes 1 March 2023,
  // since 2023 has no such day.
  date?.setFullYear(date.getFullYear() + YEARS_TO_NEXT_REVIEW);
  return date;
}

export const salary = recordKind({
  title: translate('hoSoNhanSu:dienBienLuong'),
  calls: salaries,

  columns: [
    { title: translate('hoSoNhanSu:ngachLuong'), width: 123, cell: ({ ngachLuong }) => ngachLuong?.ten },
    { title: translate('hoSoNhanSu:bacLuong'), width: 100, cell: ({ bacLuong }) => bacLuong?.bacLuong },
    { title: translate('hoSoNhanSu:heSo'), width: 120, cell: ({ heSo }) => decimal(heSo) },
  ],
  // A `heSo` or `phanTramHuong` of 0 counts as not given, and the check before the template keeps
  // a lone "%" from showing. `phuCapVuotKhung` is formatted without such a check.
  details: (salary) => [
    { label: translate('hoSoNhanSu:loaiLuong'), value: salary.loaiLuong },
    { label: translate('hoSoNhanSu:ngachLuong'), value: salary.ngachLuong?.ten },
    { label: translate('hoSoNhanSu:bacLuong'), value: salary.bacLuong?.bacLuong },
    { label: translate('hoSoNhanSu:heSo'), value: decimal(salary.heSo || undefined) },
    {
      label: translate('hoSoNhanSu:phanTramHuong'),
      value: salary.phanTramHuong ? `${decimal(salary.phanTramHuong)}%` : undefined,
    },
    { label: translate('hoSoNhanSu:phuCapVuotKhung'), value: decimal(salary.phuCapVuotKhung) },
    { label: translate('tavlo:FromDate'), value: day(salary.tuNgay) },
    { label: translate('tavlo:ToDate'), value: day(salary.denNgay) },
    { label: translate('hoSoNhanSu:soQuyetDinh'), value: salary.soQuyetDinh },
    { label: translate('hoSoNhanSu:mocXetNangLuong'), value: day(salary.mocXetNangLuong) },
    { label: translate('hoSoNhanSu:ngayQuyetDinh'), value: day(salary.ngayQuyetDinh) },
    { label: translate('hoSoNhanSu:fileDinhKem'), link: salary.fileDinhKem },
  ],

  lists: { grades: ngachLuong, steps: getBacLuong },
  follows: { heSo: ['bacLuongId'], mocXetNangLuong: ['tuNgay'] },
  // The loaded steps aren't limited to one grade, so they are filtered by the chosen
  // `ngachLuongId`, and another grade needs no new call. While they are missing, `choicesIn` gets
  // undefined, which differs from the empty list of a grade without steps. `heSo` is looked up by
  // the step's id in the unfiltered list. The review date is worked out again from the current
  // `tuNgay` each time the fields are built.
  fields: ({ values, lists }) => [
    {
      as: 'select',
      name: 'loaiLuong',
      label: translate('hoSoNhanSu:loaiLuong'),
      options: textOptions(LOAI_LUONG_TCNS),
      required: true,
    },
    {
      as: 'select',
      name: 'ngachLuongId',
      label: translate('hoSoNhanSu:ngachLuong'),
      options: namesOf(lists.grades),
      required: true,
    },
    {
      as: 'select',
      name: 'bacLuongId',
      label: translate('hoSoNhanSu:bacLuong'),
      of: ['ngachLuongId'],
      options: choicesIn(
        lists.steps?.filter(({ ngachLuongId }) => ngachLuongId === values.ngachLuongId),
        'bacLuong',
        '_id',
      ),
      required: true,
    },
    {
      as: 'shown',
      name: 'heSo',
      label: translate('hoSoNhanSu:heSo'),
      value: numberIn(withId(lists.steps, values.bacLuongId)?.heSo),
    },
    { as: 'number', name: 'phanTramHuong', label: translate('hoSoNhanSu:phanTramHuong'), kind: EKieuDuLieu.DECIMAL },
    {
      as: 'number',
      name: 'phuCapVuotKhung',
      label: translate('hoSoNhanSu:phuCapVuotKhung'),
      kind: EKieuDuLieu.DECIMAL,
    },
    fromDate,
    toDate,
    { as: 'text', name: 'soQuyetDinh', label: translate('hoSoNhanSu:soQuyetDinh') },
    {
      as: 'shown',
      name: 'mocXetNangLuong',
      label: translate('hoSoNhanSu:mocXetNangLuong'),
      value: nextReview(values.tuNgay),
      isDate: true,
    },
    { as: 'date', name: 'ngayQuyetDinh', label: translate('hoSoNhanSu:ngayQuyetDinh') },
    fileDinhKem,
  ],
});
