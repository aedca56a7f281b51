/*
 * Shows pictures over the whole of its parent, one at a time, with gestures and buttons to move
 * and close. The viewer holds the room it has, the current index and the natural sizes of pictures
 * that have loaded; from these it works out how large each is drawn, and passes the current one's
 * size to the gesture hook. The hook returns the shared values that move the row, the zoom and the
 * backdrop, and gets setIndex to report a move. The buttons use the hook's moveTo and don't set
 * the index themselves.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { FadeIn, FadeOut, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isIos } from './device';
import { Dialog } from './kit/Dialog';
import { IconButton } from './kit/IconButton';
import { KitIcon } from './kit/icons';
import { Spinner } from './kit/Spinner';
import { Text } from './kit/Text';
import { useBackKey } from './kit/useBackKey';
import { Picture } from './Picture';
import type { PictureSource } from './types';
import { usePictureGestures } from './usePictureGestures';

export type PictureViewerProps = {
  sources: PictureSource[];
  /** The picture to begin with; the first, if there is none at this index. */
  index?: number;
  /** Asked by the button, the back key and a drag downwards. */
  onClose: () => void;
};

type Size = { width: number; height: number };

/** Covers its parent. A sideways drag moves between the pictures; a pinch or a double tap zooms. */
export function PictureViewer({ sources, index: first = 0, onClose }: PictureViewerProps) {
  // The window's size is just the first guess; onLayout puts the real room in its place, also when
  // that changes later.
  const [{ width, height }, setSize] = useState<Size>(useWindowDimensions());
  // With three pictures, an index of 7 begins at 0.
  const [index, setIndex] = useState(sources[first] ? first : 0);
  const count = sources.length;
  // Natural sizes by place in sources. They are kept here and not in the page, so a picture whose
  // page was dropped and is drawn again has its size at once.
  const [pictures, setPictures] = useState<Record<number, Size>>({});
  const drawn = sources.map((_, at) => fitted(pictures[at], { width, height }));
  const motion = usePictureGestures({ width, height, index, count, drawn: drawn[index], onMove: setIndex, onClose });
  const { gesture, row, drop, scale, place, moveTo } = motion;
  useBackKey(onClose);

  // A drag of 200 on a height of 800 leaves the backdrop at 0.75, so what lies below shows through
  // as the picture goes down.
  const backdropStyle = useAnimatedStyle(() => ({ opacity: 1 - drop.get() / height }));
  // In a room 375 wide the page at index 2 stands at 750, so the row has to be moved by -750 to
  // show it.
  const rowStyle = useAnimatedStyle(() => ({ transform: [{ translateX: row.get() }, { translateY: drop.get() }] }));
  // The scale comes last, so the moves before it count in screen points and aren't multiplied by
  // the zoom.
  const zoomStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: place.get().x }, { translateY: place.get().y }, { scale: scale.get() }],
  }));

  return (
    <Animated.View
      entering={FadeIn}
      exiting={FadeOut}
      style={[StyleSheet.absoluteFill, styles.viewer]}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      <Dialog style={StyleSheet.absoluteFill} onAccessibilityEscape={onClose}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, backdropStyle]} />
        <GestureDetector gesture={gesture}>
          <View style={StyleSheet.absoluteFill}>
            <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, rowStyle]}>
              {sources.map((source, at) =>
                // The neighbours are loaded before a finger asks for them.
                Math.abs(at - index) > 1 ? null : (
                  <Animated.View key={at} style={[styles.page, { left: at * width, width }, at === index && zoomStyle]}>
                    <Page
                      source={source}
                      label={`${at + 1} / ${count}`}
                      drawn={drawn[at]}
                      onLoad={(size) => setPictures((known) => ({ ...known, [at]: size }))}
                    />
                  </Animated.View>
                ),
              )}
            </Animated.View>
          </View>
        </GestureDetector>
        <Controls index={index} count={count} onMove={moveTo} onClose={onClose} />
      </Dialog>
    </Animated.View>
  );
}

