import type { Rule } from '@/common/components/fields/formState';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { translate } from '@/core/i18n/translate';
import type { FormFieldConfig } from '@/network/records/forms';

import { isWanted } from '../shared/relatedField';

/** False, 0 and blanks are answers. */
const isEmpty = (value: unknown) => {
  if (value === undefined || value === null || value === '' || Number.isNaN(value)) return true;
  return typeof value === 'object' && !(value instanceof Date) && !Object.keys(value).length;
};

/** Whatever can be filled in must be: `batBuoc` only draws the star. */
export const ruleQTD =
  ({ readonly, kieuDuLieu }: FormFieldConfig): Rule =>
  (value) => {
    const isAnswered = kieuDuLieu === EKieuDuLieu.BOOLEAN ? typeof value === 'boolean' : !isEmpty(value);
    return readonly || isAnswered ? undefined : translate('tavlo:Required');
  };

/** A field may show only while another one has certain values. */
export const isFieldShown = (field: FormFieldConfig, valueOf: (code: string) => unknown) => {
  const { truongThongTinLienQuan: controller, giaTriLienQuan } = field;
  return !controller || isWanted(giaTriLienQuan, valueOf(controller));
};
