import { type ComponentType, useEffect, useState } from 'react';

import { LoadingComponent } from '@/core/loading/LoadingComponent';
import type { ScreenKey, ScreenProps } from '@/core/navigation/screens';

/** Which screen a key opens. */
export type Screens = { [Key in ScreenKey]?: ComponentType<ScreenProps<Key>> };

/**
 * A screen that is loaded when it is first opened. React's own `lazy` would hold back what has loaded for 300 ms,
 * so that its spinner doesn't flicker; most screens are there long before.
 */
export function lazyScreen<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let Loaded: ComponentType<Props> | undefined;

  return function LazyScreen(props: Props) {
    const [, redraw] = useState(false);

    useEffect(() => {
      if (Loaded) return;
      load().then(
        (module) => {
          Loaded = module.default;
          redraw(true);
        },
        // Thrown while drawing, it reaches the crash screen.
        (error: unknown) =>
          redraw(() => {
            throw error;
          }),
      );
    }, []);

    return Loaded ? <Loaded {...props} /> : <LoadingComponent />;
  };
}
