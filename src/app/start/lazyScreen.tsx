import { type ComponentType, useCallback, useEffect, useState } from 'react';

import { useRetryOnline } from '@/common/components/load/useRetryOnline';
import { LoadingComponent } from '@/core/loading/LoadingComponent';
import type { ScreenKey, ScreenProps } from '@/core/navigation/screens';
import { networkState } from '@/platform/networkState';

/** Which screen a key opens. */
export type Screens = { [Key in ScreenKey]?: ComponentType<ScreenProps<Key>> };

/**
 * A screen that is loaded when it is first opened. React's own `lazy` would hold back what has loaded for 300 ms,
 * so that its spinner doesn't flicker; most screens are there long before. In a browser without a connection it goes on
 * waiting until that is back.
 */
export function lazyScreen<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let Loaded: ComponentType<Props> | undefined;
  const prepare = async () => {
    Loaded ??= (await load()).default;
  };

  function LazyScreen(props: Props) {
    const [isWaiting, setIsWaiting] = useState(!Loaded);
    const [isCutOff, setIsCutOff] = useState(false);

    useEffect(() => {
      if (!isWaiting || isCutOff) return;
      prepare().then(
        () => setIsWaiting(false),
        async (error: unknown) => {
          if (!(await networkState.isOnline())) return setIsCutOff(true);
          // Thrown while drawing, it reaches the crash screen.
          setIsWaiting(() => {
            throw error;
          });
        },
      );
    }, [isWaiting, isCutOff]);
    const goOn = useCallback(() => setIsCutOff(false), []);
    useRetryOnline(isCutOff, goOn);

    return Loaded ? <Loaded {...props} /> : <LoadingComponent />;
  }
  /** Loads it before it is opened. */
  return Object.assign(LazyScreen, { prepare });
}
