import type { UnknownAction } from '@reduxjs/toolkit';
import { useLayoutEffect } from 'react';
import { useStore } from 'react-redux';

import type { RootState, store } from './store';

let bridge: typeof store | undefined;

/** Opens the store to code outside the component tree for as long as it is mounted. */
export function RXStore() {
  const mounted = useStore() as typeof store;
  useLayoutEffect(() => {
    bridge = mounted;
    return () => {
      bridge = undefined;
    };
  }, [mounted]);
  return null;
}

export function dispatch(action: UnknownAction) {
  bridge?.dispatch(action);
}

/** The present state under a store key; an empty record while the bridge is not mounted. */
export const getState = <Key extends keyof RootState>(key: Key): Partial<RootState[Key]> =>
  bridge?.getState()[key] ?? {};
