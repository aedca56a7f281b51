import { useEffect, useRef } from 'react';

import { BackHandler } from '../backKey';

/** Takes the back key for as long as the component shows. */
export function useBackKey(onBack: () => void) {
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current();
      return true;
    });
    return () => listener.remove();
  }, []);
}
