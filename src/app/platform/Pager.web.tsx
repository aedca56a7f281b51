import { useLayoutEffect, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';

import { outOfReach } from './kit/outOfReach';
import type { PagerProps } from './types';

/** The browser's own scrolling from page to page: for fingers and trackpads alike. */
export function Pager({ index, onIndexChange, pages }: PagerProps) {
  const row = useRef<View>(null);
  // In a browser a view is its element.
  const element = () => row.current as unknown as HTMLElement;
  const inView = () => Math.round(element().scrollLeft / element().clientWidth);

  useLayoutEffect(() => {
    if (inView() !== index) element().scrollLeft = index * element().clientWidth;
  }, [index]);

  return (
    <View ref={row} style={rowStyle} {...{ onScroll: () => inView() !== index && onIndexChange(inView()) }}>
      {pages.map((page, place) => (
        <View key={place} {...outOfReach(place !== index)} style={pageStyle}>
          {page}
        </View>
      ))}
    </View>
  );
}

const rowStyle = {
  flex: 1,
  flexDirection: 'row',
  overflowX: 'auto',
  overflowY: 'hidden',
  scrollbarWidth: 'none',
  scrollSnapType: 'x mandatory',
} as ViewStyle;
const pageStyle = { width: '100%', flexShrink: 0, scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;
