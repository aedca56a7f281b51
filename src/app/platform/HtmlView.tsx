import { lazy, Suspense } from 'react';

import type { HtmlViewProps } from './types';

const HtmlContent = lazy(() => import('./html/HtmlContent'));

/** Draws HTML that others wrote: no scripts, no foreign styles, and links only by way of `onLinkPress`. */
export const HtmlView = (props: HtmlViewProps) => (
  <Suspense>
    <HtmlContent {...props} />
  </Suspense>
);
