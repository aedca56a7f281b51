import { createOverlay } from '@/core/overlay/createOverlay';

export const TYPE_MESSAGE = { SUCCESS: 'success', ERROR: 'error', WARN: 'warn', LINK: 'link' };

/** Milliseconds for which a banner stands still, unless its message says otherwise. */
const DURATION_HIDE = 1000;

export type SnackOptions = {
  /** The key of a text, a text, or a message record of `stringifyObjectValidate`. */
  msg: string;
  /** One of `TYPE_MESSAGE`. */
  type?: string;
  interval?: number;
};

export type SnackMessage = Required<SnackOptions> & { id: number };

/** The messages still to be shown; the first one is on screen. */
export const snackBar = createOverlay<SnackMessage[]>([]);

let count = 0;

/** Shows a banner once all earlier ones have gone. */
export function showSnack({ msg, interval = DURATION_HIDE, type = TYPE_MESSAGE.SUCCESS }: SnackOptions) {
  const message = { id: ++count, msg, interval, type };
  snackBar.set((queue) => [...queue, message]);
}

export const snackBarRef = { show: showSnack };
