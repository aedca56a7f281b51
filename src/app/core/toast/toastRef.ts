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
};

export const toast = createOverlay<ToastState>({ isShown: false, msg: '', interval: 4000, type: 'success', turn: 0 });

/**
 * Shows a notice at the top of the screen. While another one still shows, it takes that one's place and goes when that
 * one would have gone. An error always has its full time: whoever misses it believes in a success, or sends again.
 */
export const showToast = ({ msg, interval = 4000, type = 'success' }: ToastOptions) =>
  toast.set((now) =>
    now.isShown && type !== 'error'
      ? { ...now, msg, type }
      : { isShown: true, msg, type, interval, turn: now.turn + 1 },
  );

export const hideToast = () => toast.set((now) => ({ ...now, isShown: false }));

export const toastRef = { show: showToast };
