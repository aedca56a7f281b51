/*
 * Draws one evaluation sheet: the person's data in a card, then folded sections with the
 * questions, the class and three texts. The caller owns the form state; the fields here write into
 * it under their names, and the class is worked out from its values again at each render. `side`
 * and `isDisabled` together decide which fields are open, so one sheet serves the person and the
 * unit alike. Nothing is loaded or saved here.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { type FormState, useFormValues } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { ScoreField } from '@/common/components/fields/ScoreField';
import { FoldedSection } from '@/common/components/rows/FoldedSection';
import { LabelRows } from '@/common/components/rows/LabelRows';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { translate } from '@/core/i18n/translate';
import type { PersonnelRecord } from '@/core/store/types';
import { dayText } from '@/core/utils/days';
import { HEIGHT } from '@/core/utils/sizing';
import { unbroken } from '@/platform/kit/unbroken';
import type { SurveyForm, SurveyQuestion } from '@/network/records/surveys';
import { RadioGroup } from '@/platform/kit/Radio';
import { Text } from '@/platform/kit/Text';

import { classOf, classOptions, highestTotal, ownTotal, scoreName, type SheetValues, type Side } from './evaluation';

/**
 * `isDisabled` closes the whole sheet, while `side` says whose fields stay open otherwise.
 * `person` may be missing or null, and the rows of the card then get undefined as their values.
 */
type Props = {
  form: FormState<SheetValues>;
  questions: SurveyForm;
  person?: Pick<PersonnelRecord, 'hoTen' | 'ngaySinh' | 'chucDanhNgheNghiep' | 'donViChinh'> | null;
  side: Side;
  isDisabled: boolean;
};

export function EvaluationSheet({ form, questions, person, side, isDisabled }: Props) {
  // The unit's two texts open only for the unit on an open sheet: with `side` 'caNhan' they are
  // locked even if `isDisabled` is false. The conclusion in section V doesn't depend on this and
  // is locked for both sides.
  const isUnitLocked = isDisabled || side !== 'donVi';
  return (
    <FormScroll style={styles.page}>
      <ThongTinChung person={person} />
      <View>
        <FoldedSection startsOpen title="I. ĐÁNH GIÁ KẾT QUẢ CÔNG TÁC, TU DƯỠNG, RÈN LUYỆN CỦA VIÊN CHỨC">
          {questions.danhSachKhoi?.map(({ _id, tieuDe, danhSachCauHoi }, i) => (
            <View key={_id ?? i}>
              <Text fontWeight="500">
                {tieuDe}
                <Points value={highestTotal(danhSachCauHoi)} />
              </Text>
              {danhSachCauHoi?.map((question) => (
                <InputDanhGia key={question._id} {...{ form, question, side, isDisabled }} />
              ))}
            </View>
          ))}
          {/* Somebody who may not be evaluated has no template. */}
          {!questions.danhSachKhoi?.length && <ItemTrong isSmall />}
        </FoldedSection>
        <FoldedSection title="II. TỰ PHÂN LOẠI CỦA VIÊN CHỨC">
          <TuPhanLoai form={form} questions={questions} />
        </FoldedSection>
        <InputNhanXet
          form={form}
          name="yKienDonVi"
          label="III. Ý KIẾN CỦA TẬP THỂ ĐƠN VỊ (kết quả họp toàn thể viên chức của đơn vị)"
          isDisabled={isUnitLocked}
        />
        <InputNhanXet
          form={form}
          name="ketQuaKetLuan"
          label="IV. KẾT QUẢ TỔNG HỢP ĐỂ XẾP LOẠI VIÊN CHỨC (phần này do Trưởng hoặc Phó phụ trách đơn vị đề xuất đánh giá, phân loại)"
          isDisabled={isUnitLocked}
        />
        <InputNhanXet
          form={form}
          name="lanhDaoHocVien"
          label="V. LÃNH ĐẠO HỌC VIỆN KẾT LUẬN ĐÁNH GIÁ, PHÂN TÍCH"
          isDisabled
        />
      </View>
    </FormScroll>
  );
}

