import { SlideInDown, SlideOutDown } from 'react-native-reanimated';

/** For a `Modal` whose content is a sheet at the bottom edge. */
export const fromBottom = {
  entering: SlideInDown,
  exiting: SlideOutDown,
  style: { justifyContent: 'flex-end' },
} as const;
