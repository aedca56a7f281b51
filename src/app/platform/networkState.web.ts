import type { NetworkState } from './types';

export const networkState: NetworkState = {
  subscribe(listener) {
    const report = () => listener(navigator.onLine);
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    report();
    return () => {
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
  isOnline: () => Promise.resolve(navigator.onLine),
};
