import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useMemo, useSyncExternalStore } from 'react';

export type Front = { isInFront: () => boolean; subscribe: (listener: () => void) => () => void };

/** Given by `InTab`. */
export const Tab = createContext<Front | undefined>(undefined);

/** The same as `useIsInFront`, to ask and to listen to: whoever only has that to do needn't be drawn anew. */
export function useFront(): Front {
  const tab = use(Tab);
  const navigation = use(NavigationContext);
  return useMemo(
    () =>
      tab ?? {
        isInFront: () => navigation?.isFocused() ?? true,
        subscribe: (listener) => {
          const stops = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, listener));
          return () => stops.forEach((stop) => stop?.());
        },
      },
    [tab, navigation],
  );
}

/** Whether no other screen or tab lies over the one that this stands on. What stands on none is always in front. */
export function useIsInFront() {
  const { isInFront, subscribe } = useFront();
  return useSyncExternalStore(subscribe, isInFront);
}
