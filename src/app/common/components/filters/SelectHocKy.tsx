import { translate } from '@/core/i18n/translate';
import { rowsOf } from '@/network/calls/answers';
import { getDSKyHoc } from '@/network/calls/courseRegistration';

import { ChoiceFilter, type ChoiceFilterProps } from './ChoiceFilter';
import { useChoice } from './useChoice';

/** One of the student's semesters, at the start the newest. */
export const useSemester = () =>
  useChoice(() => rowsOf(getDSKyHoc({ condition: { active: true }, sort: { ma: -1 } })), {
    label: ({ ma, ten }) => ten ?? ma,
    value: 'ma',
  });

export const SelectHocKy = (props: ChoiceFilterProps) => (
  <ChoiceFilter placeholder={translate('tavlo:Select_semester')} {...props} />
);
