import { type SetStateAction, useLayoutEffect, useState } from 'react';

/**
 * A global overlay: one component, mounted once, holds the state and draws it; `set` changes it from anywhere and
 * does nothing while the component isn't mounted.
 */
export function createOverlay<State>(initial: State) {
  let setMounted: ((next: SetStateAction<State>) => void) | undefined;

  return {
    useOverlay() {
      const [state, setState] = useState(initial);
      useLayoutEffect(() => {
        setMounted = setState;
        return () => {
          if (setMounted === setState) setMounted = undefined;
        };
      }, []);
      return state;
    },
    set: (next: SetStateAction<State>) => setMounted?.(next),
  };
}
