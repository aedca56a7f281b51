import { addEventListener, configure, refresh } from '@react-native-community/netinfo';

import type { NetworkState } from './types';

// What the system says is enough. Else the library would ask a search engine's server once a minute.
configure({ reachabilityShouldRun: () => false });

export const networkState: NetworkState = {
  // The state is unknown for a moment at start; that is no lost connection.
  subscribe: (listener) => addEventListener(({ isConnected }) => listener(isConnected !== false)),
  // Asks the phone; the library's `fetch` only repeats what the listeners have heard.
  check: refresh,
};
