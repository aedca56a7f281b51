import type { GestureResponderEvent } from 'react-native';

type Press = { thing: unknown; at: number; x: number; y: number };

/** Between the two halves of a double press, in milliseconds and points. */
const SOON = 500;
const NEAR = 20;
/** Who goes on pressing for longer than this means what is there now, such as the next screen's way back. */
const LONG = 1000;

let counted: Press | undefined;
let latest = 0;
/** How much has only just come into sight. */
let unseen = 0;

/**
 * For whatever can be pressed. Thumbs often press twice, and by the second time something else may have come under them:
 * a dialog's button, the next row of a list. So a press that follows another one at the same place counts only for the
 * same thing.
 */
export const ownPress =
  <Event extends GestureResponderEvent>(onPress: (event: Event) => unknown) =>
  (event: Event) => {
    if (isOwn(event)) onPress(event);
  };

/**
 * For what opens a while after the press that asked for it, on a slow phone long after: by then that press is no longer
 * a recent one, but nobody has read yet what lies under the thumb.
 */
export function comeIntoSight() {
  if (!counted) return;
  unseen++;
  // It is drawn by the second frame. A timer counts from there: presses tell the time of another clock.
  requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(() => unseen--, SOON)));
}

function isOwn(event?: GestureResponderEvent) {
  const { pageX: x, pageY: y, timestamp, detail } = (event?.nativeEvent ?? {}) as Partial<BrowserPress>;
  // Keyboards and screen readers press a thing, not a place. Browsers then count no clicks.
  if (!event || x === undefined || y === undefined || detail === 0) return true;
  const press = { thing: event.currentTarget, at: timestamp ?? event.timeStamp, x, y };
  const isStray =
    !!counted &&
    press.thing !== counted.thing &&
    (unseen > 0 || (press.at - latest < SOON && press.at - counted.at < LONG)) &&
    Math.hypot(x - counted.x, y - counted.y) < NEAR;
  latest = press.at;
  if (!isStray) counted = press;
  return !isStray;
}

type BrowserPress = GestureResponderEvent['nativeEvent'] & { detail: number };
