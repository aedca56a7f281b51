/*
 * Draws a placeholder row of a round avatar and a bubble of random size that fades in. The row's
 * index sets its delay, so a list of rows appears from the top down.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

/**
 * Also used to work out how many rows fill the window.
 */
export const MIN_HEIGHT_ITEM = 30;
const MAX_HEIGHT_ITEM = 80;
const MIN_WIDTH_ITEM = 70;
const MAX_WIDTH_ITEM = 250;
const SIZE_AVATAR = 35;
/** Between the beginnings of two rows. */
export const DELAY_MS = 40;
/** Of one row's fading in. */
export const DURATION = 700;

/**
 * The upper bound is never quite reached: a random 0.5 between 70 and 250 gives 160.
 */
const between = (least: number, most: number) => least + Math.random() * (most - least);

type Props = { index: number; overlayColor: string };

/** One comment's outline, each of another size. */
export const ItemComment = memo(function ItemComment({ index, overlayColor: backgroundColor }: Props) {
  // Chosen once at mounting, so the bubble keeps its size when the row renders again.
  const [bubble] = useState(() => ({
    width: between(MIN_WIDTH_ITEM, MAX_WIDTH_ITEM),
    height: between(MIN_HEIGHT_ITEM, MAX_HEIGHT_ITEM),
  }));
  return (
    <Animated.View entering={FadeIn.delay(index * DELAY_MS).duration(DURATION)} style={styles.row}>
      <View style={[styles.avatar, { backgroundColor }]} />
      <View style={[styles.bubble, bubble, { backgroundColor }]} />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginBottom: 10 },
  avatar: { width: SIZE_AVATAR, height: SIZE_AVATAR, borderRadius: SIZE_AVATAR / 2 },
  bubble: { flexShrink: 1, borderRadius: 15 },
});
