import { useEffect, useLayoutEffect, useReducer } from 'react';

import type { Load } from '@/common/components/load/useLoad';
import { onAppReturn } from '@/platform/appReturns';
import { useIsInFront } from '@/platform/kit/useIsInFront';

/** Milliseconds. The bank tells of a payment a moment later, and a phone that was woken has to find its network. */
const SOON = 3000;

/**
 * People pay in their bank's app. Whoever comes back from there must not be asked to pay again: the page asks how things
 * stand as soon as it is in front, and then again after ever longer pauses.
 */
export function useAskOnReturn({ reload }: Pick<Load<unknown>, 'reload'>) {
  const isInFront = useIsInFront();
  const [returns, countReturn] = useReducer((count: number) => count + 1, 0);
  useEffect(() => onAppReturn(countReturn), []);

  // Before the page's own renewal, which asks only where nobody else does.
  useLayoutEffect(() => {
    if (!returns || !isInFront) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const ask = async (pause: number) => {
      await reload({ silent: true });
      if (!isOver) timer = setTimeout(() => void ask(2 * pause), pause);
    };
    void ask(SOON);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [returns, isInFront, reload]);
}
