import { createOverlay } from '@/core/overlay/createOverlay';

export const progressDialog = createOverlay(false);

/** Keeps the person waiting. Calls aren't counted: the first `hideLoading` ends it for everybody. */
export const showLoading = () => progressDialog.set(true);

export const hideLoading = () => progressDialog.set(false);

/** Keeps the person waiting until something has ended, unless that is so at once. */
export async function keepWaiting<T>(task: Promise<T>) {
  const waiting = setTimeout(showLoading);
  try {
    return await task;
  } finally {
    clearTimeout(waiting);
    hideLoading();
  }
}

export const progressDialogRef = { show: showLoading, hide: hideLoading };
