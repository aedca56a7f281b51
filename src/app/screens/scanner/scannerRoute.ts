import { leaveScreen } from '@/core/navigation/leaveScreen';
import { navigationRef, replaceScreen } from '@/core/navigation/navigation';
import type { Opening, ScreenKey } from '@/core/navigation/screens';

const inFront = () => navigationRef.getCurrentRoute()?.key;

export type Scanner = ReturnType<typeof scannerInFront>;

/**
 * The ways out of the scanner that has just read a code, for when that has been answered. By then the person may have
 * left it by hand, and whatever they are looking at must stay, be it the scanner anew.
 */
export function scannerInFront() {
  const scanner = inFront();
  return {
    leave: () => {
      if (inFront() === scanner) leaveScreen();
    },
    leadOn: <Key extends ScreenKey>(screen: Key, ...params: Opening<Key>) => {
      if (inFront() === scanner) replaceScreen(screen, ...params);
    },
  };
}
