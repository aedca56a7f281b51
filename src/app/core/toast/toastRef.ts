import { AccessibilityInfo } from 'react-native';

import { createOverlay } from '../overlay/createOverlay';

export type ToastOptions = {
  msg: string;
  /** Milliseconds until it slides away. */
  interval?: number;
  type?: 'success' | 'warning' | 'error';
};

type ToastState = Required<ToastOptions> & {
  isShown: boolean;
  /** The notice's time begins anew when this changes. */
  turn: number;
  /** How many notices there were. */
  count: number;
  /** Something lies over it that nobody can close. */
  isCovered: boolean;
};

export const toast = createOverlay<ToastState>({
  isShown: false,
  msg: '',
  interval: 4000,
  type: 'success',
  turn: 0,
  count: 0,
  isCovered: false,
});

/**
 * Shows a notice at the top of the screen. While another one still shows, it takes that one's place and goes when that
 * one would have gone. An error always has its full time: whoever misses it believes in a success, or sends again.
 */
export function showToast({ msg, interval = 4000, type = 'success' }: ToastOptions) {
  // Browsers find it by its role.
  AccessibilityInfo.announceForAccessibility(msg);
  toast.set(({ count, ...now }) =>
    now.isShown && type !== 'error'
      ? { ...now, msg, type, count: count + 1 }
      : { ...now, isShown: true, msg, type, interval, turn: now.turn + 1, count: count + 1 },
  );
}

/** While it is covered, a notice stays. Then it has its time once more. */
export const coverToast = (isCovered: boolean) => toast.set((now) => ({ ...now, isCovered }));

export const hideToast = () => toast.set((now) => ({ ...now, isShown: false }));

export const toastRef = { show: showToast };
