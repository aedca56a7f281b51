import type { NetworkState } from './types';

/** Without any network a browser says that it is offline, though the page's own server may stand on the same machine. */
const isOnline = async () =>
  navigator.onLine ||
  fetch('/', { method: 'HEAD', cache: 'no-store' }).then(
    () => true,
    () => false,
  );

export const networkState: NetworkState = {
  subscribe(listener) {
    let newest: Promise<boolean> | undefined;
    const report = async () => {
      const asked = (newest = isOnline());
      const answer = await asked;
      if (asked === newest) listener(answer);
    };
    const onChange = () => void report();
    window.addEventListener('online', onChange);
    window.addEventListener('offline', onChange);
    onChange();
    return () => {
      newest = undefined;
      window.removeEventListener('online', onChange);
      window.removeEventListener('offline', onChange);
    };
  },
  isOnline,
};
