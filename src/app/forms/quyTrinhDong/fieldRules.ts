import type { Rule } from '@/common/components/fields/formState';
import { requiredRule } from '@/common/components/fields/rules';
import { EKieuDuLieu } from '@/core/constants/formFields';
import type { FormFieldConfig } from '@/network/records/forms';

import { isWanted } from '../shared/relatedField';

/** A choice between yes and no is open until one of them is taken. */
export const ruleQTD =
  ({ kieuDuLieu }: FormFieldConfig, required = false): Rule =>
  (value) =>
    requiredRule(required)(kieuDuLieu === EKieuDuLieu.BOOLEAN && typeof value !== 'boolean' ? undefined : value);

/** A field may show only while another one has certain values. */
export const isFieldShown = (field: FormFieldConfig, valueOf: (code: string) => unknown) => {
  const { truongThongTinLienQuan: controller, giaTriLienQuan } = field;
  return !controller || isWanted(giaTriLienQuan, valueOf(controller));
};
