import type { ReactNode } from 'react';

import { HEIGHT } from '@/core/utils/sizing';
import { Skeleton } from '@/platform/kit/Skeleton';

import { FunctionRow, type FunctionRowProps } from './FunctionRow';

type Props = FunctionRowProps & {
  onPress?: () => void;
  /** Until then a placeholder shows. */
  isLoaded?: boolean;
  /** In place of the drawn icon. */
  chidren?: ReactNode;
};

/** A function row whose caller says what a press does. */
export const ItemChucNang = ({ isLoaded = true, chidren, ...row }: Props) => (
  <Skeleton isLoaded={isLoaded} height={64} rounded="xl" marginBottom={HEIGHT(12)}>
    <FunctionRow {...row} picture={chidren} />
  </Skeleton>
);
