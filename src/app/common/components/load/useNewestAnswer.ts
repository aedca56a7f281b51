import { useCallback, useRef } from 'react';

import { reportMistake } from '@/network/crashReport';

/** Hands over an answer unless something newer has been asked since. A failure arrives as `undefined`. */
export function useNewestAnswer() {
  const asked = useRef(0);
  return useCallback(async <T>(ask: () => Promise<T | undefined>, use: (answer: T | undefined) => void) => {
    const turn = ++asked.current;
    const answer = await ask().catch(reportMistake);
    if (turn === asked.current) use(answer);
  }, []);
}
