/*
 * Describes defence and security training: its calls, the table's columns, the detail lines and
 * the form. It loads no lists and derives no values, so what the form holds comes from its own
 * fields, some of them shared with other kinds through parts.
 */
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import { defenceTrainings } from '@/network/calls/personnelHistory';

import { day, endDate, fileDinhKem, startDate } from '../parts';
import { recordKind } from '../recordKind';

/**
 * Used twice, as the table's title and as the heading of the first column, which shows the place
 * of training.
 */
const tableTitle = translate('hoSoNhanSu:quocPhonghAnNinh');

export const defenceTraining = recordKind({
  title: 'Bồi dưỡng quốc phòng an ninh',
  tableTitle,
  calls: defenceTrainings,

  columns: [
    { title: tableTitle, width: 123, cell: ({ coSoDaoTao }) => coSoDaoTao },
    { title: translate('hoSoNhanSu:batDau'), width: 120, cell: ({ thoiGianBatDau }) => formatDate(thoiGianBatDau) },
    { title: translate('hoSoNhanSu:ketThuc'), width: 100, cell: ({ thoiGianKetThuc }) => formatDate(thoiGianKetThuc) },
  ],
  details: (training) => [
    { label: translate('hoSoNhanSu:tuNgay'), value: day(training.thoiGianBatDau) },
    { label: translate('hoSoNhanSu:denNgay'), value: day(training.thoiGianKetThuc) },
    { label: translate('hoSoNhanSu:vanBangChungChi'), value: training.vanBangChungChi },
    { label: translate('hoSoNhanSu:coSoDaoTao'), value: training.coSoDaoTao },
    { label: translate('hoSoNhanSu:fileDinhKem'), link: training.fileDinhKem },
  ],

  // The shared date fields are used as they come. Changing them in parts would affect other kinds
  // too, so a difference for this form belongs in a copy here.
  fields: () => [
    startDate,
    endDate,
    { as: 'text', name: 'vanBangChungChi', label: translate('hoSoNhanSu:vanBangChungChi') },
    { as: 'text', name: 'coSoDaoTao', label: translate('hoSoNhanSu:coSoDaoTao'), required: true },
    fileDinhKem,
  ],
});
