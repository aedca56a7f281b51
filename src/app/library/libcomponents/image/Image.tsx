import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { Picture, type PictureProps } from '@/platform/Picture';

export type ImageProps = Omit<PictureProps, 'blurhash' | 'fade'> & {
  containerStyle?: StyleProp<ViewStyle>;
  /** The blurred picture shown while the real one loads. */
  blurHashOnLoad?: string | null;
  /** Shown in place of a picture that can't be loaded. */
  childrenError?: ReactNode;
};

const FADE = 1000;

/** A picture that starts blurred. Another source starts over; an equal one in a new record doesn't. */
export function Image(props: ImageProps) {
  const { source } = props;
  return <ImageComponent key={typeof source === 'object' ? JSON.stringify(source) : source} {...props} />;
}

function ImageComponent(props: ImageProps) {
  const { style, containerStyle, blurHashOnLoad = 'L9AB*A%LPqys8_H=yDR5nMMeVXR5', childrenError, ...picture } = props;
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <View style={[styles.fill, containerStyle]}>
      <Picture
        {...picture}
        blurhash={blurHashOnLoad ?? undefined}
        fade={FADE}
        style={[styles.fill, style]}
        onLoadStart={() => {
          setHasFailed(false);
          props.onLoadStart?.();
        }}
        onError={() => {
          setHasFailed(true);
          props.onError?.();
        }}
      />
      {hasFailed && (
        <Animated.View entering={FadeIn.duration(FADE)} style={styles.failure}>
          {childrenError}
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  failure: { ...StyleSheet.absoluteFill, backgroundColor: '#bbb' },
});
