import { useEffect, useRef } from 'react';

/** Nobody chooses something else so many times without a text or a number among it. */
const ENDLESS = 50;

/**
 * An object or a function that is made while drawing is another one each time: a load that depends on it would ask, draw
 * and ask again without end. In development it fails instead.
 */
export function useStableDeps(deps: readonly unknown[]) {
  const last = useRef({ deps, turns: 0 });
  useEffect(() => {
    if (!__DEV__) return;
    const changed = deps.filter((value, place) => !Object.is(value, last.current.deps[place]));
    if (!changed.length) return;
    const turns = changed.every((value) => value instanceof Object) ? last.current.turns + 1 : 0;
    if (turns > ENDLESS) throw new Error('A load depends on something that is made anew with each drawing.');
    last.current = { deps, turns };
  });
}
