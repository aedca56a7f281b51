import type { ViewStyle } from 'react-native';

import type { Frame } from '@/platform/kit/measureWithin';

const MARGIN = 50;

/** Below the field while there is room for the whole list; else above it, unless even less would show there. */
export function placeList(field: Frame, listHeight: number, window: { height: number; topInset: number }) {
  const above = field.y - window.topInset;
  const bottom = field.y + field.height;
  const below = window.height - bottom - window.topInset;
  const opensUp = below <= listHeight + MARGIN && above >= Math.min(listHeight, below);
  const side: ViewStyle = opensUp
    ? { bottom: window.height - field.y, maxHeight: above }
    : { top: bottom, maxHeight: window.height - bottom };
  return { opensUp, style: { left: field.x, width: field.width, ...side } };
}
