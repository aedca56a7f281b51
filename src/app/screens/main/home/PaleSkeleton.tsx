import { Skeleton, type SkeletonProps } from '@/platform/kit/Skeleton';

/** Holds the place of something on the red ground. */
export const PaleSkeleton = (props: SkeletonProps) => <Skeleton bg="rgba(255, 255, 255, 0.35)" {...props} />;
