/*
 * Describes the history of places of work to the shared table, details and form. What it shows is
 * in the record itself, so it needs no catalogues, no wrapped calls and no values worked out from
 * others.
 */
import { textOptions } from '@/core/constants/options';
import { LOAI_QUYET_DINH_TCNS } from '@/core/constants/personnel';
import { translate } from '@/core/i18n/translate';
import { workHistory } from '@/network/calls/personnelHistory';

import { day, fileDinhKem } from '../parts';
import { recordKind } from '../recordKind';

/**
 * The calls go in unchanged, as no name has to be looked up. The widths make 123 + 110 + 110 =
 * 343.
 */
export const workPlace = recordKind({
  title: translate('hoSoNhanSu:quaTrinhCongTac'),
  calls: workHistory,

  columns: [
    { title: translate('hoSoNhanSu:donViCongTac'), width: 123, cell: ({ donViCongTac }) => donViCongTac },
    { title: translate('tavlo:FromDate'), width: 110, cell: ({ tuThagNam }) => day(tuThagNam) },
    { title: translate('tavlo:ToDate'), width: 110, cell: ({ denThangNam }) => day(denThangNam) },
  ],
  // No row depends on another value, so none is `false` here. The file goes into `link` instead of
  // `value`, which makes its row open it.
  details: (work) => [
    { label: translate('hoSoNhanSu:loaiQuyetDinh'), value: work.loaiQuyetDinh },
    { label: translate('hoSoNhanSu:donViCongTac'), value: work.donViCongTac },
    { label: translate('hoSoNhanSu:chucDanh'), value: work.chucDanh },
    { label: translate('hoSoNhanSu:chucVu'), value: work.chucVu },
    { label: translate('tavlo:FromDate'), value: day(work.tuThagNam) },
    { label: translate('tavlo:ToDate'), value: day(work.denThangNam) },
    { label: translate('hoSoNhanSu:noiDung'), value: work.noiDung },
    { label: translate('hoSoNhanSu:fileDinhKem'), link: work.fileDinhKem },
  ],

  // The same fields whatever the values are. With `asHeld` an emptied text goes out as '' and not
  // as null, and one that was never filled in is left out.
  fields: () => [
    {
      as: 'select',
      name: 'loaiQuyetDinh',
      label: translate('tavlo:Type_of_decision'),
      options: textOptions(LOAI_QUYET_DINH_TCNS),
      required: true,
    },
    { as: 'date', name: 'tuThagNam', label: translate('tavlo:From_month_year'), required: true },
    { as: 'date', name: 'denThangNam', label: translate('tavlo:To_month_year') },
    { as: 'text', name: 'donViCongTac', label: translate('tavlo:Place_of_work'), required: true },
    { as: 'text', name: 'chucDanh', label: translate('hoSoNhanSu:chucDanh'), sends: 'asHeld' },
    { as: 'text', name: 'chucVu', label: translate('tavlo:Position_of_work'), sends: 'asHeld' },
    { as: 'area', name: 'noiDung', label: translate('tavlo:Content'), sends: 'asHeld' },
    fileDinhKem,
  ],
});
