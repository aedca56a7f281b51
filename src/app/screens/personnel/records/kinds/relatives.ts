/*
 * Builds two kinds of record about family members, a person's own relatives and those of the
 * spouse; `isIdentified` gives the first an identity card, a phone number and an address. Stored
 * values are converted on the way into the form and out of it. `start` makes numbers of the month
 * and day of birth and puts an address kept as one text into the street of `hoKhau`.
 * `addressTexts` later derives the street and the full text from `hoKhau`, and leaves an older
 * address alone if it wasn't touched.
 */
import { textOptions } from '@/core/constants/options';
import { MOI_QUAN_HE_BAN_THAN, MOI_QUAN_HE_VO } from '@/core/constants/personnel';
import { translate } from '@/core/i18n/translate';
import type { AdministrativeAddress } from '@/core/utils/address';
import { tick } from '@/core/utils/text';
import { relatives, spousesRelatives } from '@/network/calls/personnelHistory';
import type { FamilyRelation } from '@/network/records/personnelHistory';

import { numberIn } from '../../fields/description';
import { day } from '../parts';
import { type Collection, recordKind } from '../recordKind';

/** The form holds all parts of the address in `hoKhau`. */
type Relative = FamilyRelation & { hoKhau?: AdministrativeAddress };

type Options = {
  title: string;
  calls: Collection<Relative>;
  relations: string[];
  /** Whether the records have an identity card, a phone number and an address. */
  isIdentified: boolean;
};

const relation = ({ title, calls, relations, isIdentified }: Options) =>
  recordKind({
    title,
    calls,

    columns: [
      { title: translate('tavlo:Fullname'), width: 163, cell: ({ hoVaTen }) => hoVaTen },
      { title: translate('hoSoNhanSu:moiQuanHe'), width: 90, cell: ({ moiQuanHe }) => moiQuanHe },
      { title: translate('hoSoNhanSu:namSinh'), width: 90, cell: ({ namSinh }) => namSinh || undefined },
    ],
    // The rows for the card and the address are spread from arrays, so a kind without them adds
    // nothing at these places.
    details: (relative) => [
      { label: translate('tavlo:Fullname'), value: relative.hoVaTen },
      { label: translate('hoSoNhanSu:namSinh'), value: birthDate(relative) },
      ...(isIdentified ? identityCard(relative) : []),
      { label: translate('hoSoNhanSu:moiQuanHe'), value: relative.moiQuanHe },
      ...(isIdentified ? address(relative) : []),
      { label: translate('hoSoNhanSu:ngheNghiep'), value: relative.ngheNghiep },
      { label: translate('hoSoNhanSu:noiCongTac'), value: relative.noiCongTac },
      { label: translate('hoSoNhanSu:noiDung'), value: relative.noiDung },
      { label: translate('hoSoNhanSu:nguoiPhuThuoc'), value: tick(relative.nguoiPhuThuoc) },
    ],

    // The options for month and day have numbers as their values, so a stored '03' would match
    // none of them, while 3 does. The older address goes into the street only if the record has no
    // `hoKhauThanhPhoMa`; without any such text `hoKhau` isn't set here at all.
    start: (relative) =>
      relative
        ? {
            // A 0 stands for what isn't known.
            thangSinh: numberIn(relative.thangSinh) || undefined,
            ngaySinh: numberIn(relative.ngaySinh) || undefined,
            ...(isIdentified && olderAddress(relative) && { hoKhau: { soNhaTenDuong: olderAddress(relative) } }),
          }
        : {},
    // The choices of day are counted from the current month and year, which is why `ngaySinh`
    // names both in `of`. With 4 as the month there are 30 choices, and without a month 31.
    fields: ({ values }) => [
      { as: 'text', name: 'hoVaTen', label: translate('tavlo:Fullname'), required: true },
      { as: 'number', kind: 'year', name: 'namSinh', label: translate('hoSoNhanSu:namSinh'), required: true },
      { as: 'select', name: 'thangSinh', label: 'Tháng sinh', options: months, sends: 'nothing' },
      {
        as: 'select',
        name: 'ngaySinh',
        label: translate('tavlo:Date_of_birth'),
        of: ['thangSinh', 'namSinh'],
        options: numbersTo(daysIn(values), String),
        sends: 'nothing',
      },
      isIdentified && {
        as: 'text',
        name: 'soDienThoai',
        label: translate('tavlo:Phone_number'),
        keyboardType: 'phone-pad',
      },
      isIdentified && {
        as: 'text',
        name: 'cccdCMND',
        label: translate('hoSoNhanSu:cccdCMND'),
        keyboardType: 'number-pad',
      },
      isIdentified && { as: 'date', name: 'ngayCap', label: translate('hoSoNhanSu:ngayCap'), sends: 'null' },
      isIdentified && { as: 'text', name: 'noiCap', label: translate('hoSoNhanSu:noiCap') },
      isIdentified && {
        as: 'address',
        name: 'hoKhau',
        label: translate('hoSoNhanSu:hoKhau'),
        withStreet: true,
        sends: 'null',
      },
      {
        as: 'select',
        name: 'moiQuanHe',
        label: translate('hoSoNhanSu:moiQuanHe'),
        options: textOptions(relations),
        required: true,
      },
      { as: 'text', name: 'ngheNghiep', label: translate('hoSoNhanSu:ngheNghiep') },
      { as: 'text', name: 'noiCongTac', label: translate('hoSoNhanSu:noiCongTac') },
      { as: 'area', name: 'noiDung', label: translate('tavlo:Content') },
      { as: 'mark', name: 'nguoiPhuThuoc', label: translate('hoSoNhanSu:nguoiPhuThuoc') },
    ],
    follows: { noiThuongTru: ['hoKhau'], hoKhauSoNha: ['hoKhau'] },
    // The older text is passed along so that `addressTexts` can tell an untouched address from a
    // changed one. A missing `hoKhau` counts as an empty address. A kind without an address adds
    // neither of the two fields.
    also: ({ values }) => (isIdentified ? addressTexts(values.hoKhau ?? {}, values.noiThuongTru) : {}),
  });

