import type { RefreshControlProps } from 'react-native';

import { RefreshControl } from '@/platform/RefreshControl';

import type { Load } from './useLoad';

type Props = Partial<RefreshControlProps> & { of: Pick<Load<unknown>, 'isRefreshing' | 'reload'> };

/** For the `refreshControl` of whatever scrolls and shows a load. */
export const PullToReload = ({ of: load, ...props }: Props) => (
  <RefreshControl {...props} refreshing={load.isRefreshing} onRefresh={() => void load.reload()} />
);
