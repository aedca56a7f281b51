import { isAnythingUnsaved } from '@/common/components/save/unsavedWork';
import { renewToken } from '@/network/http/tokens';
import { networkState } from '@/platform/networkState';

/** Milliseconds, well below the time after which providers end a session that nobody uses. */
const OFTEN = 5 * 60_000;

/** Typing asks the provider for nothing: whoever takes long would be signed out by the time that they send. */
export function keepSession() {
  let isOnline = true;
  const stopListening = networkState.subscribe((isNow) => (isOnline = isNow));
  const timer = setInterval(() => {
    // A token is renewed once: without a connection, that try would be spent.
    if (isOnline && isAnythingUnsaved()) void renewToken();
  }, OFTEN);
  return () => {
    stopListening();
    clearInterval(timer);
  };
}
