import { useLayoutEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, type View } from 'react-native';

import { windowMetrics } from '@/platform/device';

import { type Frame, placeList } from './placeList';

/** Where the open list belongs; nothing until both the field and the list have been measured. */
export function useListPlace(isOpen: boolean) {
  const fieldRef = useRef<View>(null);
  const [field, setField] = useState<Frame>();
  const [listHeight, setListHeight] = useState<number>();
  const { width, height } = useWindowDimensions();

  // Also when the window changes: opening the list puts the keyboard away, and the field may move with it.
  useLayoutEffect(() => {
    if (isOpen) fieldRef.current?.measure((_x, _y, w, h, x, y) => setField({ x, y, width: w, height: h }));
  }, [isOpen, width, height]);

  useLayoutEffect(
    () => () => {
      setField(undefined);
      setListHeight(undefined);
    },
    [isOpen],
  );

  const window = { height, topInset: windowMetrics.topInset };
  const place = field && listHeight !== undefined ? placeList(field, listHeight, window) : undefined;
  const onListLayout = ({ nativeEvent }: LayoutChangeEvent) => setListHeight(nativeEvent.layout.height);
  return { fieldRef, place, onListLayout, windowHeight: height };
}
