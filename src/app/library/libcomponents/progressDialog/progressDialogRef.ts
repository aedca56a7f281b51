import { createOverlay } from '@/core/overlay/createOverlay';

export const progressDialog = createOverlay(false);

/** Keeps the person waiting. Calls aren't counted: the first `hideLoading` ends it for everybody. */
export const showLoading = () => progressDialog.set(true);

export const hideLoading = () => progressDialog.set(false);

export const progressDialogRef = { show: showLoading, hide: hideLoading };
