import { type ComponentType, useEffect, useState } from 'react';

import { LoadingComponent } from '@/core/loading/LoadingComponent';
import type { ScreenKey, ScreenProps } from '@/core/navigation/screens';
import { networkState } from '@/platform/networkState';

/** Which screen a key opens. */
export type Screens = { [Key in ScreenKey]?: ComponentType<ScreenProps<Key>> };

/** Browsers tell of a connection shortly before it carries anything. */
const SOON = 500;

async function untilOnline() {
  let stop = () => {};
  await new Promise<void>((resolve) => {
    stop = networkState.subscribe((isOnline) => isOnline && setTimeout(resolve, SOON));
  });
  stop();
}

/**
 * A screen that is loaded when it is first opened. React's own `lazy` would hold back what has loaded for 300 ms,
 * so that its spinner doesn't flicker; most screens are there long before. What a browser couldn't load it tries once
 * more, as soon as it has a connection.
 */
export function lazyScreen<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let Loaded: ComponentType<Props> | undefined;
  const prepare = async () => {
    Loaded ??= (await load().catch(() => untilOnline().then(load))).default;
  };

  function LazyScreen(props: Props) {
    const [isWaiting, setIsWaiting] = useState(!Loaded);

    useEffect(() => {
      if (!isWaiting) return;
      prepare().then(
        () => setIsWaiting(false),
        // Thrown while drawing, it reaches the crash screen.
        (error: unknown) =>
          setIsWaiting(() => {
            throw error;
          }),
      );
    }, [isWaiting]);

    return Loaded ? <Loaded {...props} /> : <LoadingComponent />;
  }
  /** Loads it before it is opened. */
  return Object.assign(LazyScreen, { prepare });
}