const ThongTinChung = ({ person }: Pick<Props, 'person'>) => (
  <Card>
    <LabelRows
      rows={[
        { label: translate('tavlo:Fullname'), value: person?.hoTen },
        { label: translate('tavlo:Date_of_birth'), value: person?.ngaySinh && dayText(person.ngaySinh) },
        {
          label: 'Chức danh nghề nghiệp, chức vụ quản lý',
          value: person?.chucDanhNgheNghiep,
          multiLine: !!person?.chucDanhNgheNghiep,
        },
        { label: 'Đơn vị / bộ phận công tác', value: person?.donViChinh?.ten },
      ]}
    />
  </Card>
);

/**
 * Yields false for 0 as well as for undefined, so neither a question without an upper limit nor a
 * block that sums to 0 gets a bracket. The `!!` matters: a plain `value &&` would hand React the 0
 * itself, which it prints.
 */
const Points = ({ value }: { value?: number }) =>
  !!value && <Text color="primary.500">{unbroken(` (${value} điểm)`)}</Text>;

type ScoreProps = Pick<Props, 'form' | 'side' | 'isDisabled'> & { question: SurveyQuestion };

/** A question with the scores of both sides. */
function InputDanhGia({ form, question, side, isDisabled }: ScoreProps) {
  // A lower limit left undefined becomes 0. A missing upper limit becomes 100 in the field below,
  // yet counts as 0 in `highestTotal` and shows no points next to the question.
  const { _id, noiDungCauHoi, batBuoc, gioiHanDuoiTuyenTinh: min = 0, gioiHanTrenTuyenTinh } = question;
  // Both sides' fields are drawn whoever is looking, but a field can be edited or required only
  // for its own side. With `side` 'donVi', the 'caNhan' field is locked and not required, whatever
  // `batBuoc` says.
  const scoreOf = (scorer: Side, label: string) => (
    <ScoreField
      control={form}
      name={scoreName(_id, scorer)}
      label={label}
      min={min}
      max={gioiHanTrenTuyenTinh ?? 100}
      required={batBuoc && scorer === side && !isDisabled}
      isDisabled={isDisabled || scorer !== side}
    />
  );
  return (
    <View style={styles.question}>
      <Text style={styles.text}>
        {noiDungCauHoi}
        <Points value={gioiHanTrenTuyenTinh} />
      </Text>
      {scoreOf('caNhan', translate('tavlo:Diem_tu_danh_gia'))}
      {scoreOf('donVi', translate('tavlo:Diem_don_vi_danh_gia'))}
    </View>
  );
}

/**
 * The class can't be picked: it follows from the person's own scores, so the radio group is
 * disabled and its handler does nothing. A total of 89.5 marks the class that begins at 80; above
 * 100 `classOf` gives undefined, which is the value of no choice.
 */
function TuPhanLoai({ form, questions }: Pick<Props, 'form' | 'questions'>) {
  const total = ownTotal(questions, useFormValues(form));
  return (
    <>
      <Text fontWeight="500" style={styles.text}>
        {translate('tavlo:Diem_tu_danh_gia')}: {total}
      </Text>
      <RadioGroup isDisabled choices={classOptions} value={classOf(total)} onChange={() => {}} />
    </>
  );
}

type NoteProps = Pick<Props, 'form' | 'isDisabled'> & { name: string; label: string };

/**
 * `name` is a key in the same form state as the scores. The names passed above have no dot, while
 * `scoreName` puts one before the side, so texts and scores can't overwrite each other.
 */
const InputNhanXet = ({ form, name, label, isDisabled }: NoteProps) => (
  <FoldedSection title={label}>
    <InputNBForm textArea control={form} name={name} placeholder={label} isDisabled={isDisabled} />
  </FoldedSection>
);

const styles = StyleSheet.create({
  page: { gap: HEIGHT(12) },
  question: { paddingTop: HEIGHT(12) },
  text: { marginBottom: HEIGHT(8) },
});
