/*
 * Turns finger drags and changed props into two shared values: `shift`, the sideways offset of the
 * row of pages, and `open`, which runs from 0 for the week to 1 for the month. A finished drag
 * first animates its value to the target and then reports through `onTurn` or `onOpenChange`. When
 * the owner answers with a new `slot` or `isOpen`, the same target is set again from there, so
 * props and gestures end in one place.
 */
import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useMounted } from '@/core/utils/hooks';
import { useAppWidth } from '@/platform/device';

import { ROW } from './CalendarDay';

/**
 * `slot` is the index of the page in view: at a width of 400, slot 1 puts the row at -400.
 * `onTurn` gets 1 for the next page and -1 for the one before. Without `onOpenChange` the pull is
 * switched off.
 */
type Options = {
  slot: number;
  isOpen: boolean;
  onTurn: (step: number) => void;
  onOpenChange?: (isOpen: boolean) => void;
};

/** A drag counts once it is this long, or this quick (points, points a second). */
const FAR = 80;
const QUICK = 500;
/**
 * Points that a finger must move along one axis before that drag starts; as many along the other
 * axis rule it out.
 */
const START = 10;
const TIME = { duration: 220 };
const TURN = {
  duration: 250,
  // Fast first, then slowing: at half the time the page has gone 1 - 0.5³ = 0.875 of the way.
  easing: (time: number) => {
    'worklet';
    // Below 0 where the frame has begun before the turn did: the pages would jump the wrong way.
    return 1 - (1 - Math.max(time, 0)) ** 3;
  },
};

/**
 * A worklet, because the end of a pull calls it on the UI thread; the hook also calls it when
 * `isOpen` changes.
 */
function settle(open: SharedValue<number>, isOpen: boolean) {
  'worklet';
  open.set(withTiming(isOpen ? 1 : 0, TIME));
}

/** Pages follow the finger sideways, and the weeks around the one in view unfold under it. */
export function useCalendarMotion({ slot, isOpen, onTurn, onOpenChange }: Options) {
  const width = useAppWidth();
  const shift = useSharedValue(-slot * width);
  const open = useSharedValue(isOpen ? 1 : 0);
  const begin = useSharedValue(0);
  // Stays true after the finger lifts, until the next touch begins, so a reader can still tell a
  // drag from a tap.
  const isDragged = useSharedValue(false);

  useMounted(() => shift.set(withTiming(-slot * width, TURN)), [slot]);
  // Without animation: the same slot lies at another offset in the new width, and sliding there
  // would look like a turn.
  useMounted(() => shift.set(-slot * width), [width]);
  useMounted(() => settle(open, isOpen), [isOpen]);

  const swipe = Gesture.Pan()
    .activeOffsetX([-START, START])
    .failOffsetY([-START, START])
    .onBegin(() => isDragged.set(false))
    .onStart(() => isDragged.set(true))
    .onUpdate(({ translationX }) => shift.set(translationX - slot * width))
    .onEnd(({ translationX, velocityX }) => {
      // A finger going left turns forward: -100 gives step 1, and so does -30 at 600 points a
      // second. A short, slow drag gives 0 and the page slides back.
      const step = Math.abs(translationX) > FAR || Math.abs(velocityX) > QUICK ? -Math.sign(translationX) : 0;
      shift.set(withTiming(-(slot + step) * width, TURN));
      if (step) scheduleOnRN(onTurn, step);
    });

  const pull = Gesture.Pan()
    .enabled(!!onOpenChange)
    .activeOffsetY([-START, START])
    .failOffsetX([-START, START])
    .onStart(() => {
      isDragged.set(true);
      // The pull goes on from wherever the weeks stand, even halfway through an animation. From
      // closed, 5 * ROW downwards opens them fully.
      begin.set(open.get());
    })
    .onUpdate(({ translationY }) => open.set(Math.min(Math.max(begin.get() + translationY / (5 * ROW), 0), 1)))
    .onEnd(({ velocityY }) => {
      // A quick flick decides by its direction, however little has unfolded; otherwise the nearer
      // state wins.
      const toOpen = Math.abs(velocityY) > QUICK ? velocityY > 0 : open.get() > 0.5;
      settle(open, toOpen);
      if (onOpenChange && toOpen !== isOpen) scheduleOnRN(onOpenChange, toOpen);
    });

  const row = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));
  // The first drag to become active cancels the other, so pages never turn and unfold in one
  // movement.
  return { gesture: Gesture.Race(swipe, pull), row, open, isDragged };
}
