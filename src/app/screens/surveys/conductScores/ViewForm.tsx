/*
 * Draws one block of a sheet: a heading and, under it, its questions, each as a field or as plain
 * text. The block keeps only whether it is open; the scores live in the form state passed as
 * control, under the id of the question. Unfold gives the fields inside a way to open the block
 * again.
 */
import { unbroken } from '@/platform/kit/unbroken';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type FormState, useFormValue } from '@/common/components/fields/formState';
import { InputLabel } from '@/common/components/fields/InputLabel';
import { ScoreField } from '@/common/components/fields/ScoreField';
import { Unfold } from '@/common/components/fields/wrongFields';
import type { SurveyBlock, SurveyQuestion } from '@/network/records/surveys';
import { Collapse } from '@/platform/kit/Collapse';
import { Divider } from '@/platform/kit/Divider';
import { KitIcon } from '@/platform/kit/icons';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

type Props = {
  item: SurveyBlock;
  control: FormState;
  disabled: boolean;
  isLast: boolean;
};

/** A block of criteria that opens and closes. What was typed inside stays; a score that can't be sent opens it. */
export function ViewForm({ item, control, disabled, isLast }: Props) {
  const { tieuDe, isTieuDeDanhMuc } = item;
  // A block may have no questions. It is then a mere heading, without an arrow and with nothing to
  // press.
  const questions = item.danhSachCauHoi ?? [];
  const [isOpen, setIsOpen] = useState(true);
  // Kept the same between renders, so that the value given to Unfold doesn't change each time the
  // block opens or closes.
  const unfold = useCallback(() => setIsOpen(true), []);
  const title = (
    <Text fontWeight={isTieuDeDanhMuc ? '600' : '400'} color="black" style={styles.title}>
      {tieuDe}
    </Text>
  );
  return (
    <>
      {questions.length ? (
        <>
          <Pressable aria-expanded={isOpen} hitSlop={0} style={styles.heading} onPress={() => setIsOpen(!isOpen)}>
            {title}
            <KitIcon name={isOpen ? 'chevronUp' : 'chevronDown'} />
          </Pressable>
          <Collapse isOpen={isOpen}>
            <View style={styles.questions}>
              <Unfold value={unfold}>
                {questions.map((question) => (
                  <Question key={question._id} question={question} control={control} disabled={disabled} />
                ))}
              </Unfold>
            </View>
          </Collapse>
        </>
      ) : (
        <View style={styles.heading}>{title}</View>
      )}
      {!isLast && <Divider />}
    </>
  );
}

type QuestionProps = Pick<Props, 'control' | 'disabled'> & { question: SurveyQuestion };

/**
 * The texts for a score that can't be sent; the bound in them is the one given to the field as min
 * or max.
 */
const messages = {
  notANumber: 'Please enter a valid number',
  tooLow: (min: number) => `Yêu cầu nhập giá trị lớn hơn ${min}`,
  tooHigh: (max: number) => `Yêu cầu nhập giá trị nhỏ hơn ${max}`,
};

/** Far enough for any score that may go beyond its bounds. */
const WIDE = 100_000;

/**
 * Chooses between reading and typing. Points for evidence are read-only even on a sheet that is
 * open for scoring, as they are not the student's to type.
 */
function Question({ question, control, disabled }: QuestionProps) {
  const { _id, loai, noiDungCauHoi = '', choPhepVuotKhung, gioiHanDuoiTuyenTinh, gioiHanTrenTuyenTinh } = question;
  // Read before the early return below, because a hook has to run on each render, whichever branch
  // is taken.
  const score = useFormValue(control, _id) as string | undefined;
  // Bounds of 0 and 5 give "(0 - 5 điểm)". A missing bound shows as dashes, while 0 is a real
  // bound and is shown.
  const hint = unbroken(`(${gioiHanDuoiTuyenTinh ?? '--'} - ${gioiHanTrenTuyenTinh ?? '--'} điểm)`);
  // A question without points reads as 0 here, so in this view it can't be told from one that was
  // given 0.
  if (disabled || loai === 'diemMinhChung') {
    return <InputLabel isDisabled label={noiDungCauHoi} hint={hint} value={String(score || 0)} />;
  }
  // Where going beyond the bounds is allowed, the field gets -100000 to 100000 while the hint
  // keeps the real range: with bounds of 0 and 5, a 7 is within the limits. Otherwise the bounds
  // apply as they are, and a missing one is passed on as undefined.
  return (
    <ScoreField
      control={control}
      name={_id}
      label={noiDungCauHoi}
      hint={hint}
      placeholder=""
      messages={messages}
      min={choPhepVuotKhung ? -WIDE : gioiHanDuoiTuyenTinh}
      max={choPhepVuotKhung ? WIDE : gioiHanTrenTuyenTinh}
    />
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 },
  title: { flex: 1 },
  questions: { paddingBottom: 4 },
});
