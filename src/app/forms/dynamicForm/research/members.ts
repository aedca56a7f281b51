/*
 * Converts members of a research work between the row that a table keeps, the form that edits it
 * and the body from which a CV is made. formNhanSu opens a row as a form; after editing, cvOf
 * gives the request, and memberRowOf needs the id of the resulting CV to build the new row. Staff
 * and outsiders take different paths throughout: staff are known by their personnel record,
 * outsiders by what was typed.
 */
import { DVMC_TYPE } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import type { PersonnelRecord } from '@/core/store/types';
import { tenGiangVien } from '@/core/utils/person';
import type { ResearchCvBody } from '@/network/records/research';

import { elementOf, type FormElement, type FormElementOption } from '../formElement';

/** Somebody who took part in a piece of research. */
export type MemberRow = {
  /** 1 for the staff, 0 for somebody from outside. */
  loai: number;
  /**
   * memberRowOf puts the email from the form here and not under nguoiKhaiBao.
   */
  email?: string;
  /** The unit of a staff member. */
  donViCongTac?: string;
  /** The employer of somebody from outside. */
  diaChiCongTac?: string;
  /**
   * The staff code. When it is filled, formNhanSu opens the row as staff; loai isn't consulted.
   */
  maDinhDanh?: string;
  vaiTroKhcn?: string;
  nguoiKhaiBao?: {
    /** The id of the person's scientific CV. */
    _id: string;
    maDinhDanh?: string;
    hoVaTen?: string;
    hocHam?: string;
    hocVi?: string;
    dienThoaiPersonal?: string;
    /**
     * Goes before the row's own email when the form is filled.
     */
    email?: string;
  };
};

/** What the form of a member holds; the names of the two kinds of people end in 1 and 0. */
export type MemberValues = {
  /**
   * The text of the chosen option, unlike the number in MemberRow.
   */
  loai?: string;
  /**
   * Starts as the staff code and becomes the record once NhanSuDynamicForm has found it.
   */
  hoVaTen_1?: PersonnelRecord | string;
  donViCongTac_1?: string;
  hoVaTen_0?: string;
  donViCongTac_0?: string;
  soDienThoai?: string;
  email?: string;
  hocHam?: string;
  hocVi?: string;
  vaiTro?: string;
};

/**
 * The options below have no value of their own, so these labels are what the form stores. isStaff
 * and the choice of the sub-form both depend on that exact text.
 */
const STAFF = 'Cán bộ / Giảng viên trong Học viện';
const OUTSIDER = 'Người ngoài Học viện';

export const isStaff = ({ loai }: MemberValues) => loai === STAFF;

const { TEXT_INPUT, TEXT_AREA, INPUT_NUMBER, DROP_LIST_SINGLE, NHAN_SU } = DVMC_TYPE;
const isRequired = true;
const labels = (...texts: string[]) => texts.map((label) => ({ label }));

/**
 * Without a row the form starts as staff with the fields empty. Both sub-forms are always built,
 * but only the one under the chosen kind shows; the fields after them are shared.
 */
export function formNhanSu(roles: FormElementOption[], row?: MemberRow): FormElement[] {
  const person = row?.nguoiKhaiBao;
  const fullName = translate('tavlo:Fullname');
  const staffForm = [
    elementOf(NHAN_SU, 'hoVaTen_1', fullName, { isRequired, value: person?.maDinhDanh }),
    elementOf(TEXT_INPUT, 'donViCongTac_1', translate('tavlo:Place_of_work'), { isRequired, value: row?.donViCongTac }),
  ];
  const outsiderForm = [
    elementOf(TEXT_INPUT, 'hoVaTen_0', fullName, { isRequired, value: person?.hoVaTen }),
    elementOf(TEXT_AREA, 'donViCongTac_0', 'Cơ quan công tác', { isRequired, value: row?.diaChiCongTac }),
  ];
  return [
    elementOf(DROP_LIST_SINGLE, 'loai', translate('tavlo:Loai'), {
      isRequired,
      value: !row || row.maDinhDanh ? STAFF : OUTSIDER,
      dataSource: [
        { label: STAFF, relatedElement: staffForm },
        { label: OUTSIDER, relatedElement: outsiderForm },
      ],
    }),
    elementOf(INPUT_NUMBER, 'soDienThoai', translate('tavlo:Phone_number'), { value: person?.dienThoaiPersonal }),
    elementOf(TEXT_INPUT, 'email', 'Email', { value: person?.email || row?.email }),
    elementOf(DROP_LIST_SINGLE, 'hocHam', 'Học hàm', {
      value: person?.hocHam,
      dataSource: labels('Giáo sư', 'Phó Giáo sư'),
    }),
    elementOf(DROP_LIST_SINGLE, 'hocVi', 'Học vị', {
      value: person?.hocVi,
      dataSource: labels('Cử nhân', 'Kỹ sư', 'Thạc sỹ', 'Tiến sỹ', 'Giảng viên chính'),
    }),
    elementOf(DROP_LIST_SINGLE, 'vaiTro', translate('tavlo:Role'), {
      isRequired,
      value: row?.vaiTroKhcn,
      dataSource: roles,
    }),
  ];
}

/** What the gateway makes a scientific CV of. */
export function cvOf(values: MemberValues, person: PersonnelRecord | null): ResearchCvBody {
  // For staff the request holds just the ssoId and the name; the contact details and titles in the
  // form aren't sent.
  if (person) return { ssoId: person.ssoId ?? '', hoVaTen: tenGiangVien(person) };
  // An empty hocHam or hocVi is left out of the body, whereas the other fields are sent as empty
  // texts.
  const { hoVaTen_0 = '', donViCongTac_0 = '', email = '', soDienThoai = '', hocHam, hocVi } = values;
  return {
    tenDonVi: donViCongTac_0,
    email,
    hoVaTen: hoVaTen_0,
    ...(hocHam && { hocHam }),
    ...(hocVi && { hocVi }),
    dienThoaiPersonal: soDienThoai,
  };
}

/** The row of a member whose CV has this id: the staff have a record, others were described. */
export function memberRowOf(values: MemberValues, cvId: string, person: PersonnelRecord | null): MemberRow {
  // The form and the row name some fields differently: vaiTro becomes vaiTroKhcn, and soDienThoai
  // becomes dienThoaiPersonal.
  const { email = '', vaiTro: vaiTroKhcn = '', soDienThoai: dienThoaiPersonal, hocHam, hocVi } = values;
  const details = { hocHam, hocVi, dienThoaiPersonal };
  // The record decides the kind here, not values.loai, so the caller must pass null for an
  // outsider.
  if (!person) {
    const { hoVaTen_0: hoVaTen, donViCongTac_0: diaChiCongTac = '' } = values;
    return { loai: 0, email, diaChiCongTac, vaiTroKhcn, nguoiKhaiBao: { _id: cvId, hoVaTen, ...details } };
  }
  // The code is stored twice: on the row it marks the member as staff, and under nguoiKhaiBao it
  // fills the person field when the form is opened again.
  const maDinhDanh = person.maCanBo ?? '';
  return {
    loai: 1,
    email,
    donViCongTac: values.donViCongTac_1 ?? '',
    maDinhDanh,
    vaiTroKhcn,
    nguoiKhaiBao: { maDinhDanh, _id: cvId, hoVaTen: tenGiangVien(person), ...details },
  };
}
