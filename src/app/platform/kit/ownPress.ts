import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** What is drawn in one frame. */
type Sight = { isNew: boolean };
type Thing = RefObject<Sight | undefined>;
type Press = { thing: Thing; at: number; x: number; y: number };

/** Between the two halves of a double press, in milliseconds and points. */
const SOON = 500;
const NEAR = 20;
/** Who goes on pressing for longer than this means what is there now, such as the next screen's way back. */
const LONG = 1000;

let counted: Press | undefined;
let latest = 0;
/** They have scrolled or typed since, and so seen what is there now. */
let hasLooked = false;
let drawnNow: Sight | undefined;
let uncovered: Sight | undefined;

/**
 * For whatever can be pressed. Thumbs often press twice, and by the second time something else may have come under them:
 * a dialog's button, the next row of a list. So a press that follows another one at the same place counts only for the
 * same thing. On a slow phone, that one may come long after: what is new, or has only just begun to take presses, heeds
 * none there until people could read it.
 */
export function useOwnPress<Event extends GestureResponderEvent>(
  onPress: ((event: Event) => unknown) | null | undefined,
  isDisabled?: boolean | null,
) {
  const thing = useRef<Sight>(undefined);
  const takesPresses = !!onPress && !isDisabled;
  useLayoutEffect(() => {
    if (takesPresses) thing.current = sightNow();
  }, [takesPresses]);
  if (!onPress) return undefined;
  return (event: Event) => {
    if (isOwn(event, thing)) onPress(event);
  };
}

/** For what covers a page or lays it bare: until people could see it, all of it counts as new. */
export function comeIntoSight() {
  hasLooked = false;
  uncovered = sightNow();
}

/** For whoever means the next press, too, whatever has come to its place on this page: they have scrolled or typed. */
export function heedNextPress() {
  hasLooked = true;
}

/** A finger that moves. Only far from the last press is that a scroll, and not the second half of a double one. */
export function heedMove({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  if (counted && Math.hypot(pageX - counted.x, pageY - counted.y) >= NEAR) heedNextPress();
}

function sightNow() {
  // Only where somebody has pressed before can a press be the second.
  if (!counted || drawnNow) return drawnNow;
  const sight = { isNew: true };
  drawnNow = sight;
  requestAnimationFrame(() => {
    drawnNow = undefined;
    // It is drawn by the second frame. A timer counts from there: presses tell the time of another clock.
    requestAnimationFrame(() => setTimeout(() => (sight.isNew = false), SOON));
  });
  return sight;
}

const isSoon = ({ at }: Press, first: Press) => at - latest < SOON && at - first.at < LONG;

function isOwn(event: GestureResponderEvent | undefined, thing: Thing) {
  const { pageX: x, pageY: y, timestamp, detail } = (event?.nativeEvent ?? {}) as Partial<BrowserPress>;
  // Keyboards and screen readers press a thing, not a place. Browsers then count no clicks.
  if (!event || x === undefined || y === undefined || detail === 0) return true;
  const press = { thing, at: timestamp ?? event.timeStamp, x, y };
  const isStray =
    !!counted &&
    thing !== counted.thing &&
    (uncovered?.isNew || (!hasLooked && (thing.current?.isNew || isSoon(press, counted)))) &&
    Math.hypot(x - counted.x, y - counted.y) < NEAR;
  latest = press.at;
  if (!isStray) {
    counted = press;
    hasLooked = false;
  }
  return !isStray;
}

type BrowserPress = GestureResponderEvent['nativeEvent'] & { detail: number };
