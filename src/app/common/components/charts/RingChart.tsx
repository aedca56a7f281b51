import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

import { sum } from '@/core/utils/numbers';
import { WIDTH } from '@/core/utils/sizing';
import { Text } from '@/platform/kit/Text';
import { type ColorToken, colorOf } from '@/platform/kit/theme';

import { readOut } from './readOut';

type Props = {
  /** What the chart is about: said to people who don't see it, with all its values. */
  label: string;
  parts: readonly { label?: string; value: number; color: ColorToken }[];
  /** For colours on which no text can be read. */
  hidesShares?: boolean;
  /** In the middle. */
  children?: ReactNode;
};

const SIDE = WIDTH(200);
const THICK = SIDE * 0.18;
// The picture is cut at whole pixels, which must not reach the ring.
const RADIUS = (SIDE - THICK) / 2 - 1;
const ROUND = 2 * Math.PI * RADIUS;
/** Thinner slices have no room for their text. */
const SMALLEST_WITH_TEXT = 0.06;

/** How a whole is made up, clockwise from the top. */
export function RingChart({ label, parts, hidesShares = false, children }: Props) {
  const slices = slicesOf(parts);
  const text = parts.map((part) => ({ label: part.label, value: String(part.value) }));
  return (
    <View accessible role="img" accessibilityLabel={readOut(label, text)} style={styles.ring}>
      <Svg width={SIDE} height={SIDE} viewBox={`${-SIDE / 2} ${-SIDE / 2} ${SIDE} ${SIDE}`}>
        <Circle r={RADIUS} fill="none" stroke={colorOf('gray.100')} strokeWidth={THICK} />
        {slices.map(({ start, share, color }) => (
          <Circle
            key={start}
            r={RADIUS}
            fill="none"
            stroke={colorOf(color)}
            strokeWidth={THICK}
            strokeDasharray={[share * ROUND, ROUND]}
            rotation={start * 360 - 90}
          />
        ))}
      </Svg>
      {(hidesShares ? [] : slices).map(
        ({ start, share }) =>
          share >= SMALLEST_WITH_TEXT && (
            <Text key={start} fontSize="xs" color="white" style={[styles.share, placeAt(start + share / 2)]}>
              {`${Math.round(share * 100)}%`}
            </Text>
          ),
      )}
      <View style={styles.middle}>
        {typeof children === 'string' ? (
          <Text fontSize="xs" fontWeight="500" color="primary.500" style={styles.text}>
            {children}
          </Text>
        ) : (
          children
        )}
      </View>
    </View>
  );
}

function slicesOf(parts: Props['parts']) {
  const shown = parts.filter(({ value }) => value > 0);
  const whole = sum(shown.map(({ value }) => value));
  let start = 0;
  return shown.map(({ value, color }) => {
    const slice = { start, share: value / whole, color };
    start += slice.share;
    return slice;
  });
}

const placeAt = (turn: number) => ({
  left: SIDE / 2 + RADIUS * Math.sin(turn * 2 * Math.PI) - 20,
  top: SIDE / 2 - RADIUS * Math.cos(turn * 2 * Math.PI) - 9,
});

const styles = StyleSheet.create({
  ring: { width: SIDE, height: SIDE, alignSelf: 'center' },
  share: { position: 'absolute', width: 40, textAlign: 'center' },
  middle: { ...StyleSheet.absoluteFill, margin: THICK * 1.3, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});
