import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useCallback, useSyncExternalStore } from 'react';

/** False in a tab that another one covers. */
export const IsTabShown = createContext(true);

/** Whether no other screen or tab lies over the one that this stands on. What stands on none is always in front. */
export function useIsInFront() {
  const isTabShown = use(IsTabShown);
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (listener: () => void) => {
      const stops = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, listener));
      return () => stops.forEach((stop) => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true) && isTabShown;
}
