import { useMotion } from '@/platform/kit/useMotion';

type Gliding = 'opacity' | 'width' | 'height' | 'backgroundColor' | 'borderColor' | 'transform';

/** The style with which these properties glide to each new value. */
export const useTransition = (transitionProperty: Gliding | Gliding[], duration = 300) => ({
  transitionProperty,
  transitionDuration: useMotion(duration),
});
