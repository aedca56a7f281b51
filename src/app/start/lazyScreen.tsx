import { type ComponentType, useEffect, useState } from 'react';

import type { TextKey } from '@/core/i18n/translate';
import { LoadingComponent } from '@/core/loading/LoadingComponent';
import type { ScreenKey } from '@/core/navigation/screens';

// Each screen reads its own parameters; the navigator only hands them over.
// oxlint-disable-next-line typescript/no-explicit-any
type Screen = ComponentType<any>;

/** Which screen a key opens. */
export type Screens = { [Key in ScreenKey]?: Screen };

/**
 * A screen that is loaded when it is first opened. React's own `lazy` would hold back what has loaded for 300 ms,
 * so that its spinner doesn't flicker; most screens are there long before.
 */
export function lazyScreen(load: () => Promise<{ default: Screen }>): Screen {
  let Loaded: Screen | undefined;

  return function LazyScreen(props: object) {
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

/** Stands for a screen that isn't built yet. */
export const comingSoon = (title: TextKey) =>
  lazyScreen(async () => {
    const { ComingSoon } = await import('./ComingSoon');
    return { default: () => ComingSoon({ title }) };
  });
