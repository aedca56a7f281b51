import { type ReactNode, useState } from 'react';

import { endOpening } from '@/core/navigation/opening';

export type Tab = {
  title: string;
  /** Built when its tab is first shown; from then on it stays as it is left. Without pages there is only the bar. */
  page?: ReactNode;
};

export type TabsProps = {
  tabs: readonly Tab[];
  /** The tab to start at. When it changes, that tab is shown. */
  index?: number;
  /** Told of every press and swipe. */
  onIndexChange?: (index: number) => void;
  /** Off for pages that have to be there from the start, such as those of one form. */
  lazy?: boolean;
};

/** Tabs know by themselves which one they show, and follow the screen when it says so. */
export function useTabs({ index = 0, onIndexChange }: TabsProps) {
  const [current, setCurrent] = useState(index);
  const [told, setTold] = useState(index);
  if (index !== told) {
    setTold(index);
    setCurrent(index);
  }
  const show = (next: number) => {
    endOpening();
    setCurrent(next);
    onIndexChange?.(next);
  };
  return [current, show] as const;
}
