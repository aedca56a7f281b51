import { useRef } from 'react';

import { useScreenWork } from '@/common/components/save/unsavedWork';
import { goBack } from '@/core/navigation/navigation';

/** Gives something to the screen below and leaves. Only the first press counts. */
export function useHandBack() {
  const work = useScreenWork();
  const isDone = useRef(false);
  return (give: () => void) => {
    if (isDone.current) return;
    isDone.current = true;
    give();
    work.markSaved();
    goBack();
  };
}
