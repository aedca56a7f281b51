import { useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';

import { windowMetrics } from '@/platform/device';
import { type Frame, measureWithin } from '@/platform/kit/measureWithin';

import { placeList } from './placeList';

type Measured = { field?: Frame; areaHeight?: number; listHeight?: number };

/** Opens and closes the list. Its place is known once the field, the list and the area around both are measured. */
export function useOpenList() {
  const fieldRef = useRef<View>(null);
  const areaRef = useRef<View>(null);
  const [measured, setMeasured] = useState<Measured>();
  const add = (news: Measured) => setMeasured((before) => before && { ...before, ...news });

  // The area is laid out anew when the window changes: opening the list puts the keyboard away, and the field may move.
  const onAreaLayout = () =>
    measureWithin(areaRef, fieldRef, (field, { height }) => add({ field, areaHeight: height }));
  const onListLayout = ({ nativeEvent }: LayoutChangeEvent) => add({ listHeight: nativeEvent.layout.height });

  const { field, areaHeight: height = 0, listHeight } = measured ?? {};
  return {
    isOpen: measured !== undefined,
    open: () => setMeasured({}),
    close: () => setMeasured(undefined),
    place: field && listHeight ? placeList(field, listHeight, { height, topInset: windowMetrics.topInset }) : undefined,
    fieldRef,
    areaRef,
    onAreaLayout,
    onListLayout,
  };
}
