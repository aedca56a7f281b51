/*
 * Draws bars over a shared axis, in a row that scrolls sideways when there are many. The largest
 * sum of a bar sets the axis steps, the top step sets the scale, and both steps and bars are
 * placed by that scale, so they line up. Bars are drawn only after the scroll view has reported
 * its width. To a screen reader the whole chart is a single image, described by a text with its
 * values.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { sum } from '@/core/utils/numbers';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Text } from '@/platform/kit/Text';
import { type ColorToken, colorOf } from '@/platform/kit/theme';
import { useMotion } from '@/platform/kit/useMotion';

import { readOut } from './readOut';
import { stepsUpTo } from './stepsUpTo';

/**
 * Values and series are matched by position: the second value of a bar takes the colour and label
 * of the second series, so no bar may have more values than there are series.
 */
type Props = {
  /** What the chart is about: said to people who don't see it, with all its values. */
  label: string;
  /** One value for each of the series. */
  bars: readonly { label?: string; values: readonly number[] }[];
  /** What the pieces of stacked bars stand for. Plain bars need none. */
  series?: readonly { label: string; color: ColorToken }[];
  /**
   * Used for the numbers on the bars and in the spoken text; the steps of the axis are written as
   * they are.
   */
  formatValue?: (value: number) => string;
};

/**
 * Also serves as the mark of a plain chart, by identity: a caller that passes series, even a
 * single one, gets the stacked look with a legend.
 */
const PLAIN: NonNullable<Props['series']> = [{ label: '', color: 'primary.500' }];
/**
 * The height of the top step, shared by the axis and the bars; changing it in only one of them
 * would pull the two apart.
 */
const TALLEST = HEIGHT(220);
/** How many bars show at once. The half one tells people that they can drag. */
const MOST_IN_VIEW = 3.5;

/** Bars that grow from zero, plain or stacked, as wide as what holds them. */
export function BarChart({ label, bars, series = PLAIN, formatValue = String }: Props) {
  // Zero until the first layout, and no bars are drawn until then.
  const [width, setWidth] = useState(0);
  // The pieces of a bar stand on one another, so the axis must reach the largest sum, not the
  // largest single value.
  const steps = stepsUpTo(Math.max(...bars.map(({ values }) => sum(values))));
  // Height for one unit of value. It takes the last step as the highest: if that is 20, a bar of
  // 10 gets half of the full height.
  const scale = TALLEST / steps.at(-1)!;
  const isStacked = series !== PLAIN;
  // The text for screen readers. With series A and B a bar reads like "A 3, B 5". The empty label
  // of a plain chart would leave a space in front, which the trim removes.
  const text = bars.map((bar) => ({
    label: bar.label,
    value: bar.values.map((value, i) => `${series[i]!.label} ${formatValue(value)}`.trim()).join(', '),
  }));
  // Two bars share the width evenly, while ten get a 3.5th of it each: in a width of 350 that is
  // 100, and the rest is reached by dragging. Within a bar `flex` splits the height by value, so 1
  // and 3 take a quarter and three quarters. A piece lower than 18 goes without its number, which
  // wouldn't fit, but the spoken text still has it.
  return (
    <View accessible role="img" accessibilityLabel={readOut(label, text)}>
      <View style={styles.row}>
        <View style={styles.axis}>
          {steps.map((step) => (
            <Text key={step} fontSize="xs" color="gray.500" style={[styles.step, { bottom: step * scale - 9 }]}>
              {step}
            </Text>
          ))}
        </View>
        <ScrollView
          horizontal
          scrollsToTop={false}
          showsHorizontalScrollIndicator={false}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        >
          {/* Squeezed into no width, the labels would move the page. */}
          {(width ? bars : []).map((bar, place) => (
            <View key={place} style={{ width: width / Math.min(bars.length, MOST_IN_VIEW) }}>
              <View style={styles.slot}>
                {!isStacked && <Text fontSize="xs">{formatValue(sum(bar.values))}</Text>}
                <GrowingBar height={sum(bar.values) * scale}>
                  {bar.values.map((value, i) => (
                    <View key={i} style={[styles.piece, { flex: value, backgroundColor: colorOf(series[i]!.color) }]}>
                      {isStacked && value * scale >= 18 && (
                        <Text fontSize="xs" color="white">
                          {formatValue(value)}
                        </Text>
                      )}
                    </View>
                  ))}
                </GrowingBar>
              </View>
              <Text fontSize="xs" style={styles.label}>
                {bar.label}
              </Text>
            </View>
          ))}
        </ScrollView>
      </View>
      {isStacked && (
        <View style={styles.legend}>
          {series.map((piece) => (
            <View key={piece.label} style={styles.key}>
              <View style={[styles.square, { backgroundColor: colorOf(piece.color) }]} />
              <Text fontSize="xs">{piece.label}</Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The animation names only its start, so the bar grows from nothing to the height in its style.
 * useMotion supplies the duration.
 */
const GrowingBar = ({ height, children }: { height: number; children: ReactNode }) => (
  <Animated.View
    style={[
      styles.bar,
      {
        height,
        animationName: { from: { height: 0 } },
        animationDuration: useMotion(1500),
        animationTimingFunction: 'ease-in-out',
      },
    ]}
  >
    {children}
  </Animated.View>
);

/**
 * The slot is 24 higher than the tallest bar, which leaves room for the number above a plain one.
 * The axis has the same 24 as its top margin, so zero lies at the same level in both.
 * `column-reverse` puts the first series at the bottom of a bar, and `overflow` cuts the pieces to
 * its rounded top.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  axis: { width: WIDTH(36), height: TALLEST, marginTop: 24 },
  step: { position: 'absolute', right: 8 },
  slot: {
    height: TALLEST + 24,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderBottomWidth: 1,
    borderBottomColor: colorOf('gray.300'),
  },
  bar: {
    width: '40%',
    flexDirection: 'column-reverse',
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    overflow: 'hidden',
  },
  piece: { alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: 8, paddingHorizontal: 4, textAlign: 'center' },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4, marginTop: 16 },
  key: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  square: { width: 8, height: 8 },
});
