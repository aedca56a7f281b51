import type { KeyValueStore } from './types';

/** A browser has no encrypted store: the browser build is for development, demos and tests. */
export function openStore(id: string): KeyValueStore {
  const name = (key: string) => `${id}:${key}`;
  return {
    getString: (key) => localStorage.getItem(name(key)) ?? undefined,
    set: (key, text) => localStorage.setItem(name(key), text),
    remove: (key) => localStorage.removeItem(name(key)),
    onChangedElsewhere: (key, listener) =>
      window.addEventListener('storage', (change) => {
        if (change.key === name(key)) listener(change.newValue !== null);
      }),
  };
}
