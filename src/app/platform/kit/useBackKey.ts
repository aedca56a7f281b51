import { useEffect, useRef } from 'react';

import { BackHandler } from '../backKey';

/** Takes the back key for as long as the component shows, or only while `isTaken`. */
export function useBackKey(onBack?: () => void, isTaken = true) {
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });
  useEffect(() => {
    if (!isTaken) return undefined;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current?.();
      return true;
    });
    return () => listener.remove();
  }, [isTaken]);
}
