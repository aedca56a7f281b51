/*
 * Binds a single required date to the form as mocThoiGianTinh, and lets the picker below hold the
 * form back through HoldField.
 */
import { type FormState, HoldField, useField } from '@/common/components/fields/formState';
import { requiredRule } from '@/common/components/fields/rules';
import type { ResearchType } from '@/network/records/forms';

import { MyDatePicker } from '../dates/MyDatePicker';
import { timeKindOf } from './timeKinds';

type Props = { control: FormState; loaiHinh?: ResearchType; label?: string };

/** When a research work came out. */
export function TimePoint({ control, loaiHinh, label }: Props) {
  const { value, error, onChange, hold } = useField<string>(control, 'mocThoiGianTinh', requiredRule(true));
  // A type without a time kind can still place this field among the others; it then asks for a
  // full day.
  const { type = 'date' } = timeKindOf(loaiHinh) ?? {};
  return (
    <HoldField value={hold}>
      <MyDatePicker required label={label} type={type} value={value} error={error} onChangeValue={onChange} />
    </HoldField>
  );
}
