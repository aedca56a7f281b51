import { openStore } from '@/platform/storage';

const store = openStore('user-APP_Name-storage');

// A failing store must never stop the app: reading then gives null, writing false.
const attempt = <T, F>(work: () => T, otherwise: F): T | F => {
  try {
    return work();
  } catch {
    return otherwise;
  }
};

/** The value stored under the key, or null when there is none that can be read. */
export const load = <T = unknown>(key: string): T | null =>
  attempt(() => JSON.parse(store.getString(key) ?? 'null') as T | null, null);

/** The stored text as it is: for a text written with `save` that is JSON, quotes included. */
export const loadString = (key: string) => attempt(() => store.getString(key), null);

export const save = (key: string, value: unknown) => saveString(key, JSON.stringify(value));

export const saveString = (key: string, text: string) =>
  attempt(() => {
    store.set(key, text);
    return true;
  }, false);

export const remove = (key: string) => attempt(() => store.remove(key), undefined);

export const onChangedElsewhere = (key: string, listener: (isThere: boolean) => void) =>
  store.onChangedElsewhere(key, listener);
