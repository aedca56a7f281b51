import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useLayoutEffect } from 'react';
import { useStore } from 'react-redux';

import type { RootState, store } from './store';

let bridge: typeof store | undefined;
let mounts = 0;

/**
 * Opens the store to code outside the component tree for as long as it is mounted. When Android starts the app's window
 * anew, the new one may come before the old one has gone.
 */
export function RXStore() {
  const mounted = useStore() as typeof store;
  useLayoutEffect(() => {
    bridge = mounted;
    mounts++;
  }, [mounted]);
  // Only after the screens that go with it: they still close what they were asking.
  useEffect(
    () => () => {
      mounts--;
      if (!mounts) bridge = undefined;
    },
    [mounted],
  );
  return null;
}

export function dispatch(action: UnknownAction) {
  bridge?.dispatch(action);
}

/** The present state under a store key; an empty record while the bridge is not mounted. */
export const getState = <Key extends keyof RootState>(key: Key): Partial<RootState[Key]> =>
  bridge?.getState()[key] ?? {};
