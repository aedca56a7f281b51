import { navigationRef } from './navigation';

let newest = new AbortController();
let pressedOn: string | undefined;

const inFront = () => navigationRef.getCurrentRoute()?.key;

navigationRef.addListener('state', () => {
  if (inFront() !== pressedOn) endOpening();
});

/** Whoever turns to something else, such as another tab, doesn't want what is still loading any more. */
export const endOpening = () => newest.abort();

/**
 * The signal for a press that opens something only once it has loaded. The next such press aborts it, and so does
 * leaving the screen, even for somebody who is back before the answer comes.
 */
export function beginOpening() {
  endOpening();
  newest = new AbortController();
  pressedOn = inFront();
  return newest.signal;
}

/**
 * Opens something once it has loaded, unless the person has turned to something else. The promise ends in both cases,
 * so that nothing goes on looking busy.
 */
export function openAfter<Loaded>(loading: Promise<Loaded>, open: (loaded: Loaded) => void) {
  const opening = beginOpening();
  return new Promise<void>((end) => {
    opening.addEventListener('abort', () => end());
    void loading.then((loaded) => !opening.aborted && open(loaded)).finally(end);
  });
}
