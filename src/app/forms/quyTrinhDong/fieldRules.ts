import type { FormState, Rule } from '@/common/components/fields/formState';
import { inputRule, requiredRule } from '@/common/components/fields/rules';
import { EKieuDuLieu } from '@/core/constants/formFields';
import type { FormFieldConfig } from '@/network/records/forms';

import { isWanted } from '../shared/relatedField';

const { BOOLEAN, DECIMAL, NUMBER } = EKieuDuLieu;

export function ruleQTD(field: FormFieldConfig, control: FormState, required = false): Rule {
  const { ma, kieuDuLieu: kind, textDisplay, readonly } = field;
  // An editor's text is markup, and nobody could mend a greyed number.
  const isTyped = textDisplay !== 'TEXT_EDITOR' && !readonly;
  const numberRule = inputRule({ required, type: kind }) as Rule;
  // What a record brings into the field of a whole number may be a phone number with dots, or a code.
  const isNumber = () => isTyped && (kind === DECIMAL || (kind === NUMBER && control.hasChanged(ma)));
  // A choice between yes and no is open until one of them is taken.
  const isOpen = (value: unknown) => kind === BOOLEAN && typeof value !== 'boolean';
  return (value) => (isNumber() ? numberRule(value) : requiredRule(required)(isOpen(value) ? undefined : value));
}

/** A field may show only while another one has certain values. */
export const isFieldShown = (field: FormFieldConfig, valueOf: (code: string) => unknown) => {
  const { truongThongTinLienQuan: controller, giaTriLienQuan } = field;
  return !controller || isWanted(giaTriLienQuan, valueOf(controller));
};
