import { lazyScreen } from '../lazyScreen';

// Few people ever see one, so none of them holds up the start.
export const FallBack = lazyScreen(() => import('./FallBack'));
export const FailedScreen = lazyScreen(() => import('./FailedScreen'));
export const FailedStart = lazyScreen(() => import('./FailedStart'));

/** Soon after the start: once a browser's server is away, they couldn't be loaded any more. */
export const prepareErrorScreens = () =>
  void Promise.all([FallBack, FailedScreen, FailedStart].map(({ prepare }) => prepare())).catch(() => {});
