import { useEffect } from 'react';

import type { Load } from '@/common/components/load/useLoad';
import { useLatest } from '@/core/utils/hooks';
import { onAppReturn } from '@/platform/appReturns';
import { useIsInFront } from '@/platform/kit/useIsInFront';

/** Milliseconds. The bank tells of a payment a moment later, and a phone that was woken has to find its network. */
const SOON = 3000;

/**
 * People pay in their bank's app. Whoever comes back from there must not be asked to pay again: the page that is in front
 * asks how things stand, and then again after ever longer pauses.
 */
export function useAskOnReturn({ reload }: Pick<Load<unknown>, 'reload'>) {
  const isInFront = useLatest(useIsInFront());
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const ask = async (pause = SOON) => {
      clearTimeout(timer);
      if (!isInFront.current) return;
      await reload({ silent: true });
      clearTimeout(timer);
      if (!isOver) timer = setTimeout(() => void ask(2 * pause), pause);
    };
    const stop = onAppReturn(() => void ask());
    return () => {
      isOver = true;
      stop();
      clearTimeout(timer);
    };
  }, [isInFront, reload]);
}
