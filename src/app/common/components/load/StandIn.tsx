import { HEIGHT } from '@/core/utils/sizing';

import { FailedView } from '../screen/FailedView';
import { ItemTrong } from '../screen/ItemTrong';
import { LoadMore } from '../screen/LoadMore';
import type { Awaited } from './useLoad';

type Props = { for: Awaited; emptyText?: string };

/** Stands where a load has nothing to show: it is on its way, it failed and can be tried again, or there is nothing. */
export function StandIn({ for: { isLoading, hasFailed, reason, reload }, emptyText }: Props) {
  if (isLoading) return <LoadMore padding={HEIGHT(56)} />;
  if (hasFailed) return <FailedView text={reason} onRetry={() => void reload()} />;
  return <ItemTrong content={emptyText} />;
}
