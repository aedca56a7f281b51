import { addEventListener, configure, type NetInfoState, refresh } from '@react-native-community/netinfo';

import type { NetworkState } from './types';

// What the system says is enough. Else the library would ask a search engine's server once a minute.
configure({ reachabilityShouldRun: () => false });

// The state is unknown for a moment at start; that is no lost connection.
const online = ({ isConnected }: NetInfoState) => isConnected !== false;

export const networkState: NetworkState = {
  subscribe: (listener) => addEventListener((state) => listener(online(state))),
  // Asks the phone; the library's `fetch` only repeats what the listeners have heard.
  isOnline: async () => online(await refresh()),
};
