/*
 * Describes the records of a person who benefits from a policy: the group, the period, a note and
 * a file. The groups are a fixed list in this module, so the form's fields depend neither on
 * loaded lists nor on other values.
 */
import { textOptions } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { policyBenefits } from '@/network/calls/personnelHistory';

import { day, fromDate, toDate, urlFileUpload } from '../parts';
import { recordKind } from '../recordKind';

/**
 * The record keeps the text of a group, not an id, and the column and the details print it as
 * stored. Rewording an entry here therefore leaves existing records with the old text.
 */
const groups = [
  'Anh hùng lực lượng vũ trang',
  'Anh hùng lao động',
  'Thương binh',
  'Con của liệt sỹ',
  'Con của thương binh',
  'Con của bệnh binh',
  'Con của người hưởng chính sách',
];

const title = translate('hoSoNhanSu:doiTuongChinhSach');

export const policyBeneficiary = recordKind({
  title,
  calls: policyBenefits,

  columns: [
    { title: translate('hoSoNhanSu:doiTuong'), width: 123, cell: ({ doiTuongChinhSach }) => doiTuongChinhSach },
    { title: translate('hoSoNhanSu:batDau'), width: 110, cell: ({ tuNgay }) => day(tuNgay) },
    { title: translate('hoSoNhanSu:ketThuc'), width: 110, cell: ({ denNgay }) => day(denNgay) },
  ],
  details: (benefit) => [
    { label: title, value: benefit.doiTuongChinhSach },
    { label: translate('tavlo:FromDate'), value: day(benefit.tuNgay) },
    { label: translate('tavlo:ToDate'), value: day(benefit.denNgay) },
    { label: translate('tavlo:Note'), value: benefit.ghiChu },
    { label: translate('hoSoNhanSu:fileDinhKem'), link: benefit.urlFileUpload },
  ],

  fields: () => [
    { as: 'select', name: 'doiTuongChinhSach', label: title, options: textOptions(groups), required: true },
    fromDate,
    toDate,
    { as: 'area', name: 'ghiChu', label: translate('tavlo:Note') },
    urlFileUpload,
  ],
});
