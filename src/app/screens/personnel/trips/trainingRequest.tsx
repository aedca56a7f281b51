/*
 * Describes the training request for the shared form code: its catalogues, start values, fields,
 * and the names that go along with chosen ids. The fields depend on the current values, so the
 * country appears only for a training abroad. Once a body has been built from this description,
 * asked completes it with the account and with empty texts for values that are gone. It has to run
 * last, because it looks at what the body lacks.
 */
import type { FormState } from '@/common/components/fields/formState';
import { translate } from '@/core/i18n/translate';
import { getState } from '@/core/store/RXStore';
import { HTMLInputForm } from '@/forms/shared/fields/HTMLInputForm';
import {
  getBangCapChungChi,
  getHinhThucDaoTao,
  getLoaiBoiDuong,
  getQuocGia,
} from '@/network/calls/personnelCatalogues';
import type { NamedRecord } from '@/network/records/common';
import type { TrainingProcessRecord } from '@/network/records/personnelHistory';

import type { AnyRecord, Description } from '../fields/description';
import { ABROAD, AT_HOME, choicesIn, namesOf, placeOptions, withId } from '../records/parts';

/**
 * The keys are the names under which fields and also find the loaded entries.
 */
const lists = {
  kinds: getLoaiBoiDuong,
  certificates: getBangCapChungChi,
  modes: getHinhThucDaoTao,
  countries: getQuocGia,
};

/**
 * The placeholder comes from the label: 'Chứng chỉ' gives 'Nhập chứng chỉ'. The generic name keeps
 * its literal type, which lets it be checked against the fields of a training.
 */
const text = <Name extends string>(name: Name, label: string) =>
  ({ as: 'text', name, label, placeholder: `Nhập ${label.toLowerCase()}` }) as const;
/**
 * An empty date goes out as null and not as an empty text.
 */
const date = <Name extends string>(name: Name, label: string) => ({ as: 'date', name, label, sends: 'null' }) as const;
/**
 * Has no name or options yet; each use below adds its own.
 */
const choice = (label: string) => ({ as: 'select', label, placeholder: `Chọn ${label.toLowerCase()}` }) as const;

const drawBasis = (form: FormState) => (
  <HTMLInputForm control={form} name="canCu" label="Căn cứ" placeholder="Nhập căn cứ" />
);

