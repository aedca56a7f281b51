import { translate } from '@/core/i18n/translate';
import { isOpenNow } from '@/core/utils/dateRanges';
import { rowsOf } from '@/network/calls/answers';
import { getDSKyHoc } from '@/network/calls/courseRegistration';

import { ChoiceFilter, type ChoiceFilterProps } from './ChoiceFilter';
import { useChoice } from './useChoice';

type Options = {
  /** For what belongs to the day, such as exams: the next semester stands in the list long before it begins. */
  hasBegun?: boolean;
};

/** One of the student's semesters, at the start the newest. */
export const useSemester = ({ hasBegun = false }: Options = {}) =>
  useChoice(() => rowsOf(getDSKyHoc({ condition: { active: true }, sort: { ma: -1 } })), {
    label: ({ ma, ten }) => ten ?? ma,
    value: 'ma',
    isStart: ({ thoiGianBatDau }) => !hasBegun || isOpenNow({ thoiGianBatDau }),
  });

export const SelectHocKy = (props: ChoiceFilterProps) => (
  <ChoiceFilter placeholder={translate('tavlo:Select_semester')} {...props} />
);
