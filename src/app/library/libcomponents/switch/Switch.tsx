/*
 * Dresses a `Toggle` as a switch with the look of Android or iOS. `Toggle` passes its state to the
 * function given as its child, which turns it into an index into the pairs of `looks`. Track and
 * thumb share one transition, so that colour, opacity and place change together.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { Toggle, type ToggleProps } from '../toggle/Toggle';
import { useTransition } from '../useTransition';

const ON_COLOR = '#34C759';
const OFF_COLOR = '#e6e6e6';
const ON_TRACK_COLOR = 'rgba(52, 199, 89, 0.4)';
const OFF_TRACK_COLOR = 'rgba(0, 0, 0, 0.3)';
const BORDER_OFF_COLOR = 'rgba(0, 0, 0, 0.05)';
const SHADOW_COLOR = 'rgba(0, 0, 0, 0.3)';

// Off and on: how far the thumb has moved, and the colours of thumb and track.
const looks = {
  android: { places: [-5, 11], thumb: [OFF_COLOR, ON_COLOR], track: [OFF_TRACK_COLOR, ON_TRACK_COLOR] },
  ios: { places: [0, 10], thumb: ['#FFFFFF', '#FFFFFF'], track: [OFF_COLOR, ON_COLOR] },
};

export type SwitchProps = ToggleProps & {
  /** Any other than "android" has the looks of iOS, on every phone. */
  type?: string;
  disable?: boolean;
};

export function Switch({ type, disable = false, ...toggle }: SwitchProps) {
  const name = type === 'android' ? 'android' : 'ios';
  const { places, thumb, track } = looks[name];
  const glide = useTransition(['opacity', 'backgroundColor', 'transform']);
  return (
    <Toggle {...toggle} role="switch" isDisabled={disable} hitSlop={12} style={frames[name]}>
      {(isOn) => {
        // For iOS, 0 puts a white thumb at 0 on a grey track, and 1 puts it at 10 on a green one.
        const at = isOn ? 1 : 0;
        const move = { transform: [{ translateX: places[at]! }] };
        return (
          <Animated.View
            style={[styles.track, tracks[name], { opacity: disable ? 0.5 : 1, backgroundColor: track[at] }, glide]}
          >
            <Animated.View style={[styles.thumb, thumbs[name], { backgroundColor: thumb[at] }, move, glide]} />
          </Animated.View>
        );
      }}
    </Toggle>
  );
}

const styles = StyleSheet.create({
  track: { justifyContent: 'center', borderWidth: 1, borderRadius: 15 },
  thumb: { position: 'absolute', width: 20, height: 20, borderRadius: 10 },
});
/**
 * The Android margins leave room for a thumb that runs past its track: moved by 11, its 20 points
 * end beyond the track's 28.
 */
const frames = StyleSheet.create({ android: { width: 28, marginHorizontal: 10 }, ios: { width: 32 } });
/**
 * The Android track is 16 high, so the thumb of 20 stands out above and below. The iOS track is 22
 * high with a border of 1, which leaves just 20 for the thumb.
 */
const tracks = StyleSheet.create({
  android: { width: 28, height: 16, borderColor: BORDER_OFF_COLOR },
  ios: { width: 32, height: 22, borderColor: 'transparent' },
});
const thumbs = StyleSheet.create({
  android: { boxShadow: `1px 2px 2px ${SHADOW_COLOR}` },
  ios: { boxShadow: `1px 2px 2px ${BORDER_OFF_COLOR}` },
});
