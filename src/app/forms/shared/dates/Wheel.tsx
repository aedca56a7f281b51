import { memo, useCallback, useEffect, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';

import { useLatest } from '@/core/utils/hooks';
import { heedNextPress } from '@/platform/kit/ownPress';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

type Props = {
  labels: readonly string[];
  chosen: number;
  onChange: (index: number) => void;
  /** What is chosen here, for screen readers. */
  label: string;
};

const ROW = 50;
const arrows: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** A column of choices that is turned, pressed or moved by the arrow keys; the one in the middle counts. */
export function Wheel({ labels, chosen, onChange, label }: Props) {
  const list = useRef<ScrollView>(null);
  const isHeld = useRef(false);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);

  const turnTo = (index: number, animated = false) => list.current?.scrollTo({ y: index * ROW, animated });
  const latest = useLatest((index: number) => {
    onChange(index);
    turnTo(index);
  });
  const choose = useCallback(
    (index: number) => {
      latest.current(index);
      // Who goes on pressing means the next row, which has come to the same place.
      heedNextPress();
    },
    [latest],
  );
  const step = (direction: number) => {
    if (labels[chosen + direction] !== undefined) choose(chosen + direction);
  };
  const browserKeys = {
    onKeyDown(event: KeyboardEvent) {
      const direction = arrows[event.key];
      if (!direction) return;
      event.preventDefault();
      step(direction);
    },
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    const index = Math.min(Math.max(Math.round(y / ROW), 0), labels.length - 1);
    if (index !== chosen) onChange(index);
    // Browsers let the wheel stop between two rows, so it is turned to the nearer one.
    clearTimeout(settling.current);
    if (!isHeld.current && y !== index * ROW) settling.current = setTimeout(() => turnTo(index, true), 150);
  };

  return (
    <View
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={labels.length - 1}
      aria-valuenow={chosen}
      aria-valuetext={labels[chosen]}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      tabIndex={0}
      {...browserKeys}
      style={styles.wheel}
    >
      <View style={styles.band} />
      <ScrollView
        ref={list}
        // The wheel is one stop for the keyboard: a row that got it would be scrolled to, and so be chosen.
        tabIndex={-1}
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        contentContainerStyle={styles.rows}
        onContentSizeChange={() => turnTo(chosen)}
        onScroll={follow}
        onScrollBeginDrag={() => {
          isHeld.current = true;
        }}
        onScrollEndDrag={(event) => {
          isHeld.current = false;
          follow(event);
        }}
      >
        {labels.map((text, index) => (
          <Row key={text} text={text} index={index} isChosen={index === chosen} onPress={choose} />
        ))}
      </ScrollView>
    </View>
  );
}

type RowProps = { text: string; index: number; isChosen: boolean; onPress: (index: number) => void };

/** Drawn again only when it changes: a turn of the wheel passes many of a hundred years. */
const Row = memo(function Row({ text, index, isChosen, onPress }: RowProps) {
  return (
    <Pressable accessibilityRole="none" tabIndex={-1} hitSlop={0} baseStyle={styles.row} onPress={() => onPress(index)}>
      <Text fontSize="md" color={isChosen ? 'gray.900' : 'gray.500'} fontWeight={isChosen ? '500' : '400'}>
        {text}
      </Text>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  wheel: { flex: 1, height: 3 * ROW },
  band: { position: 'absolute', top: ROW, left: 0, right: 0, height: ROW, backgroundColor: '#8080801A' },
  rows: { paddingVertical: ROW },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
});
