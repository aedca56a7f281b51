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
 * For a press that opens something only later. It is aborted by the next such press, and once the screen isn't in front
 * any more: it may be there again by the time the answer comes.
 */
export function beginOpening() {
  endOpening();
  newest = new AbortController();
  pressedOn = inFront();
  return newest.signal;
}

/** Opens what has to load first, unless it isn't wanted any more. Ends then, too, so that its sign goes. */
export function openAfter<Loaded>(loading: Promise<Loaded>, open: (loaded: Loaded) => void) {
  const opening = beginOpening();
  return new Promise<void>((end) => {
    opening.addEventListener('abort', () => end());
    void loading.then((loaded) => !opening.aborted && open(loaded)).finally(end);
  });
}