/** The size in which a picture that is shown whole is drawn. */
function fitted(picture: Size | undefined, { width, height }: Size): Size | undefined {
  if (!picture) return undefined;
  // The smaller ratio wins: a picture of 3000 x 2000 in a room of 375 x 812 gets 0.125 and is
  // drawn at 375 x 250.
  const scale = Math.min(width / picture.width, height / picture.height);
  return { width: picture.width * scale, height: picture.height * scale };
}

type PageProps = { source: PictureSource; label: string; drawn?: Size; onLoad: (size: Size) => void };

/**
 * Draws a picture in two rounds. Without a known size it fills the page under a spinner; onLoad
 * then tells the viewer the size, which comes back as drawn, and the changed key mounts a new
 * Picture of just that size with the same source as its placeholder. The key stays the same from
 * then on, so a further onLoad doesn't mount it again.
 */
function Page({ source, label, drawn, onLoad }: PageProps) {
  // Forgotten when the page is dropped, so a failed picture is tried again when somebody comes
  // back from two or more pages away.
  const [hasFailed, setFailed] = useState(false);
  return (
    <>
      <Picture
        // Phones shrink a picture to its place, but people zoom in on the small print. Androids don't if it is stretched
        // from the start; unless told to shrink, they fail to draw the largest.
        key={String(!!drawn)}
        allowDownscaling={!isIos}
        source={source}
        placeholder={drawn && source}
        resizeMode={drawn ? 'stretch' : 'contain'}
        accessibilityLabel={label}
        style={drawn ? [drawn, styles.ground] : StyleSheet.absoluteFill}
        onLoad={onLoad}
        onError={() => setFailed(true)}
      />
      {hasFailed && <KitIcon name="error" size={48} color="gray.400" />}
      {!drawn && !hasFailed && <Spinner size="lg" color="white" />}
    </>
  );
}

type ControlsProps = { index: number; count: number; onMove: (index: number) => void; onClose: () => void };

/**
 * Stands beside the gesture's view and after it, so the buttons are drawn on top. A step is
 * disabled at either end, as index - 1 or index + 1 would otherwise leave the range from 0 to
 * count - 1.
 */
function Controls({ index, count, onMove, onClose }: ControlsProps) {
  // Added to the margins in the styles: with an inset of 24 at the top, the close button begins at
  // 32.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <>
      <View style={[styles.close, { top }]}>
        <IconButton
          accessibilityLabel="Đóng"
          icon={<KitIcon name="cross" size={28} color="white" />}
          onPress={onClose}
        />
      </View>
      {count > 1 && (
        <View style={[styles.steps, { bottom }]}>
          <Step label="Ảnh trước" turn="90deg" isDisabled={index === 0} onPress={() => onMove(index - 1)} />
          <Text color="white" fontSize="sm">
            {index + 1} / {count}
          </Text>
          <Step label="Ảnh sau" turn="-90deg" isDisabled={index === count - 1} onPress={() => onMove(index + 1)} />
        </View>
      )}
    </>
  );
}

type StepProps = { label: string; turn: string; isDisabled: boolean; onPress: () => void };

/**
 * The icon points down: turned by 90 degrees it points left, by -90 right. The same isDisabled
 * goes to the button and dims the icon.
 */
const Step = ({ label, turn, ...props }: StepProps) => (
  <IconButton
    {...props}
    accessibilityLabel={label}
    icon={
      <View style={{ transform: [{ rotate: turn }], opacity: props.isDisabled ? 0.3 : 1 }}>
        <KitIcon name="chevronDown" size={28} color="white" />
      </View>
    }
  />
);

/**
 * The viewer clips what it holds, since neighbouring pages lie beyond its edges and would
 * otherwise show outside its parent.
 */
const styles = StyleSheet.create({
  viewer: { overflow: 'hidden' },
  backdrop: { backgroundColor: 'black' },
  // Drawings in black can be transparent.
  ground: { backgroundColor: 'white' },
  page: { position: 'absolute', top: 0, bottom: 0, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', right: 8, marginTop: 8, borderRadius: 22, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  steps: {
    position: 'absolute',
    alignSelf: 'center',
    marginBottom: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    borderRadius: 22,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
