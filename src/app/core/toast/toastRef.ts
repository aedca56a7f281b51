import { createOverlay } from '../overlay/createOverlay';

export type ToastOptions = {
  msg: string;
  /** Milliseconds until it slides away. */
  interval?: number;
  type?: 'success' | 'warning' | 'error';
};

type ToastState = Required<ToastOptions> & { isShown: boolean };

export const toast = createOverlay<ToastState>({ isShown: false, msg: '', interval: 4000, type: 'success' });

/**
 * Shows a notice at the top of the screen. While another one still shows, it takes that one's place and goes when that
 * one would have gone.
 */
export const showToast = ({ msg, interval = 4000, type = 'success' }: ToastOptions) =>
  toast.set((now) => ({ isShown: true, msg, type, interval: now.isShown ? now.interval : interval }));

export const hideToast = () => toast.set((now) => ({ ...now, isShown: false }));

export const toastRef = { show: showToast };
