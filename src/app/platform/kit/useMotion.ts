import { useReducedMotion } from 'react-native-reanimated';

/** The milliseconds that a motion takes: none for people who asked their device for less of it. */
export const useMotion = (duration: number) => (useReducedMotion() ? 0 : duration);
