import type { RefreshControlProps } from 'react-native';

import { RefreshControl } from '@/platform/RefreshControl';

import type { Load } from './useLoad';
import { useRenewal } from './useRenewal';

type Props = Partial<RefreshControlProps> & { of: Load<unknown> };

/**
 * For the `refreshControl` of whatever scrolls and shows a load. What can be pulled down also renews by itself. A form that
 * starts from a load has neither: it would lose what was typed.
 */
export function PullToReload({ of: load, ...props }: Props) {
  useRenewal(load);
  return <RefreshControl {...props} refreshing={load.isRefreshing} onRefresh={() => void load.reload()} />;
}
