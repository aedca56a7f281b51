import { type SetStateAction, useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { useBackKey } from '@/platform/kit/useBackKey';

/** The newest value, for timers and listeners that outlive the drawing in which they were made. */
export function useLatest<T>(value: T) {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}

/** Whether the component is still there, for work that ends later. */
export function useIsThere() {
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return isThere;
}

/** A state whose setter can name what happens once the new value is on screen. */
export function useAsyncState<T>(initial: T) {
  const [value, setValue] = useState(initial);
  const onDrawn = useRef<((value: T) => void) | undefined>(undefined);

  useEffect(() => {
    const callback = onDrawn.current;
    onDrawn.current = undefined;
    callback?.(value);
  }, [value]);

  const set = useCallback((next: SetStateAction<T>, callback?: (value: T) => void) => {
    if (callback) onDrawn.current = callback;
    setValue(next);
  }, []);
  return [value, set] as const;
}

/** Runs the callback when a watched value changes, but not when the component first shows. */
export function useMounted(callback: () => void, watched: readonly unknown[] = []) {
  const before = useRef(watched);
  useEffect(() => {
    const changed = watched.some((value, i) => !Object.is(value, before.current[i]));
    before.current = watched;
    if (changed) callback();
  });
}

/** Tells whoever opened a screen that it has closed. The callback comes with the screen's parameters. */
export function useOnClose(callback?: () => void) {
  useEffect(() => () => callback?.(), [callback]);
}

/** Calls the newest callback again and again; a null delay stops it. */
export function useInterval(callback: () => void, delay: number | null) {
  const latest = useLatest(callback);
  useEffect(() => {
    if (delay === null) return undefined;
    const timer = setInterval(() => latest.current(), delay);
    return () => clearInterval(timer);
  }, [delay, latest]);
}

/** While enabled, the back key does nothing but call `onBack`. */
export const useDisableBackHandler = (enabled: boolean, onBack?: () => void) => useBackKey(onBack, enabled);

/** Puts the keyboard away when the flag turns on. */
export function useDismissKeyboard(flag: boolean) {
  useEffect(() => {
    if (flag) Keyboard.dismiss();
  }, [flag]);
}
