/*
 * Describes commendations: table, details, form and the values sent beside the form's fields. The
 * form hinges on decisionOf, which looks for a listed decision under the current number and date.
 * A match locks the decision's other fields to the list's values, and no match leaves them open.
 * The forms of award are loaded separately for the chosen type, and the chosen one supplies the
 * flags about the salary raise.
 */
import { translate } from '@/core/i18n/translate';
import { tick } from '@/core/utils/text';
import {
  getCapKhenThuong,
  getHinhThucKhenThuong,
  getLoaiKhenThuong,
  getPhuongThuocKhenThuong,
  getQuyetDinhKhenThuong,
} from '@/network/calls/personnelCatalogues';
import { commendations } from '@/network/calls/personnelHistory';
import type { CommendationDecision } from '@/network/records/personnelCatalogues';

import { day, namesOf, ownSsoId, withId } from '../parts';
import { recordKind } from '../recordKind';
import { DecisionNumber, decisionOf } from './DecisionNumber';

/**
 * Shared by the detail view and the form, so both show the flag under one label.
 */
const flagTitle = translate('hoSoNhanSu:anhHuongThoiGianKhenThuong');

/**
 * The literal types from "as const" let decisionField use each name as a key of the decision and
 * tell by the presence of "required" which field may have to stay open.
 */
const decisionFields = [
  { as: 'text', name: 'coQuanQuyetDinh', label: translate('hoSoNhanSu:coQuanQuyetDinh') },
  { as: 'date', name: 'ngayQuyetDinh', label: translate('hoSoNhanSu:ngayQuyetDinh'), required: true },
  { as: 'text', name: 'nguoiKy', label: translate('hoSoNhanSu:nguoiKy') },
  { as: 'date', name: 'ngayKy', label: translate('hoSoNhanSu:ngayKy') },
] as const;

/** What names the decision: until one of them changes, the award keeps its own word on it. */
const decisionNames = ['soQuyetDinh', 'ngayQuyetDinh'] as const;

/** What the university's list says about a decision can't be changed here. A date that it lacks is asked for. */
function decisionField(field: (typeof decisionFields)[number], decision: CommendationDecision | undefined) {
  // A text that the list lacks is sent as null, like an emptied one. A date isn't sent.
  const value = decision?.[field.name] || (field.as === 'text' ? null : undefined);
  // With a decision, only a required field without a value stays open. For number 31 without a
  // date the date is asked for, while a missing signer is shown as empty and can't be filled in.
  const isOpen = !decision || ('required' in field && !value);
  // The locked field carries the list's value itself, so what the record held under that name
  // isn't what the field shows.
  return isOpen ? field : ({ ...field, as: 'shown', value, isDate: field.as === 'date' } as const);
}

