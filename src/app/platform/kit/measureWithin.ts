import type { RefObject } from 'react';
import type { View } from 'react-native';

export type Size = { width: number; height: number };
export type Frame = Size & { x: number; y: number };

/** Where a view stands in another one, which need not hold it. */
export function measureWithin(
  area: RefObject<View | null>,
  view: RefObject<View | null>,
  onMeasured: (frame: Frame, size: Size) => void,
) {
  area.current?.measureInWindow((left, top, width, height) =>
    view.current?.measureInWindow((x, y, w, h) =>
      onMeasured({ x: x - left, y: y - top, width: w, height: h }, { width, height }),
    ),
  );
}
