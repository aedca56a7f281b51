import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import type { Load } from '@/common/components/load/useLoad';
import { useLatest } from '@/core/utils/hooks';
import { onAppReturn } from '@/platform/appReturns';

/** Milliseconds. A phone that has just been woken may need some to find its network again. */
const SOON = 3000;

/**
 * People pay in their bank's app. Whoever comes back from there must not be asked to pay again: the page that is in front
 * asks how things stand until it gets an answer.
 */
export function useAskOnReturn({ data, reload }: Pick<Load<unknown>, 'data' | 'reload'>) {
  const latest = useLatest({ data, isInFront: useIsFocused() });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const ask = async (pause = SOON) => {
      clearTimeout(timer);
      const { data: known, isInFront } = latest.current;
      if (!isInFront) return;
      await reload({ silent: true });
      // An answer brings new data, a failure none.
      const askAgain = () => known && latest.current.data === known && void ask(2 * pause);
      if (!isOver) timer = setTimeout(askAgain, pause);
    };
    const stop = onAppReturn(() => void ask());
    return () => {
      isOver = true;
      stop();
      clearTimeout(timer);
    };
  }, [latest, reload]);
}
