import { useEffect, useEffectEvent } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type Options = {
  width: number;
  height: number;
  index: number;
  count: number;
  /** The picture's size before it is zoomed, once it is known. */
  drawn?: { width: number; height: number };
  onMove: (index: number) => void;
  onClose: () => void;
};

const LARGEST = 5;
const DOUBLE_TAP = 2.5;
/** A drag counts once it is this long, or this quick (points, points a second). */
const FAR = { sideways: 80, down: 120 };
const QUICK = 600;

/** How far a picture can be moved along one side until its edge comes into view. */
const within = (value: number, picture: number, room: number) => {
  'worklet';
  const limit = Math.max(0, (picture - room) / 2);
  return Math.min(Math.max(value, -limit), limit);
};

/** The motion of the row of pictures and of the one in sight, which follow the fingers off the script thread. */
export function usePictureGestures({ width, height, index, count, drawn, onMove, onClose }: Options) {
  const picture = drawn ?? { width, height };
  const row = useSharedValue(-index * width);
  const drop = useSharedValue(0);
  const scale = useSharedValue(1);
  const place = useSharedValue({ x: 0, y: 0 });
  const begin = useSharedValue({ scale: 1, x: 0, y: 0, focalX: 0, focalY: 0 });
  const way = useSharedValue<'sideways' | 'down' | undefined>(undefined);

  const standStill = useEffectEvent(() => row.set(-index * width));
  useEffect(() => standStill(), [width]);

  const moveTo = (wanted: number) => {
    const next = Math.min(Math.max(wanted, 0), count - 1);
    row.set(withTiming(-next * width));
    if (next === index) return;
    zoomTo(1, 0, 0);
    onMove(next);
  };

  const placeAt = (x: number, y: number, size: number) => {
    'worklet';
    return { x: within(x, picture.width * size, width), y: within(y, picture.height * size, height) };
  };
  const zoomTo = (size: number, x: number, y: number) => {
    'worklet';
    scale.set(withTiming(size));
    place.set(withTiming(placeAt(x, y, size)));
  };

  const pan = Gesture.Pan()
    // Two fingers pinch, which moves the picture, too.
    .maxPointers(1)
    .onStart(() => {
      begin.set({ ...begin.get(), ...place.get() });
      way.set(undefined);
    })
    .onUpdate(({ translationX, translationY }) => {
      const { x, y } = begin.get();
      // The first steps tell which way the finger means; it then keeps to it.
      const [across, along] = [Math.abs(translationX), Math.abs(translationY)];
      if (!way.get() && across + along > 4) way.set(across > along ? 'sideways' : 'down');
      if (scale.get() > 1) {
        place.set(placeAt(x + translationX, y + translationY, scale.get()));
      } else if (way.get() === 'sideways') {
        row.set(translationX - index * width);
      } else if (way.get() === 'down') {
        drop.set(Math.max(0, translationY));
      }
    })
    .onEnd(({ translationX, translationY, velocityX, velocityY }) => {
      if (scale.get() > 1) return;
      if (way.get() === 'sideways') {
        const counts = Math.abs(translationX) > FAR.sideways || Math.abs(velocityX) > QUICK;
        scheduleOnRN(moveTo, counts ? index - Math.sign(translationX) : index);
      } else if (translationY > FAR.down || velocityY > QUICK) {
        scheduleOnRN(onClose);
      } else {
        drop.set(withTiming(0));
      }
    });

  const pinch = Gesture.Pinch()
    .onStart(({ focalX, focalY }) => begin.set({ ...place.get(), scale: scale.get(), focalX, focalY }))
    .onUpdate((event) => {
      const start = begin.get();
      const size = Math.min(Math.max(start.scale * event.scale, 1), LARGEST);
      const growth = size / start.scale;
      // What lay between the fingers stays there.
      const x = event.focalX - width / 2 - (start.focalX - width / 2 - start.x) * growth;
      const y = event.focalY - height / 2 - (start.focalY - height / 2 - start.y) * growth;
      scale.set(size);
      place.set(placeAt(x, y, size));
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(({ x, y }) => {
      if (scale.get() > 1) zoomTo(1, 0, 0);
      else zoomTo(DOUBLE_TAP, (width / 2 - x) * (DOUBLE_TAP - 1), (height / 2 - y) * (DOUBLE_TAP - 1));
    });

  // A finger that drags or pinches doesn't tap.
  const gesture = Gesture.Race(Gesture.Simultaneous(pan, pinch), doubleTap);
  return { gesture, row, drop, scale, place, moveTo };
}