const identityCard = (relative: FamilyRelation) => [
  { label: translate('tavlo:Phone_number'), value: relative.soDienThoai },
  { label: translate('hoSoNhanSu:cccdCMND'), value: relative.cccdCMND },
  { label: translate('hoSoNhanSu:ngayCap'), value: day(relative.ngayCap) },
  { label: translate('hoSoNhanSu:noiCap'), value: relative.noiCap },
];

/**
 * The last row falls back on the older single text when there is no separate street.
 */
const address = (relative: FamilyRelation) => [
  { label: translate('hoSoNhanSu:hoKhau'), isHeading: true },
  { label: translate('hoSoNhanSu:hoKhauThanhPhoTen'), value: relative.hoKhauThanhPhoTen },
  { label: translate('hoSoNhanSu:hoKhauQuanTen'), value: relative.hoKhauQuanTen },
  { label: translate('hoSoNhanSu:hoKhauXaTen'), value: relative.hoKhauXaTen },
  { label: translate('hoSoNhanSu:hoKhauSoNha'), value: relative.hoKhauSoNha || olderAddress(relative) },
];

/** As much of the birth date as is known. A day means nothing without its month. */
function birthDate({ ngaySinh, thangSinh, namSinh }: FamilyRelation) {
  // Without a year nothing is shown, even if the day and the month are there.
  if (!namSinh) return undefined;
  if (!thangSinh) return namSinh;
  // The parts are joined as they are stored, without padding: 31, 03 and 2010 give "31-03-2010",
  // and without the day "03-2010".
  return ngaySinh ? `${ngaySinh}-${thangSinh}-${namSinh}` : `${thangSinh}-${namSinh}`;
}

/**
 * Labels and values both count from 1, while the index starts at 0.
 */
const numbersTo = (last: number, label: (number: number) => string) =>
  Array.from({ length: last }, (_, i) => ({ label: label(i + 1), value: i + 1 }));

const months = numbersTo(12, (month) => `Tháng ${month}`);

/** A year that is still being typed counts as a leap year, so that a chosen 29 February stays. */
function daysIn({ thangSinh, namSinh }: { thangSinh?: unknown; namSinh?: unknown }) {
  // Only four digits count as a finished year. A half-typed 20 would otherwise be read by `Date`
  // as 1920.
  const year = /^\d{4}$/.test(String(namSinh)) ? Number(namSinh) : 2000;
  // `Date` counts months from 0, so a month from 1 to 12 points at the one after it, and day 0 of
  // that is the last day of the month that is wanted. For month 2 of 2011 this is `new Date(2011,
  // 2, 0)`, 28 February; with the stand-by year 2000 it is the 29th. A missing month counts as
  // January.
  return new Date(year, Number(thangSinh || 1), 0).getDate();
}

/** A single text, which shows in the place of the street. */
const olderAddress = ({ hoKhauThanhPhoMa, noiThuongTru }: FamilyRelation) =>
  hoKhauThanhPhoMa ? undefined : noiThuongTru;

/** The street, and the whole address as one text. An older address stays in that text alone until somebody changes it. */
function addressTexts(
  { soNhaTenDuong = '', tenPhuongXa, tenQuanHuyen, tenTinh }: AdministrativeAddress,
  older: unknown,
) {
  // With no province chosen and the street still equal to the older text, nobody has changed the
  // address. It goes back as it came, and the street is null because the text may hold more than a
  // street.
  if (!tenTinh && soNhaTenDuong === older) return { hoKhauSoNha: null, noiThuongTru: older };
  // The order from ward to province matters, as the full text is joined in this order.
  const units = [tenPhuongXa, tenQuanHuyen, tenTinh];
  // An older address stands in the field of the street, and names the ward, district and province once more, often as
  // "phường Mộ Lao" where the catalogue has "Phường Mộ Lao".
  const isUnit = (part: string) => units.some((unit) => unit?.toLowerCase() === part.toLowerCase());
  // A part is dropped only if it equals the whole name of a unit, apart from upper and lower case.
  // "Số 5, phường Mộ Lao" with the ward "Phường Mộ Lao" leaves "Số 5".
  const street = soNhaTenDuong.split(/\s*,\s*/).filter((part) => !isUnit(part));
  // Continuing that example with no other units, the street is "Số 5" and the full text "Số 5,
  // Phường Mộ Lao". `filter(Boolean)` removes units that aren't chosen and the empty part that
  // comes from splitting an empty street, so no stray commas appear. For an address that was
  // cleared, the street becomes null but the full text an empty string.
  return { hoKhauSoNha: street.join(', ') || null, noiThuongTru: [...street, ...units].filter(Boolean).join(', ') };
}

export const ownRelative = relation({
  title: translate('hoSoNhanSu:moiQuanHeGiaDinh'),
  calls: relatives,
  relations: MOI_QUAN_HE_BAN_THAN,
  isIdentified: true,
});

/**
 * With `isIdentified` false, neither `start` nor `also` sets an address, so `addressTexts` isn't
 * called for this kind.
 */
export const spousesRelative = relation({
  title: translate('hoSoNhanSu:moiQuanHeVoChong'),
  calls: spousesRelatives,
  relations: MOI_QUAN_HE_VO,
  isIdentified: false,
});
