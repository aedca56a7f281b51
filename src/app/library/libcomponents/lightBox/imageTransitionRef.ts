import { createRef } from 'react';
import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { createOverlay } from '@/core/overlay/createOverlay';
import type { PictureSource } from '@/platform/types';

type TransitionImage = {
  /** The thumbnail's box in the layer. */
  px: number;
  py: number;
  width: number;
  height: number;
  /** The open picture's box. It takes the whole width. */
  targetTop: number;
  targetWidth: number;
  targetHeight: number;
  /** The thumbnail's opacity: it is away while its picture is open. */
  imageOpacity: SharedValue<number>;
};

export type Transition = { image: TransitionImage; source?: PictureSource };

/** The layer in which pictures open. */
export const transitionLayer = createRef<View>();

export const imageTransition = createOverlay<Transition | undefined>(undefined);

export const imageTransitionRef = { show: (transition: Transition) => imageTransition.set(transition) };
