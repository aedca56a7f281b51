import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import type { BoxProps } from '@/platform/kit/Box';

import { emptyTextOf } from '../load/emptyText';
import type { Choice } from './useChoice';
import { ViewFilterNB } from './ViewFilterNB';

export type ChoiceFilterProps = BoxProps & { choice: Choice; label?: string; name?: string; placeholder?: string };

/** Draws what `useChoice` holds, and nothing after a failure: what waits for the choice tells of that. */
export function ChoiceFilter({ choice, placeholder, ...box }: ChoiceFilterProps) {
  const { options, value, choose, isLoading, hasFailed } = choice;
  if (hasFailed) return null;
  return (
    <ViewFilterNB
      data={options}
      defaultValue={value}
      placeholder={placeholder}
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
