/*
 * Draws the registration form for the dormitory, filled in as far as the account allows. `startOf`
 * maps the account to the names of the fields, the form state holds what is typed from then on,
 * and each field finds its value in it by `name`. Pressing the button leads to a popup with the
 * same notice that stands at the top; nothing is sent from here. A name must therefore match
 * between `startOf` and its field, or the field starts empty.
 */
import { StyleSheet } from 'react-native';

import { DatePickerForm } from '@/common/components/fields/DatePickerForm';
import { useFormState } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { UploadFileForm } from '@/common/components/fields/UploadFileForm';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import type { Account } from '@/core/store/types';
import { useAccount } from '@/core/store/useAccount';
import { popupOk } from '@/core/utils/interaction';
import { AlertBar } from '@/platform/kit/AlertBar';
import { Text } from '@/platform/kit/Text';

/**
 * The labels follow the language, but the values are fixed Vietnamese words. The account's gender
 * is put into the same field, so these values have to agree with the way accounts write it.
 */
const genders = [
  { label: translate('hoSoNhanSu:male'), value: 'Nam' },
  { label: translate('hoSoNhanSu:female'), value: 'Nữ' },
];
/**
 * Labels and values differ here: the form keeps the short code, such as "A1".
 */
const houses = [
  { label: 'Nhà A1', value: 'A1' },
  { label: 'Nhà A2', value: 'A2' },
];

// The gateway takes no registrations yet.
const NOT_SENT = 'Nhà trường chưa nhận đăng ký ký túc xá qua ứng dụng. Đơn chưa được gửi.';

/** What the account knows already; the person may correct it. */
const startOf = ({ lopHanhChinhList, nganh, khoaSinhVien, ...account }: Account) => ({
  hoTen: account.fullname,
  gioiTinh: account.gioiTinh ?? undefined,
  ngaySinh: account.ngaySinh ?? undefined,
  queQuan: account.queQuan,
  cccd: account.cccd,
  ngayCap: account.ngayCapCccd ?? new Date(),
  noiCap: account.noiCapCccd,
  hoKhau: account.hoKhauThuongTru,
  lop: lopHanhChinhList?.[0]?.ten,
  nganh: typeof nganh === 'string' ? nganh : nganh?.ten,
  khoa: khoaSinhVien?.ten,
  maSinhVien: account.ma,
  // Records write phone numbers with blanks, which the field doesn't take.
  dienThoai: account.soDienThoai?.replace(/\D/g, ''),
  email: account.email,
});

/** The form to ask for a place in the dormitory. */
export default function ThemMoiDangKyKTX() {
  const { account } = useAccount();
  // Without an account the form starts from an empty object: the fields are blank, apart from the
  // date of issue, which falls back to today. With one, a phone number such as "0912 345 678"
  // starts as "0912345678", the class is the first in the account's list, and the branch of study
  // may come as plain text or as a record with a name.
  const control = useFormState<Record<string, unknown>>(startOf(account ?? {}));
  // `control.submit` wraps the popup into the handler for the button, so it is called here once
  // per drawing and not at the press itself.
  const submit = control.submit(() => popupOk(translate('tavlo:Notice_t'), NOT_SENT));
  // These three sets of props are spread into the fields below. Fields that get `control` alone,
  // the student code and the priority group, are the ones that may stay empty.
  const text = { control, required: true };
  const number = { ...text, type: EKieuDuLieu.NUMBER };
  // The date field calls its flag `isRequired`, unlike the others, so `text` can't be spread into
  // it. `as const` keeps the mode as the literal 'date' instead of any string.
  const date = { control, isRequired: true, mode: 'date' } as const;
  return (
    <ScreenFrame title={translate('tavlo:Dorm_register')}>
      <FormScroll>
        {/* Told at the top, before anybody fills in twenty fields for nothing. */}
        <AlertBar status="warning" marginBottom={12}>
          <Text style={styles.notice}>{NOT_SENT}</Text>
        </AlertBar>
        <InputNBForm {...text} name="hoTen" label="Họ và tên" />
        <SingleSelectForm {...text} name="gioiTinh" label={translate('tavlo:Gender')} data={genders} />
        <DatePickerForm {...date} name="ngaySinh" label="Ngày tháng năm sinh" />
        <InputNBForm {...text} name="queQuan" label="Quê quán" />
        <InputNBForm {...number} name="cccd" label="Số CCCD/CMND" />
        <DatePickerForm {...date} name="ngayCap" label="Ngày cấp" />
        <InputNBForm {...text} name="noiCap" label="Nơi cấp" />
        <InputNBForm {...text} textArea name="hoKhau" label="Hộ khẩu thường trú" />
        <InputNBForm {...text} name="lop" label="Là SV Lớp" />
        <InputNBForm {...text} name="nganh" label="Khoa (ngành)" />
        <InputNBForm {...text} name="khoa" label="Khoá" />
        <InputNBForm control={control} name="maSinhVien" label="Mã số HSSV" />
        <InputNBForm control={control} name="uuTien" label="Đối tượng ưu tiên ở nội trú" />
        <InputNBForm {...number} name="dienThoai" label="Điện thoại liên hệ" />
        <InputNBForm {...text} name="email" keyboardType="email-address" label={translate('tavlo:Email')} />
        <InputNBForm {...text} name="nguoiBaoTin" label="Khi cần báo tin cho" />
        <InputNBForm {...number} name="dienThoaiBaoTin" label="Điện thoại" />
        <InputNBForm {...text} textArea name="diaChiBaoTin" label={translate('tavlo:Address')} />
        <SingleSelectForm {...text} name="noiNoiTru" label="Nơi nội chú" data={houses} />
        <DatePickerForm {...date} name="ngayBatDau" label="Ngày bắt đầu nội trú" />
        <UploadFileForm {...text} singleType name="minhChung" label="Minh chứng" />
        <BaseButtonNB title={translate('tavlo:Add')} onPress={submit} />
      </FormScroll>
    </ScreenFrame>
  );
}

/**
 * Lets the notice take the width that is left in the bar, so that its long text wraps there.
 */
const styles = StyleSheet.create({ notice: { flex: 1 } });
