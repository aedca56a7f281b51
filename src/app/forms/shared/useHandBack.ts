import { useRef } from 'react';

import { goBack } from '@/core/navigation/navigation';

/** Gives something to the screen below and leaves. Only the first press counts. */
export function useHandBack() {
  const isDone = useRef(false);
  return (give: () => void) => {
    if (isDone.current) return;
    isDone.current = true;
    give();
    goBack();
  };
}
