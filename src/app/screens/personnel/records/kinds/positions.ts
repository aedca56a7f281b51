/*
 * Builds two kinds of record about a person's positions, held and planned, from one description
 * that varies with `isHeld`. The unit chosen in the form decides which positions are offered,
 * since `positionChoices` gets its id along with the loaded list. Planned positions go without the
 * marks for the main unit and department, in the details as well as in the form.
 */
import { textOptions } from '@/core/constants/options';
import { LOAI_QUYET_DINH_TCNS } from '@/core/constants/personnel';
import { translate } from '@/core/i18n/translate';
import { tick } from '@/core/utils/text';
import { plannedPositions, positions } from '@/network/calls/personnelHistory';
import { donViNhanSu, donViViTri } from '@/network/calls/staff';
import type { PositionRecord } from '@/network/records/personnelHistory';

import { day, positionChoices, unitChoices, urlFileUpload } from '../parts';
import { type Collection, recordKind } from '../recordKind';

type Options = {
  title: string;
  /**
   * Goes to `recordKind` with the rest; of the two kinds, only held positions set it.
   */
  tableTitle?: string;
  calls: Collection<PositionRecord>;
  /** Positions that are held, not planned. Only these can be marked as belonging to the main unit or department. */
  isHeld: boolean;
};

/**
 * `isHeld` is taken out here because it only steers this description. The other options go to
 * `recordKind` unchanged.
 */
const positionKind = ({ isHeld, ...kind }: Options) =>
  recordKind({
    ...kind,

    columns: [
      { title: translate('tavlo:Position_title'), width: 123, cell: ({ donViViTri }) => donViViTri?.tenChucVu },
      { title: translate('hoSoNhanSu:donVi'), width: 110, cell: ({ donVi }) => donVi?.ten },
      { title: translate('hoSoNhanSu:hieuLucTuNgay'), width: 110, cell: ({ hieuLucTuNgay }) => day(hieuLucTuNgay) },
    ],
    // For a planned position the two `isHeld &&` entries are `false`, not absent, so whatever
    // walks through this array has to skip `false`. The same goes for the array of fields.
    details: (position) => [
      { label: translate('hoSoNhanSu:donVi'), value: position.donVi?.ten },
      { label: translate('hoSoNhanSu:donViViTri'), value: position.donViViTri?.tenChucVu },
      { label: translate('hoSoNhanSu:loaiQuyetDinh'), value: position.loaiQuyetDinh },
      { label: translate('hoSoNhanSu:ngayQuyetDinh'), value: day(position.ngayQuyetDinh) },
      { label: translate('hoSoNhanSu:soQuyetDinh'), value: position.soQuyetDinh },
      { label: translate('hoSoNhanSu:hieuLucTuNgay'), value: day(position.hieuLucTuNgay) },
      { label: translate('hoSoNhanSu:hieuLucDenNgay'), value: day(position.hieuLucDenNgay) },
      { label: translate('hoSoNhanSu:conHieuLuc'), value: tick(position.conHieuLuc) },
      isHeld && { label: translate('hoSoNhanSu:laDonViChinh'), value: tick(position.laDonViChinh) },
      isHeld && { label: translate('hoSoNhanSu:isBoMonChinh'), value: tick(position.isBoMonChinh) },
      { label: translate('hoSoNhanSu:fileDinhKem'), link: position.urlFileUpload },
    ],

    lists: { units: donViNhanSu, positions: donViViTri },
    // A new record starts with its marks as an explicit `false` instead of undefined. This doesn't
    // look at `isHeld`, so a planned position starts with all three as well, though its form has a
    // field for `conHieuLuc` alone. An existing record gets nothing from here, which leaves its
    // stored marks as they are.
    start: (position) => (position ? {} : { conHieuLuc: false, laDonViChinh: false, isBoMonChinh: false }),
    // The options of `donViViTriId` are worked out from the current `donViId`, and `of` names that
    // dependency; the two must be kept in step. In the same way `from` ties the end of the period
    // to the field with its start.
    fields: ({ values, lists }) => [
      {
        as: 'select',
        name: 'donViId',
        label: translate('tavlo:Select_unit'),
        options: unitChoices(lists.units),
        required: true,
      },
      {
        as: 'select',
        name: 'donViViTriId',
        label: translate('hoSoNhanSu:Chon_vi_tri'),
        of: ['donViId'],
        options: positionChoices(lists.positions, values.donViId),
        required: true,
      },
      {
        as: 'select',
        name: 'loaiQuyetDinh',
        label: translate('hoSoNhanSu:loaiQuyetDinh'),
        options: textOptions(LOAI_QUYET_DINH_TCNS),
        required: true,
      },
      { as: 'date', name: 'ngayQuyetDinh', label: translate('hoSoNhanSu:ngayQuyetDinh') },
      { as: 'text', name: 'soQuyetDinh', label: translate('tavlo:Decision_number'), sends: 'asHeld' },
      { as: 'date', name: 'hieuLucTuNgay', label: translate('hoSoNhanSu:hieuLucTuNgay') },
      { as: 'date', name: 'hieuLucDenNgay', label: translate('hoSoNhanSu:hieuLucDenNgay'), from: 'hieuLucTuNgay' },
      { as: 'mark', name: 'conHieuLuc', label: translate('hoSoNhanSu:conHieuLuc') },
      isHeld && { as: 'mark', name: 'laDonViChinh', label: translate('hoSoNhanSu:laDonViChinh') },
      isHeld && { as: 'mark', name: 'isBoMonChinh', label: translate('hoSoNhanSu:isBoMonChinh') },
      urlFileUpload,
    ],
  });

export const heldPosition = positionKind({
  title: translate('hoSoNhanSu:donViViTri'),
  tableTitle: translate('tavlo:Position_title'),
  calls: positions,
  isHeld: true,
});

/**
 * This title is a fixed text, not a translation key, so it doesn't change with the language of the
 * app.
 */
export const plannedPosition = positionKind({
  title: 'Vị trí, chức danh quy hoạch',
  calls: plannedPositions,
  isHeld: false,
});
