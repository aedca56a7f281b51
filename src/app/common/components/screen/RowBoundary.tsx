import type { ReactNode } from 'react';

import { ErrorBoundary } from './ErrorBoundary';
import { NotLoaded } from './NotLoaded';

type Props = { of: unknown; children: ReactNode };

/** A record that can't be drawn costs its own line, not the list around it. */
export const RowBoundary = ({ of, children }: Props) => (
  <ErrorBoundary of={of} renderFailure={(retry) => <NotLoaded what="mục này" onRetry={retry} />}>
    {children}
  </ErrorBoundary>
);