/** A training that somebody chose by themselves and wants to have approved. */
export const trainingRequest: Description<TrainingProcessRecord, typeof lists> = {
  lists,
  // A new request starts at home, and so does a stored one whose place is empty, so the required
  // place has a value from the start. A null start date becomes undefined.
  start: (request) => ({ noiBoiDuong: request?.noiBoiDuong || AT_HOME, tuNgay: request?.tuNgay ?? undefined }),

  fields({ values, lists }) {
    // Read straight from the store at each call. This doesn't subscribe to it, so a changed
    // account shows up when the fields are next worked out.
    const { account } = getState('app');
    return [
      { as: 'shown', label: translate('tavlo:Fullname'), value: account?.hoTen },
      { as: 'shown', label: translate('tavlo:Unit'), value: account?.donViChinh?.ten },
      { as: 'shown', label: translate('hoSoNhanSu:viTriChucDanh'), value: account?.donViViTri?.tenChucVu },
      {
        ...choice(translate('hoSoNhanSu:loaiBoiDuong')),
        name: 'loaiBoiDuongId',
        options: namesOf(lists.kinds),
        required: true,
      },
      {
        ...choice(translate('hoSoNhanSu:bangCapChungChi')),
        name: 'bangCapChungChiId',
        options: namesOf(lists.certificates),
        required: true,
      },
      {
        ...choice(translate('tavlo:Country_study_in')),
        name: 'noiBoiDuong',
        options: placeOptions,
        required: true,
      },
      values.noiBoiDuong === ABROAD && {
        ...choice(translate('tavlo:Country')),
        name: 'quocGiaBoiDuongId',
        options: choicesIn(lists.countries, 'tenQuocTich', '_id'),
      },
      {
        ...choice(translate('hoSoNhanSu:hinhThucDaoTao')),
        name: 'hinhThucDaoTaoId',
        options: namesOf(lists.modes),
        required: true,
      },
      text('donViToChuc', translate('hoSoNhanSu:donViToChuc')),
      text('diaDiemToChuc', translate('hoSoNhanSu:diaDiemToChuc')),
      { ...text('khoaBoiDuongTapHuan', translate('hoSoNhanSu:chuDeDaoTaoBoiDuong')), as: 'area' },
      text('soQuyetDinh', translate('hoSoNhanSu:soQuyetDinh')),
      date('ngayQuyetDinh', translate('hoSoNhanSu:ngayQuyetDinh')),
      { ...date('tuNgay', translate('tavlo:FromDate')), required: true },
      { ...date('denNgay', translate('tavlo:ToDate')), from: 'tuNgay' },
      { ...date('giaHanDenNgay', translate('tavlo:Extended_to')), from: 'tuNgay' },
      text('nguonKinhPhi', translate('hoSoNhanSu:nguonKinhPhi')),
      { ...text('kinhPhi', translate('tavlo:Expense')), as: 'number', kind: 'amount', sends: 'null' },
      text('chungChi', translate('hoSoNhanSu:chungChi')),
      date('ngayCap', translate('hoSoNhanSu:ngayCap')),
      { as: 'own', name: 'canCu', draw: drawBasis, sends: 'null' },
      { as: 'file', name: 'fileDinhKemKetQua', label: translate('tavlo:Attach_result') },
      { as: 'file', name: 'fileDinhKemSoQuyetDinh', label: translate('tavlo:Attach_decision_num') },
    ];
  },

  follows: {
    loaiBoiDuong: ['loaiBoiDuongId'],
    tenBangCapChungChi: ['bangCapChungChiId'],
    maQuocTich: ['noiBoiDuong', 'quocGiaBoiDuongId'],
    tenQuocTich: ['noiBoiDuong', 'quocGiaBoiDuongId'],
  },
  // Looks up the names behind the chosen ids. A catalogue that hasn't come gives no name, which is
  // why the screen holds back saving while they load. For a training at home the country's code
  // and name are left out, even if an id is still there, and asked then sends them as empty texts.
  also({ values, lists }) {
    const country = withId(lists.countries, values.quocGiaBoiDuongId);
    return {
      loaiBoiDuong: withId(lists.kinds, values.loaiBoiDuongId),
      tenBangCapChungChi: withId(lists.certificates, values.bangCapChungChiId)?.ten,
      ...(values.noiBoiDuong === ABROAD && { maQuocTich: country?.ma, tenQuocTich: country?.tenQuocTich }),
    };
  },
};

/** The gateway keeps the old value of a field that isn't sent. */
const emptyTexts = [
  'fileDinhKemKetQua',
  'fileDinhKemSoQuyetDinh',
  'maQuocTich',
  'tenQuocTich',
  'quocGiaBoiDuongId',
] as const;

/** The request with whoever asks. */
export function asked(training: AnyRecord): AnyRecord {
  // Both tokens are taken off before the account goes into the body; whatever else it holds is
  // sent. Without an account, thongTinNhanSu becomes an empty object.
  const { token: _token, accessToken: _accessToken, ...account } = getState('app').account ?? {};
  // Null and undefined become an empty text, and other values stay. After a switch from abroad to
  // home, a lacking tenQuocTich is sent as '', which replaces the stored 'Nhật Bản'.
  const texts = Object.fromEntries(emptyTexts.map((name) => [name, training[name] ?? '']));
  // A stored kind may have just _id and ten. 'Ngoại ngữ' then gets the chosen id as its value and
  // 'Ngoại ngữ' as its label, while null or undefined is passed on as it is.
  const kind = training.loaiBoiDuong as NamedRecord | null | undefined;
  return {
    ...training,
    ...texts,
    // As a choice, which a stored one may not be.
    loaiBoiDuong: kind && { ...kind, value: training.loaiBoiDuongId, label: kind.ten },
    isCaNhan: true,
    hoTen: account.hoTen,
    thongTinNhanSu: account,
  };
}
