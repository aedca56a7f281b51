import { useLayoutEffect, useRef, useState } from 'react';

/**
 * Changes the ticked values. A busy phone hears several presses before it draws anew, so each starts from what the one
 * before has left.
 */
export function useTicks<Value>(values: readonly Value[], onChange: (values: Value[]) => void) {
  const left = useRef(values);
  const [, drawAnew] = useState({});
  useLayoutEffect(() => {
    left.current = values;
  });

  return (change: (ticked: readonly Value[]) => Value[]) => {
    const ticked = change(left.current);
    left.current = ticked;
    // A caller that refuses the change draws nothing.
    drawAnew({});
    onChange(ticked);
  };
}
