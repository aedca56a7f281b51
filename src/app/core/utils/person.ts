import { CONG_TAVLO, VAI_TRO } from '../constants/signIn';
import { translate } from '../i18n/translate';
import { ThemeResources } from '../theme/resources';

const { giangVienNam, giangVienNu, sinhVienNam, sinhVienNu } = ThemeResources.images;

/** What the records of students and staff tell of a person's name and picture. */
export type Person = {
  /** Staff. */
  isGiaoVien?: boolean;
  hoDem?: string | null;
  ten?: string | null;
  gioiTinh?: string | null;
  /** The photo of a staff member. */
  urlAnhDaiDien?: string | null;
  /** The photo of a student, and the one by which their face is recognised. */
  anhDaiDienUrl?: string | null;
  faceRegImgUrl?: string | null;
};

/** A person's photo, or a drawn one of their role and sex. */
export function avatarUser(person?: Person | null, preferFace = false) {
  const isWoman = person?.gioiTinh === 'Nữ';
  if (person?.isGiaoVien) {
    return person.urlAnhDaiDien ? { uri: person.urlAnhDaiDien } : isWoman ? giangVienNu : giangVienNam;
  }
  const photo = (preferFace && person?.faceRegImgUrl) || person?.anhDaiDienUrl;
  return photo ? { uri: photo } : isWoman ? sinhVienNu : sinhVienNam;
}

/** The photo in a list of people, who may be students or staff. */
export function renderAvaSV(person?: Person | null) {
  const photo = person?.anhDaiDienUrl || person?.urlAnhDaiDien;
  if (photo) return { uri: photo };
  return person?.gioiTinh === 'Nam' ? sinhVienNam : sinhVienNu;
}

/** Family, middle and given names, as far as they are known. */
export const knownName = (person?: Person | null) =>
  [person?.hoDem, person?.ten].filter(Boolean).join(' ') || undefined;

/** The same to be shown: where there is none, it says so. */
export const tenGiangVien = (person?: Person | null) => knownName(person) ?? translate('tavlo:Chua_cap_nhat');

/** The records of students hold the whole name in one field. */
export const tenNguoiDung = (person?: Person | null) =>
  person?.isGiaoVien ? tenGiangVien(person) : (person?.ten ?? '--');

/** What somebody is in a portal, by the portal's resource name. */
export const getVaiTroTavlo = (portal?: string) =>
  portal === CONG_TAVLO.CONG_CAN_BO ? VAI_TRO.CAN_BO : VAI_TRO.SINH_VIEN;
