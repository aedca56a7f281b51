import { translate } from '@/core/i18n/translate';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import type { BoxProps } from '@/platform/kit/Box';

import { emptyTextOf } from '../load/emptyText';
import type { Choice } from './useChoice';
import { ViewFilterNB } from './ViewFilterNB';

export type ChoiceFilterProps = BoxProps & { choice: Choice; label?: string; placeholder?: string };

/** Draws what `useChoice` holds. After a failure, what waits for the choice offers another try. */
export function ChoiceFilter({ choice, placeholder, ...box }: ChoiceFilterProps) {
  const { options, value, choose, isLoading, hasFailed } = choice;
  return (
    <ViewFilterNB
      data={options}
      defaultValue={value}
      placeholder={hasFailed ? translate('tavlo:Da_co_loi_xay_ra') : placeholder}
      emptyText={emptyTextOf(choice)}
      loading={isLoading}
      width={WIDTH(343)}
      maxWidth="100%"
      alignSelf="center"
      marginTop={HEIGHT(16)}
      marginBottom={0}
      onChange={choose}
      {...box}
    />
  );
}
