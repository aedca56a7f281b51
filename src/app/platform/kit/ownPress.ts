import type { GestureResponderEvent } from 'react-native';

type Press = { thing: unknown; at: number; x: number; y: number };

/** Between the two halves of a double press, in milliseconds and points. */
const SOON = 500;
const NEAR = 20;
/** Who goes on pressing for longer than this means what is there now, such as the next screen's way back. */
const LONG = 1000;

let counted: Press | undefined;
let latest = 0;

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

function isOwn(event?: GestureResponderEvent) {
  const { pageX: x, pageY: y, timestamp, detail } = (event?.nativeEvent ?? {}) as Partial<BrowserPress>;
  // Keyboards and screen readers press a thing, not a place. Browsers then count no clicks.
  if (!event || x === undefined || y === undefined || detail === 0) return true;
  const press = { thing: event.currentTarget, at: timestamp ?? event.timeStamp, x, y };
  const isStray =
    !!counted &&
    press.thing !== counted.thing &&
    press.at - latest < SOON &&
    press.at - counted.at < LONG &&
    Math.hypot(x - counted.x, y - counted.y) < NEAR;
  latest = press.at;
  if (!isStray) counted = press;
  return !isStray;
}

type BrowserPress = GestureResponderEvent['nativeEvent'] & { detail: number };
