import { useState } from 'react';

import { deepEqual } from '@/core/store/deepEqual';

/** A component's own state that starts over from `seed` whenever that changes to something it takes. */
export function useSeededState<T>(seed: T, takes: (seed: T) => boolean = () => true) {
  const [state, setState] = useState(seed);
  const [known, setKnown] = useState(seed);
  if (!deepEqual(seed, known)) {
    setKnown(seed);
    if (takes(seed)) setState(seed);
  }
  return [state, setState] as const;
}
