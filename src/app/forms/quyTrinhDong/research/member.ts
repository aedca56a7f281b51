import type { Rule } from '@/common/components/fields/formState';
import { inputRule, requiredRule } from '@/common/components/fields/rules';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { textOptions } from '@/core/constants/options';
import { EHocHam, EHocVi, ELoaiCanBo } from '@/core/constants/research';
import { translate } from '@/core/i18n/translate';
import type { PersonnelRecord } from '@/core/store/types';
import { knownName } from '@/core/utils/person';
import type { FormFieldConfig, ResearchType } from '@/network/records/forms';
import type { ResearchMember } from '@/network/records/research';
import { randomText } from '@/platform/randomText';

export type MemberForm = Partial<ResearchMember> & {
  /** Who was picked, when the member belongs to the staff. */
  nhanSu?: PersonnelRecord;
};

const { TEXT, NUMBER, DECIMAL, DANHMUC } = EKieuDuLieu;

const choice = (ma: string, ten: string, texts: readonly string[]): FormFieldConfig => ({
  ma,
  ten,
  kieuDuLieu: DANHMUC,
  data: textOptions(texts),
});
const input = (ma: string, ten: string, kieuDuLieu: FormFieldConfig['kieuDuLieu'] = TEXT) => ({ ma, ten, kieuDuLieu });
/** Who the member is. The staff are picked by a field of their own. */
export const kindField = choice('loai', translate('tavlo:Loai'), Object.values(ELoaiCanBo));
export const nameField = input('hoVaTen', translate('tavlo:Fullname'));

const required = { batBuoc: true };

/** What is asked about a member of a research work of this type. */
export const memberFields = (loaiHinh?: ResearchType): FormFieldConfig[] => [
  {
    ...choice('danhSachVaiTro', translate('tavlo:Role'), loaiHinh?.danhSachVaiTroThanhVienKhaDung ?? []),
    ...required,
    laDangMang: true,
  },
  ...(loaiHinh?.tinhTheoTungNam
    ? []
    : [{ ...input('tongGio', translate('tavlo:Gio_chuan_NCKH'), DECIMAL), ...required }]),
  ...(loaiHinh?.tinhDiem
    ? [{ ...input('tongDiem', translate('tavlo:Diem_san_pham_NCKH'), DECIMAL), ...required }]
    : []),
  { ...input('donVi', 'Cơ quan/đơn vị công tác'), ...required, textarea: true },
  input('soDienThoai', translate('tavlo:Phone_number'), NUMBER),
  input('email', 'Email'),
  choice('hocHam', 'Học hàm', Object.values(EHocHam)),
  choice('hocVi', 'Học vị', Object.values(EHocVi)),
];

/** Points and hours are counted; the phone number is as the staff's records have it, which may be two. */
export const memberRule = ({ kieuDuLieu: type, batBuoc: required }: FormFieldConfig) =>
  (type === DECIMAL ? inputRule({ required, type }) : requiredRule(required)) as Rule;

/** What the record of a staff member tells about them. */
export const detailsOf = (person: PersonnelRecord) => ({
  email: person.email ?? '',
  donVi: person.donViChinh?.ten ?? '',
  soDienThoai: person.sdtCaNhan ?? '',
  hocHam: person.danhSachHocHam?.[0]?.danhHieu ?? person.hocHam ?? undefined,
  hocVi: person.hocVi ?? person.chatLuongNhanSu ?? undefined,
});

const isStaff = ({ loai }: MemberForm) => loai === ELoaiCanBo.TRONG_HOC_VIEN;

/** The member as the declaration keeps it. `before` is what it was when the form opened. */
export function memberOf({ nhanSu, ...form }: MemberForm, before: MemberForm = {}): ResearchMember {
  return { ...form, ...(isStaff(form) ? staffMember(nhanSu, before) : outsider(form, before)) };
}

function staffMember(picked: PersonnelRecord | undefined, before: MemberForm) {
  const { hoVaTen = '', maDinhDanh = '', maDonVi = '', ssoId = '' } = before;
  if (!picked) return { hoVaTen, maDinhDanh, maDonVi, ssoId };
  return {
    hoVaTen: knownName(picked) ?? '',
    maDinhDanh: picked.maCanBo ?? '',
    maDonVi: picked.donViChinh?.maDonVi ?? '',
    ssoId: picked.ssoId ?? '',
  };
}

/**
 * Somebody from outside has no staff code, since whoever has one counts as staff. Their id stays, because their share
 * of the hours is stored under it.
 */
const outsider = ({ hoVaTen }: MemberForm, before: MemberForm) => ({
  hoVaTen,
  maDinhDanh: '',
  maDonVi: '',
  ssoId: (!isStaff(before) && before.ssoId) || randomText(20, 'abcdefghijklmnopqrstuvwxyz0123456789'),
});
