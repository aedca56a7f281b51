import type { NetworkState } from './types';

const listeners = new Set<(online: boolean) => void>();
let newest: Promise<boolean> | undefined;

/** Without any network a browser says that it is offline, though the page's own server may stand on the same machine. */
const isOnline = async () =>
  navigator.onLine ||
  fetch('/', { method: 'HEAD', cache: 'no-store' }).then(
    () => true,
    () => false,
  );

async function check() {
  const asked = (newest = isOnline());
  const answer = await asked;
  if (asked === newest) listeners.forEach((listener) => listener(answer));
}

const onChange = () => void check();
window.addEventListener('online', onChange);
window.addEventListener('offline', onChange);

export const networkState: NetworkState = {
  subscribe(listener) {
    listeners.add(listener);
    void check();
    return () => void listeners.delete(listener);
  },
  check,
};
