/*
 * Describes disciplinary actions, with care for their effect on the next raise. The effect is a
 * flag and a number of months, and effectOnRaise settles both for the detail view and for the
 * form's starting values, so the two agree on old records. In the form the kinds of discipline are
 * loaded for the chosen level, and the chosen kind offers its usual flag and months. The flag in
 * turn decides whether the months are shown.
 */
import { translate } from '@/core/i18n/translate';
import { tick } from '@/core/utils/text';
import { getCapKyLuat, getHinhThucKyLuat } from '@/network/calls/personnelCatalogues';
import { disciplinaryActions } from '@/network/calls/personnelHistory';
import type { DisciplinaryRecord } from '@/network/records/personnelHistory';

import { numberIn } from '../../fields/description';
import { day, namesOf, ownSsoId, urlFileUpload, withId } from '../parts';
import { recordKind } from '../recordKind';

/**
 * A record can come without these two values. The usual ones of its kind of discipline hold then, and are sent. Months
 * that are missing beside the other value were emptied.
 */
function effectOnRaise({ hinhThucKyLuat: kind, ...action }: Partial<DisciplinaryRecord> = {}) {
  // Only undefined counts as unsaid; a stored false is an answer. With a kind that says true and 6
  // months, a record with neither value gets true and 6, but a record with false and no months
  // keeps false and gets no months.
  const isSaid = action.anhHuongThoiGianKyLuat !== undefined;
  // Each value is settled on its own: months stored without a flag are kept, and the flag then
  // comes from the kind. Without a record the result is false and no months, which is how a new
  // form starts.
  return {
    anhHuongThoiGianKyLuat: isSaid ? action.anhHuongThoiGianKyLuat : (kind?.anhHuongThoiGianKyLuat ?? false),
    thoiGianDieuChinh: action.thoiGianDieuChinh ?? (isSaid ? undefined : kind?.thoiGianDieuChinh),
  };
}

export const discipline = recordKind({
  title: 'Kỷ Luật',
  tableTitle: translate('hoSoNhanSu:kyLuat'),
  calls: disciplinaryActions,

  columns: [
    {
      title: translate('hoSoNhanSu:coQuanQuyetDinh'),
      width: 143,
      // Trimmed for the table only; the detail view shows the text as stored.
      cell: ({ coQuanQuyetDinh }) => coQuanQuyetDinh?.trim(),
    },
    { title: translate('hoSoNhanSu:capKyLuat'), width: 100, cell: ({ capKyLuat }) => capKyLuat?.ten },
    { title: translate('hoSoNhanSu:soQuyetDinh'), width: 100, cell: ({ soQuyetDinh }) => soQuyetDinh },
  ],
  // Flag and months go through effectOnRaise instead of being read directly, or a record without
  // them would show nothing here while its form starts with the kind's usual values.
  details: (action) => [
    { label: translate('hoSoNhanSu:soQuyetDinh'), value: action.soQuyetDinh },
    { label: translate('hoSoNhanSu:ngayQuyetDinh'), value: day(action.ngayQuyetDinh) },
    { label: translate('hoSoNhanSu:ngayKy'), value: day(action.ngayKy) },
    { label: translate('hoSoNhanSu:coQuanQuyetDinh'), value: action.coQuanQuyetDinh },
    { label: translate('hoSoNhanSu:nguoiKy'), value: action.nguoiKy },
    { label: translate('hoSoNhanSu:capKyLuat'), value: action.capKyLuat?.ten },
    { label: translate('hoSoNhanSu:hinhThucKyLuat'), value: action.hinhThucKyLuat?.ten },
    {
      label: translate('hoSoNhanSu:anhHuongThoiGianKhenThuong'),
      value: tick(effectOnRaise(action).anhHuongThoiGianKyLuat),
    },
    { label: translate('hoSoNhanSu:thoiGianDieuChinh'), value: effectOnRaise(action).thoiGianDieuChinh },
    { label: translate('hoSoNhanSu:noiDung'), value: action.noiDung },
    { label: translate('hoSoNhanSu:fileDinhKem'), link: action.urlFileUpload },
  ],

  lists: { levels: getCapKyLuat },
  narrowed: {
    // The kinds belong to a level, so a change of level loads other kinds. Without a level there
    // is nothing to load by, and the select is disabled.
    by: ({ values }) => values.capKyLuatId,
    load: (capKyLuatId) => getHinhThucKyLuat({ condition: { capKyLuatId } }),
  },
  start: effectOnRaise,
  // The months and the line below them exist only while the flag is set; otherwise their place in
  // the array holds false. The double negation makes sure of that, as a bare undefined or null
  // would end up in the array instead.
  fields: ({ values, lists, narrowed }) => [
    { as: 'text', name: 'soQuyetDinh', label: translate('hoSoNhanSu:soQuyetDinh'), required: true },
    { as: 'date', name: 'ngayQuyetDinh', label: translate('tavlo:Decision_date'), required: true, sends: 'asHeld' },
    { as: 'date', name: 'ngayKy', label: translate('hoSoNhanSu:ngayKy') },
    { as: 'text', name: 'coQuanQuyetDinh', label: translate('hoSoNhanSu:coQuanQuyetDinh') },
    { as: 'text', name: 'nguoiKy', label: translate('hoSoNhanSu:nguoiKy') },
    {
      as: 'select',
      name: 'capKyLuatId',
      label: translate('hoSoNhanSu:capKyLuat'),
      options: namesOf(lists.levels),
      required: true,
    },
    {
      as: 'select',
      name: 'hinhThucKyLuatId',
      label: translate('hoSoNhanSu:hinhThucKyLuat'),
      of: ['capKyLuatId'],
      options: namesOf(narrowed),
      isDisabled: !values.capKyLuatId,
      required: true,
    },
    {
      as: 'mark',
      name: 'anhHuongThoiGianKyLuat',
      label: translate('hoSoNhanSu:anhHuongThoiGianKhenThuong'),
      of: ['hinhThucKyLuatId'],
      usual: !!withId(narrowed, values.hinhThucKyLuatId)?.anhHuongThoiGianKyLuat,
    },
    !!values.anhHuongThoiGianKyLuat && {
      as: 'number',
      name: 'thoiGianDieuChinh',
      label: translate('hoSoNhanSu:thoiGianDieuChinh'),
      of: ['hinhThucKyLuatId'],
      usual: withId(narrowed, values.hinhThucKyLuatId)?.thoiGianDieuChinh,
    },
    !!values.anhHuongThoiGianKyLuat && { as: 'shown', label: 'Đã xét điều chỉnh lưởng', value: true },
    { as: 'area', name: 'noiDung', label: translate('tavlo:Content') },
    urlFileUpload,
  ],
  follows: {
    daXetDieuChinhTangLuong: ['hinhThucKyLuatId'],
    thoiGianDieuChinh: ['anhHuongThoiGianKyLuat'],
  },
  // Months pass through numberIn because the form may hold them as typed. The second flag follows
  // the chosen kind and not the mark in the form, and is null where the kind says false or isn't
  // found.
  also: ({ values, narrowed }) => ({
    // The number of months is sent even while its field is hidden.
    thoiGianDieuChinh: numberIn(values.thoiGianDieuChinh),
    daXetDieuChinhTangLuong: withId(narrowed, values.hinhThucKyLuatId)?.anhHuongThoiGianKyLuat || null,
    ssoId: ownSsoId(),
  }),
});
