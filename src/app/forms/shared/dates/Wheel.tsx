import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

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

/** A column of choices that is turned or pressed; the one in the middle counts. */
export function Wheel({ labels, chosen, onChange, label }: Props) {
  const list = useRef<ScrollView>(null);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);

  const turnTo = (index: number, animated = false) => list.current?.scrollTo({ y: index * ROW, animated });

  const follow = (y: number) => {
    const index = Math.min(Math.max(Math.round(y / ROW), 0), labels.length - 1);
    if (index !== chosen) onChange(index);
    // Browsers stop between two rows.
    clearTimeout(settling.current);
    if (y !== index * ROW) settling.current = setTimeout(() => turnTo(index, true), 150);
  };

  return (
    <View role="radiogroup" aria-label={label} style={styles.wheel}>
      <View style={styles.band} />
      <ScrollView
        ref={list}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        contentContainerStyle={styles.rows}
        onContentSizeChange={() => turnTo(chosen)}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      >
        {labels.map((text, index) => (
          <Pressable
            key={text}
            accessibilityRole="radio"
            accessibilityState={{ checked: index === chosen }}
            hitSlop={0}
            baseStyle={styles.row}
            onPress={() => {
              onChange(index);
              turnTo(index);
            }}
          >
            <Text
              fontSize="md"
              color={index === chosen ? 'gray.900' : 'gray.500'}
              fontWeight={index === chosen ? '500' : '400'}
            >
              {text}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1, height: 3 * ROW },
  band: { position: 'absolute', top: ROW, left: 0, right: 0, height: ROW, backgroundColor: '#8080801A' },
  rows: { paddingVertical: ROW },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
});
