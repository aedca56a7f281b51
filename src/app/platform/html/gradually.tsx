import { type ReactNode, startTransition, useEffect, useState } from 'react';

/** Drawn at once: more than any phone shows, and few enough not to be waited for. */
const AT_ONCE = 200;

/** Draws a long list part by part, so that the page can be used while the rest is still coming. */
export const gradually = (drawn: ReactNode[]) => (drawn.length > AT_ONCE ? <Growing>{drawn}</Growing> : drawn);

function Growing({ children }: { children: ReactNode[] }) {
  const [count, setCount] = useState(AT_ONCE);
  const isWhole = count >= children.length;
  useEffect(() => {
    if (isWhole) return undefined;
    const next = setTimeout(() => startTransition(() => setCount(count + AT_ONCE)));
    return () => clearTimeout(next);
  }, [count, isWhole]);
  return children.slice(0, count);
}
