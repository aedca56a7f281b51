import type { Rule } from '@/common/components/fields/formState';
import { inputRule, requiredRule } from '@/common/components/fields/rules';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { isNumber, isPhoneNumber } from '@/core/utils/numbers';
import type { FormFieldConfig } from '@/network/records/forms';

import { isWanted } from '../shared/relatedField';

export function ruleQTD(field: FormFieldConfig, required = false): Rule {
  const { kieuDuLieu: kind, textDisplay, readonly } = field;
  // An editor's text is markup, and nobody could mend a greyed number.
  const isTyped = isNumber(kind) && textDisplay !== 'TEXT_EDITOR' && !readonly;
  const numberRule = inputRule({ required, type: kind }) as Rule;
  // A choice between yes and no is open until one of them is taken.
  const isOpen = (value: unknown) => kind === EKieuDuLieu.BOOLEAN && typeof value !== 'boolean';
  return (value) =>
    isTyped && !isPhoneNumber(value) ? numberRule(value) : requiredRule(required)(isOpen(value) ? undefined : value);
}

/** A field may show only while another one has certain values. */
export const isFieldShown = (field: FormFieldConfig, valueOf: (code: string) => unknown) => {
  const { truongThongTinLienQuan: controller, giaTriLienQuan } = field;
  return !controller || isWanted(giaTriLienQuan, valueOf(controller));
};
