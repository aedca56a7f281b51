import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';

import type { NetworkState } from './types';

// The state is unknown for a moment at start; that is no lost connection.
const online = ({ isConnected }: NetInfoState) => isConnected !== false;

export const networkState: NetworkState = {
  subscribe: (listener) => addEventListener((state) => listener(online(state))),
  isOnline: async () => online(await fetch()),
};
