import { useMotion } from '@/platform/kit/useMotion';

type Gliding = 'opacity' | 'width' | 'height' | 'left' | 'backgroundColor' | 'borderColor';

/** The style with which these properties glide to each new value. */
export const useTransition = (transitionProperty: Gliding | Gliding[], duration = 300) => ({
  transitionProperty,
  transitionDuration: useMotion(duration),
});
