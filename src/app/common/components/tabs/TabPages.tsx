/*
 * Renders the pages for a tab bar and remembers which indexes have been current, so a lazy page is
 * built on its first showing and kept from then on.
 */
import { useState } from 'react';

import { InTab } from '@/platform/kit/InTab';
import { Pager } from '@/platform/Pager';

import type { Tab, TabsProps } from './useTabs';

type Props = Pick<TabsProps, 'lazy'> & { tabs: readonly Tab[]; current: number; onShow: (index: number) => void };

/** The pages under a tab bar. */
export function TabPages({ tabs, current, onShow, lazy = true }: Props) {
  const [built, setBuilt] = useState<readonly number[]>([current]);
  // Setting state while rendering makes React render again at once, and the includes check stops
  // the repetition. Starting at 0 and moving to 2 gives [0, 2], so page 1 stays unbuilt.
  if (!built.includes(current)) setBuilt([...built, current]);
  if (!tabs.some(({ page }) => page !== undefined)) return null;
  return (
    <Pager
      index={current}
      onIndexChange={onShow}
      pages={tabs.map(
        ({ page }, index) =>
          (!lazy || built.includes(index)) && (
            <InTab key={index} isShown={index === current}>
              {page}
            </InTab>
          ),
      )}
    />
  );
}
