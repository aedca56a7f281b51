/*
 * Builds three kinds of payment record, allowances, additional allowances and lump sums, from one
 * description. `paymentKind` makes the field names from the suffix in `of`, so the same columns,
 * details and form serve each kind. In the form the chosen type decides the rest: it brings its
 * own levels, and whether it has some decides if the value is shown from a level or typed in. The
 * whole type and the insurance fact taken from it are added through `also`.
 */
import { EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import { tick } from '@/core/utils/text';
import { getLoaiKhoan, getLoaiPhuCap, getLoaiPhuCapTangThem } from '@/network/calls/personnelCatalogues';
import { additionalAllowances, allowances, lumpSums } from '@/network/calls/personnelHistory';
import type { Answer, ApiResult } from '@/network/http/types';
import type { NamedRecord } from '@/network/records/common';
import type { AdditionalAllowanceKind, AllowanceKind, LumpSumKind } from '@/network/records/personnelCatalogues';
import type { AdditionalAllowanceRecord, AllowanceRecord, LumpSumRecord } from '@/network/records/personnelHistory';

import type { Values } from '../../fields/description';
import { day, decimal, fileDinhKem, fromDate, namesOf, toDate, withId } from '../parts';
import { type Collection, recordKind } from '../recordKind';

/**
 * An intersection, so that a field name built from any of the three suffixes is a key of the type.
 */
type Payment = AllowanceRecord & AdditionalAllowanceRecord & LumpSumRecord;
type Type = AllowanceKind & AdditionalAllowanceKind & LumpSumKind;
type Level = NamedRecord & { mucPhuCap?: number; mucPhuCapTangThem?: number; mucKhoan?: number };

type Options = {
  title: string;
  calls: Collection<Payment>;
  types: () => Promise<ApiResult<Answer<Type[]>> | undefined>;
  /** Ends the names of the record's fields: a lump sum has its type in `loaiKhoan` and its level in `mucKhoan`. */
  of: 'PhuCap' | 'PhuCapTangThem' | 'Khoan';
  levelTitle?: string;
  /** What the record keeps about social insurance. */
  insured: (type?: Type) => Values<Payment>;
};

const rateTitle = `${translate('hoSoNhanSu:mucHuong')} (%)`;
const valueTitle = translate('hoSoNhanSu:heSoPhanTramGiaTri');
const insuranceTitle = translate('hoSoNhanSu:phuCapTinhBHXH');

const paymentKind = ({ title, calls, types, of, levelTitle, insured }: Options) => {
  // `as const` keeps the exact names as types; as plain strings they couldn't index a `Payment`.
  // With 'Khoan' the four names are `loaiKhoan`, `mucKhoan`, `loaiKhoanId` and `mucKhoanId`.
  const type = `loai${of}` as const;
  const level = `muc${of}` as const;
  const typeId = `${type}Id` as const;
  const levelId = `${level}Id` as const;
  const isAllowance = of === 'PhuCap';

  const typeIn = (lists: { types?: Type[] }, values: Values<Payment>) => withId(lists.types, values[typeId]);
  // The levels come inside the type, for example under `danhSachMucKhoan`, so they need no call of
  // their own. No chosen type, or a type without the list, gives an empty array.
  const levelsOf = (chosen?: Type): Level[] => chosen?.[`danhSachMuc${of}`] ?? [];

  return recordKind({
    title,
    calls,

    columns: [
      { title: translate(`hoSoNhanSu:${type}`), width: 130, cell: (payment) => payment[type]?.ten },
      { title: translate(`hoSoNhanSu:${level}`), width: 100, cell: (payment) => payment[level]?.ten },
      { title: valueTitle, width: 110, cell: ({ heSo }) => decimal(heSo) },
    ],
    // `|| undefined` keeps a 0 from being formatted as a value or a rate here, while the column
    // passes `heSo` on unchanged.
    details: (payment) => [
      { label: translate(`hoSoNhanSu:${type}`), value: payment[type]?.ten },
      { label: translate(`hoSoNhanSu:${level}`), value: payment[level]?.ten },
      {
        label: isAllowance ? valueTitle : translate('hoSoNhanSu:heSoPhanTram'),
        value: decimal(payment.heSo || undefined),
      },
      { label: translate('tavlo:FromDate'), value: day(payment.tuNgay) },
      { label: translate('tavlo:ToDate'), value: day(payment.denNgay) },
      { label: rateTitle, value: decimal(payment.mucHuong || undefined) },
      isAllowance && { label: insuranceTitle, value: tick(payment.phuCapTinhBHXH) },
      { label: translate('hoSoNhanSu:fileDinhKem'), link: payment.fileDinhKem },
    ],

    lists: { types },
    // Only a new additional allowance starts with a rate of 100. For a stored record the result is
    // empty, so its own rate isn't replaced.
    start: (payment) => (!payment && of === 'PhuCapTangThem' ? { mucHuong: 100 } : {}),
    fields: ({ values, lists }) => {
      const chosen = typeIn(lists, values);
      const levels = levelsOf(chosen);
      // If the list of types couldn't be loaded, a stored level still shows that the type has levels.
      const hasLevels = chosen ? levels.length > 0 : !!values[levelId];
      // The two shapes of the `heSo` field share this name and label, and the form has one of them
      // at a time. With levels it shows the chosen level's amount. Without levels it is a number
      // to type in, an 'amount' if the type says 'Giá trị' and a decimal otherwise.
      const value = { name: 'heSo', label: valueTitle } as const;
      // This decides nothing but the placeholder of `mucHuong`. It is true for every plain
      // allowance; for the other two kinds the type's text must match exactly.
      const isRate = isAllowance || chosen?.hinhThucHuong === 'Phần trăm hưởng';
      return [
        {
          as: 'select',
          name: typeId,
          label: translate(`hoSoNhanSu:${type}`),
          options: namesOf(lists.types),
          required: true,
        },
        hasLevels && {
          as: 'select',
          name: levelId,
          label: levelTitle ?? translate(`hoSoNhanSu:${level}`),
          of: [typeId],
          options: lists.types && namesOf(levels),
          required: true,
        },
        hasLevels
          ? { ...value, as: 'shown', value: withId(levels, values[levelId])?.[level] }
          : {
              ...value,
              as: 'number',
              of: [typeId],
              kind: chosen?.hinhThucHuong === 'Giá trị' ? 'amount' : EKieuDuLieu.DECIMAL,
            },
        fromDate,
        toDate,
        {
          as: 'number',
          name: 'mucHuong',
          label: rateTitle,
          kind: EKieuDuLieu.DECIMAL,
          placeholder: translate(isRate ? 'tavlo:Enter_here' : 'tavlo:Null_t'),
        },
        isAllowance && {
          as: 'shown',
          name: 'phuCapTinhBHXH',
          label: insuranceTitle,
          value: Boolean(chosen?.phuCapBHXH),
        },
        fileDinhKem,
      ];
    },
    follows: {
      [type]: [typeId],
      heSo: [typeId, levelId],
      phuCapTinhBHXH: [typeId],
      phuCapTangThemTinhBHXH: [typeId],
      khoanTinhBHXH: [typeId],
    },
    // The column and the details read `ten` from the whole type, so it is added beside its id. If
    // the type isn't found, `insured` gets undefined and its field is undefined too.
    also: ({ values, lists }) => {
      const chosen = typeIn(lists, values);
      return { [type]: chosen, ...insured(chosen) };
    },
  });
};

export const allowance = paymentKind({
  title: translate('hoSoNhanSu:dienBienPhuCap'),
  calls: allowances,
  types: getLoaiPhuCap,
  of: 'PhuCap',
  // The type calls this `phuCapBHXH` and the record `phuCapTinhBHXH`. In the other two kinds both
  // sides use the same name.
  insured: (type) => ({ phuCapTinhBHXH: type?.phuCapBHXH }),
});

export const additionalAllowance = paymentKind({
  title: translate('hoSoNhanSu:dienBienPhuCapTangThem'),
  calls: additionalAllowances,
  types: getLoaiPhuCapTangThem,
  of: 'PhuCapTangThem',
  insured: (type) => ({ phuCapTangThemTinhBHXH: type?.phuCapTangThemTinhBHXH }),
});

/**
 * `levelTitle` changes only the label in the form; the column and the details keep the translation
 * for `mucKhoan`.
 */
export const lumpSum = paymentKind({
  title: translate('hoSoNhanSu:dienBienKhoan'),
  calls: lumpSums,
  types: getLoaiKhoan,
  of: 'Khoan',
  levelTitle: translate('hoSoNhanSu:heSoKhoan'),
  insured: (type) => ({ khoanTinhBHXH: type?.khoanTinhBHXH }),
});
