import { scheduleOnRN } from 'react-native-worklets';

/** For the end of an animation; one that is cut short doesn't count. */
export const whenFinished = (callback: () => void) => (finished?: boolean) => {
  'worklet';
  if (finished) scheduleOnRN(callback);
};
