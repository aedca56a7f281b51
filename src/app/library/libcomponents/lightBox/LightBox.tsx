/*
 * Shows a thumbnail and, on a press, measures it within the transition layer, works out the open
 * picture's box and hands both to the overlay. The thumbnail's opacity goes along as a shared
 * value, so the flying picture can hide and restore it.
 */
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { translate } from '@/core/i18n/translate';
import { measureWithin } from '@/platform/kit/measureWithin';
import { Pressable } from '@/platform/kit/Pressable';

import { Image, type ImageProps } from '../image/Image';
import { imageTransitionRef, transitionLayer } from './imageTransitionRef';

export type LightBoxProps = Pick<ImageProps, 'source' | 'resizeMode'>;

/** Fills its box with a picture that opens to the full width of the app when it is pressed. */
export function LightBox({ source, resizeMode }: LightBoxProps) {
  const thumbnail = useRef<View>(null);
  // The loaded picture's own size. It is unset while a source loads, and the press is disabled
  // until it is known.
  const [natural, setNatural] = useState<{ width: number; height: number }>();
  const imageOpacity = useSharedValue(1);
  const opacity = useAnimatedStyle(() => ({ opacity: imageOpacity.get() }));

  const open = () =>
    measureWithin(transitionLayer, thumbnail, ({ x: px, y: py, width, height }, layer) => {
      if (!natural) return;
      const targetWidth = layer.width;
      // Keeps the proportions: 800 by 600 in a layer of 400 by 800 becomes 400 by 300 with a top
      // of 250. A picture higher than the layer gets a negative top and stays centred.
      const targetHeight = (natural.height * targetWidth) / natural.width;
      const target = { targetWidth, targetHeight, targetTop: (layer.height - targetHeight) / 2 };
      imageTransitionRef.show({ source, image: { px, py, width, height, ...target, imageOpacity } });
    });

  return (
    <Animated.View style={[{ flex: 1 }, opacity]}>
      <Pressable
        ref={thumbnail}
        flex={1}
        accessibilityLabel={translate('tavlo:See_details')}
        isDisabled={!natural}
        onPress={open}
      >
        <Image source={source} resizeMode={resizeMode} onLoadStart={() => setNatural(undefined)} onLoad={setNatural} />
      </Pressable>
    </Animated.View>
  );
}
