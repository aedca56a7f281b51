/*
 * Gives a tab's content a `Front` that says yes only if this tab is shown and the `Front` around
 * it says yes too. `isShown` lives in a ref, so switching tabs keeps the context value and only
 * calls the listeners.
 */
import { type ReactNode, useLayoutEffect, useMemo, useRef } from 'react';

import { type Front, Tab, useFront } from './useIsInFront';

/** Tells what stands in a tab whether another one covers it, and draws nothing anew that doesn't ask. */
export function InTab({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const around = useFront();
  const latest = useRef({ isShown, listeners: new Set<() => void>() });
  const tab = useMemo(
    (): Front => ({
      isInFront: () => latest.current.isShown && around.isInFront(),
      // Either source can change the answer, so a listener joins both and must leave both.
      subscribe: (listener) => {
        const { listeners } = latest.current;
        listeners.add(listener);
        const stop = around.subscribe(listener);
        return () => {
          listeners.delete(listener);
          stop();
        };
      },
    }),
    [around],
  );
  useLayoutEffect(() => {
    // Must come before the calls, as listeners may ask `isInFront` again.
    latest.current.isShown = isShown;
    latest.current.listeners.forEach((listener) => listener());
  }, [isShown]);
  return <Tab value={tab}>{children}</Tab>;
}
