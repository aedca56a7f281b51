import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import type { BoxProps } from '@/platform/kit/Box';

import { emptyTextOf } from '../load/emptyText';
import type { Choice } from './useChoice';
import { ViewFilterNB } from './ViewFilterNB';

export type ChoiceFilterProps = BoxProps & { choice: Choice; label?: string; name?: string; placeholder?: string };

/** Draws what `useChoice` holds. What waits for the choice tells that it is on its way, or has failed. */
export function ChoiceFilter({ choice, placeholder, ...box }: ChoiceFilterProps) {
  const { options, value, choose, hasFailed } = choice;
  if (hasFailed) return null;
  return (
    <ViewFilterNB
      data={options}
      defaultValue={value}
      placeholder={placeholder}
      emptyText={emptyTextOf(choice)}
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
