import { isAnythingUnsaved } from '@/common/components/save/unsavedWork';
import { renewToken } from '@/network/http/tokens';

/** Milliseconds, well below the time after which providers end a session that nobody uses. */
const OFTEN = 5 * 60_000;

/** Typing asks the provider for nothing: whoever takes long would be signed out by the time that they send. */
export function keepSession() {
  const timer = setInterval(() => {
    if (isAnythingUnsaved()) void renewToken();
  }, OFTEN);
  return () => clearInterval(timer);
}
