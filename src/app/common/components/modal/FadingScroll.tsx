import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';

import { isIos } from '@/platform/device';

import { EdgeShade } from '../screen/EdgeShade';

type Props = { contentContainerStyle?: StyleProp<ViewStyle>; children?: ReactNode };

/** As high as its content, if there is room. Otherwise it scrolls, with a shade at its lower edge while more follows. */
export function FadingScroll({ contentContainerStyle, children }: Props) {
  const list = useRef<ScrollView>(null);
  const inner = useRef<View>(null!);
  const [hasMore, setHasMore] = useState(false);
  const known = useRef({ content: 0, window: 0, offset: 0 });
  const learn = (change: Partial<typeof known.current>) => {
    const { content, window, offset } = Object.assign(known.current, change);
    setHasMore(content - window - offset > 1);
  };
  // The keyboard makes the box lower. Only Android then keeps the field that is being filled in inside by itself.
  const showField = () => {
    if (!isIos) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(inner.current, (_x, y, _width, height) => {
      const { window, offset } = known.current;
      const hidden = y + height - window;
      if (hidden > offset) list.current?.scrollTo({ y: Math.min(hidden, y) });
    });
  };
  return (
    <View style={styles.box}>
      <ScrollView
        ref={list}
        innerViewRef={inner}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={contentContainerStyle}
        onContentSizeChange={(_, content) => learn({ content })}
        onLayout={({ nativeEvent }) => {
          learn({ window: nativeEvent.layout.height });
          showField();
        }}
        onScroll={({ nativeEvent }) => learn({ offset: nativeEvent.contentOffset.y })}
      >
        {children}
      </ScrollView>
      {hasMore && <EdgeShade at="bottom" />}
    </View>
  );
}

const styles = StyleSheet.create({ box: { flexShrink: 1 } });
