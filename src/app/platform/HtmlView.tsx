import { lazy, Suspense } from 'react';

import type { HtmlViewProps } from './types';

const HtmlContent = lazy(async () => ({ default: (await import('./html/HtmlContent')).HtmlContent }));

/** Draws HTML that others wrote: no scripts, no foreign styles, and links only by way of `onLinkPress`. */
export const HtmlView = (props: HtmlViewProps) => (
  <Suspense>
    <HtmlContent {...props} />
  </Suspense>
);