export const commendation = recordKind({
  title: translate('hoSoNhanSu:khenThuong'),
  calls: commendations,

  columns: [
    { title: translate('hoSoNhanSu:coQuanQuyetDinh'), width: 123, cell: ({ coQuanQuyetDinh }) => coQuanQuyetDinh },
    { title: translate('hoSoNhanSu:capKhenThuong'), width: 120, cell: ({ capKhenThuong }) => capKhenThuong?.ten },
    { title: translate('hoSoNhanSu:soQuyetDinh'), width: 100, cell: ({ soQuyetDinh }) => soQuyetDinh },
  ],
  // Names come from the objects nested in the award, not from the form's lists, so this view needs
  // none of them. A thoiGianDieuChinh of 0 is turned into undefined.
  details: (award) => [
    { label: translate('hoSoNhanSu:soQuyetDinh'), value: award.soQuyetDinh },
    { label: translate('hoSoNhanSu:coQuanQuyetDinh'), value: award.coQuanQuyetDinh },
    { label: translate('hoSoNhanSu:ngayQuyetDinh'), value: day(award.ngayQuyetDinh) },
    { label: translate('hoSoNhanSu:nguoiKy'), value: award.nguoiKy },
    { label: translate('hoSoNhanSu:ngayKy'), value: day(award.ngayKy) },
    { label: translate('hoSoNhanSu:capKhenThuong'), value: award.capKhenThuong?.ten },
    { label: translate('hoSoNhanSu:loaiKhenThuong'), value: award.loaiKhenThuong?.ten },
    { label: translate('hoSoNhanSu:phuongThucKhenThuong'), value: award.phuongThucKhenThuong?.ten },
    { label: translate('hoSoNhanSu:hinhThucKhenThuong'), value: award.hinhThucKhenThuong?.ten },
    { label: flagTitle, value: tick(award.anhHuongThoiGianKhenThuong) },
    { label: translate('hoSoNhanSu:thoiGianDieuChinh'), value: award.thoiGianDieuChinh || undefined },
    { label: translate('hoSoNhanSu:daXetDieuChinhTangLuong'), value: tick(award.daXetDieuChinhTangLuong) },
    { label: translate('hoSoNhanSu:noiDung'), value: award.noiDung },
    { label: translate('hoSoNhanSu:urlFileQuyetDinh'), link: award.urlFileQuyetDinh },
    { label: translate('hoSoNhanSu:urlFileHoSoDeXuat'), link: award.urlFileHoSoDeXuat },
    { label: translate('hoSoNhanSu:urlFileBangKhen'), link: award.urlFileBangKhen },
    { label: translate('hoSoNhanSu:urlFileCacTaiLieuKhac'), link: award.urlFileCacTaiLieuKhac },
  ],

  lists: {
    decisions: getQuyetDinhKhenThuong,
    levels: getCapKhenThuong,
    types: getLoaiKhenThuong,
    methods: getPhuongThuocKhenThuong,
  },
  narrowed: {
    // The forms of award depend on the type. Until one is chosen there is no id to load by, and
    // the select for them is disabled.
    by: ({ values }) => values.loaiKhenThuongId,
    load: (loaiKhenThuongId) => getHinhThucKhenThuong({ condition: { loaiKhenThuongId } }),
  },
  fields: ({ values, lists, narrowed }) => {
    // Looked up from the current values at each call, so the fields below lock or open as soon as
    // the number or the date changes.
    const decision = decisionOf(lists.decisions, values);
    return [
      {
        as: 'own',
        name: 'soQuyetDinh',
        label: translate('hoSoNhanSu:soQuyetDinh'),
        options: lists.decisions,
        // Gets the same list as the lookup above. With different lists, the select could name one
        // decision while the fields showed another.
        draw: (form, emptyText) => <DecisionNumber form={form} decisions={lists.decisions} emptyText={emptyText} />,
      },
      ...decisionFields.map((field) => decisionField(field, decision)),
      {
        as: 'select',
        name: 'capKhenThuongId',
        label: translate('hoSoNhanSu:capKhenThuong'),
        options: namesOf(lists.levels),
        required: true,
      },
      {
        as: 'select',
        name: 'loaiKhenThuongId',
        label: translate('hoSoNhanSu:loaiKhenThuong'),
        options: namesOf(lists.types),
        required: true,
      },
      {
        as: 'select',
        name: 'phuongThucKhenThuongId',
        label: translate('hoSoNhanSu:phuongThucKhenThuong'),
        options: namesOf(lists.methods),
        required: true,
      },
      {
        as: 'select',
        name: 'hinhThucKhenThuongId',
        label: translate('hoSoNhanSu:hinhThucKhenThuong'),
        of: ['loaiKhenThuongId'],
        options: namesOf(narrowed),
        isDisabled: !values.loaiKhenThuongId,
        required: true,
      },
      {
        as: 'shown',
        name: 'anhHuongThoiGianKhenThuong',
        label: flagTitle,
        value: !!withId(narrowed, values.hinhThucKhenThuongId)?.anhHuongThoiGianKhenThuong,
      },
      { as: 'area', name: 'noiDung', label: translate('tavlo:Content') },
      { as: 'file', name: 'urlFileQuyetDinh', label: translate('hoSoNhanSu:urlFileQuyetDinh'), required: true },
      { as: 'file', name: 'urlFileHoSoDeXuat', label: translate('hoSoNhanSu:urlFileHoSoDeXuat'), required: true },
      { as: 'file', name: 'urlFileBangKhen', label: translate('hoSoNhanSu:urlFileBangKhen'), required: true },
      { as: 'file', name: 'urlFileCacTaiLieuKhac', label: translate('hoSoNhanSu:urlFileCacTaiLieuKhac') },
    ];
  },
  follows: {
    idQuyetDinhKhenThuong: decisionNames,
    coQuanQuyetDinh: decisionNames,
    ngayQuyetDinh: decisionNames,
    nguoiKy: decisionNames,
    ngayKy: decisionNames,
    anhHuongThoiGianKhenThuong: ['hinhThucKhenThuongId'],
    daXetDieuChinhTangLuong: ['hinhThucKhenThuongId'],
  },
  // These values have no input of their own, so they are derived from the choices. A typed number
  // that matches no decision gives a null idQuyetDinhKhenThuong, which drops the link to a
  // decision chosen before.
  also: ({ values, lists, narrowed }) => {
    // Undefined while no form of award is chosen or its list isn't there. The two results below
    // differ for false: with ?? the first flag stays false, with || the second becomes null. True
    // stays true in both.
    const affectsSalary = withId(narrowed, values.hinhThucKhenThuongId)?.anhHuongThoiGianKhenThuong;
    return {
      anhHuongThoiGianKhenThuong: affectsSalary ?? null,
      daXetDieuChinhTangLuong: affectsSalary || null,
      idQuyetDinhKhenThuong: decisionOf(lists.decisions, values)?._id ?? null,
      ssoId: ownSsoId(),
    };
  },
});
