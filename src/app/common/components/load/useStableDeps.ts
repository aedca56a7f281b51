import { useEffect, useRef } from 'react';

/** Far more than a person changes in a row by things that have no text or number to them. */
const ENDLESS = 50;

/**
 * An object or a function that is made while drawing is another one each time: a load that depends on it draws, asks and
 * draws again without end. In development it fails in place of that.
 */
export function useResting(deps: readonly unknown[]) {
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
