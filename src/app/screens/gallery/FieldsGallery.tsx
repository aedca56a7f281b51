/*
 * Shows the form fields in two ways: tied to one form state by control and name, and standing
 * alone with just a default. The form state is created at the top and passed down to the fields,
 * to the save button and to a text that prints the current values, so an edit can be followed from
 * field to state.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { DatePickerForm } from '@/common/components/fields/DatePickerForm';
import { DVHCForm } from '@/common/components/fields/DVHCForm';
import { type FormState, useFormState, useFormValues } from '@/common/components/fields/formState';
import { InputLabel } from '@/common/components/fields/InputLabel';
import { InputNB } from '@/common/components/fields/InputNB';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { MultiChoiceForm } from '@/common/components/fields/MultiChoiceForm';
import { ScoreField } from '@/common/components/fields/ScoreField';
import { SingleSelect } from '@/common/components/fields/SingleSelect';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { UploadFileForm } from '@/common/components/fields/UploadFileForm';
import { UploadFileV2 } from '@/common/components/fields/UploadFileV2';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { HTMLInputForm } from '@/forms/shared/fields/HTMLInputForm';
import { Text } from '@/platform/kit/Text';

const longLabel = 'Cơ quan, đơn vị ban hành quyết định bổ nhiệm và người ký quyết định';
/**
 * Choices are picked by value, so 'cntt' stands for the long first label. The last one is disabled
 * and shows how a choice looks that can't be taken.
 */
const units = [
  { label: 'Khoa Công nghệ thông tin và Truyền thông, cơ sở đào tạo tại Thành phố Hồ Chí Minh', value: 'cntt' },
  { label: 'Phòng Đào tạo', value: 'pdt' },
  { label: 'Trung tâm đã giải thể', value: 'old', isDisabled: true },
];
/**
 * Runs from 1926 to 2025. The values are numbers, so a default has to be the number 2004 and not
 * the text '2004'; it sits at index 78, far down the list.
 */
const years = Array.from({ length: 100 }, (_, i) => ({ label: `Năm ${1926 + i}`, value: 1926 + i }));
/**
 * Mixes the two shapes a file can come in, an object with a url and a plain string, so the upload
 * fields are shown with both.
 */
const files = [
  {
    url: 'https://files.example/1712-quyet-dinh-bo-nhiem-can-bo-giang-vien-khoa-cong-nghe-thong-tin-va-truyen-thong.pdf',
  },
  'https://files.example/anh.png',
];

/** The form fields: empty, filled with long names, and disabled. */
export default function FieldsGallery() {
  // The keys have to match the name of a field in InForm; a name without a key here starts with no
  // value from the form.
  const form = useFormState({ soQuyetDinh: '1234/QĐ-ĐHKT', heSo: 2.34, donVi: 'cntt' });
  // What the press runs is the function that form.submit returns; the empty one passed in is where
  // the values would be used.
  return (
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      <InForm form={form} />
      <BaseButtonNB title="Lưu" onPress={form.submit(() => {})} />
      <Values form={form} />
      <Alone />
    </ScrollView>
  );
}

/**
 * Fields meet their values by name, so two fields with one name would share a value. chucVu and
 * batDau bring a defaultValue of their own instead of a starting value in the form. The one for
 * batDau is in UTC: 02:00Z is 09:00 on the same day at UTC+7.
 */
function InForm({ form }: { form: FormState }) {
  return (
    <View>
      <InputNBForm control={form} name="soQuyetDinh" label="Số quyết định" required />
      <InputNBForm control={form} name="coQuan" label={longLabel} required />
      <InputNBForm control={form} name="heSo" label="Hệ số" type={EKieuDuLieu.DECIMAL} min={0} max={10} />
      <SingleSelectForm control={form} name="donVi" label="Đơn vị" data={units} required />
      <SingleSelectForm control={form} name="chucVu" label="Chức vụ" data={units} defaultValue="cntt" />
      <DatePickerForm control={form} name="ngayKy" label="Ngày ký" mode="date" isRequired />
      <DatePickerForm control={form} name="batDau" label={longLabel} defaultValue="2025-03-01T02:00:00.000Z" />
      <MultiChoiceForm control={form} name="khoa" label="Đơn vị phối hợp" data={units} required />
      <DVHCForm control={form} name="diaChi" label="Hộ khẩu thường trú" isRequired />
      <InputNBForm control={form} name="ghiChu" label="Ghi chú" textArea />
      <ScoreField control={form} name="diem" label="Ý thức học tập" hint="(5 - 20 điểm)" min={5} max={20} />
      <HTMLInputForm control={form} name="noiDung" label="Nội dung" required />
      <UploadFileForm control={form} name="tep" label="Tệp đính kèm" required />
      <UploadFileForm control={form} name="minhChung" label={longLabel} arrayFile={files} />
    </View>
  );
}

/**
 * Calls the hook in a component of its own, so a re-render that the hook sets off stays within
 * this text. JSON.stringify leaves out keys whose value is undefined, so such a name is missing
 * here and not shown as null.
 */
function Values({ form }: { form: FormState }) {
  return (
    <Text fontSize="xs" color="gray.600" testID="values">
      {JSON.stringify(useFormValues(form), null, 1)}
    </Text>
  );
}

/**
 * None of these gets a control or a name, so nothing entered here reaches the values printed
 * above. The two upload fields get a changeListFile that does nothing.
 */
function Alone() {
  return (
    <View>
      <InputNB label="Họ và tên" defaultValue="Công Tằng Tôn Nữ Hoàng Phương Thanh Nguyên" isDisabled />
      <SingleSelect label="Đơn vị" data={units} defaultValue="cntt" isDisabled />
      <SingleSelect label="Năm sinh" data={years} defaultValue={2004} />
      <InputLabel label="Điểm tự đánh giá" keyboardType="numeric" />
      <InputLabel label="Nhận xét của đơn vị" textArea />
      <UploadFileV2 label="Minh chứng" isRequired arrayFile={files} changeListFile={() => {}} />
      <UploadFileV2 label={longLabel} labelLong changeListFile={() => {}} fileTypeAllow={['image', 'pdf']} imageOnly />
    </View>
  );
}

const styles = StyleSheet.create({ page: { padding: WIDTH(16), paddingBottom: HEIGHT(60), gap: HEIGHT(16) } });
