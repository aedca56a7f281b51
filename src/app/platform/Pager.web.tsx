import { type RefObject, useLayoutEffect, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';

import { outOfReach } from './kit/outOfReach';
import type { PagerProps } from './types';

/**
 * The browser's own scrolling from page to page: for fingers and trackpads alike. While its screen lies below another it
 * has no width; it turns to its page when it shows again.
 */
export function Pager({ index, onIndexChange, pages }: PagerProps) {
  const row = useRef<View>(null);

  useLayoutEffect(() => {
    const element = elementOf(row);
    let width = 0;
    const turn = () => {
      if (element.clientWidth === width) return;
      width = element.clientWidth;
      if (pageInView(element) !== index) element.scrollLeft = index * width;
    };
    turn();
    const observer = new ResizeObserver(turn);
    observer.observe(element);
    return () => observer.disconnect();
  }, [index]);

  const onScroll = () => {
    const element = elementOf(row);
    const page = pageInView(element);
    if (element.clientWidth && page !== index) onIndexChange(page);
  };

  return (
    <View ref={row} style={rowStyle} {...{ onScroll }}>
      {pages.map((page, place) => (
        <View key={place} {...outOfReach(place !== index)} style={pageStyle}>
          {page}
        </View>
      ))}
    </View>
  );
}

// In a browser a view is its element.
const elementOf = (row: RefObject<View | null>) => row.current as unknown as HTMLElement;
const pageInView = ({ scrollLeft, clientWidth }: HTMLElement) => Math.round(scrollLeft / clientWidth);

const rowStyle = {
  flex: 1,
  flexDirection: 'row',
  overflowX: 'auto',
  overflowY: 'hidden',
  scrollbarWidth: 'none',
  scrollSnapType: 'x mandatory',
} as ViewStyle;
const pageStyle = { width: '100%', flexShrink: 0, scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;
