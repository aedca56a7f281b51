import { useLayoutEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import PagerView from 'react-native-pager-view';

import type { PagerProps } from './types';

/** Pages side by side, with a swipe from one to the next. */
export function Pager({ index, onIndexChange, pages }: PagerProps) {
  const pager = useRef<PagerView>(null);
  const shown = useRef(index);
  // At once: a little later, the next swipe of a quick hand may have been told of, and would be taken back.
  useLayoutEffect(() => {
    if (shown.current === index) return;
    Keyboard.dismiss();
    pager.current?.setPageWithoutAnimation(index);
  }, [index]);
  return (
    <PagerView
      ref={pager}
      initialPage={index}
      style={styles.fill}
      // Not `keyboardDismissMode`: on Android, the keyboard that opens moves the pages, and would be closed for it.
      onPageScrollStateChanged={({ nativeEvent }) => {
        if (nativeEvent.pageScrollState === 'dragging') Keyboard.dismiss();
      }}
      onPageSelected={({ nativeEvent }) => {
        shown.current = nativeEvent.position;
        onIndexChange(nativeEvent.position);
      }}
    >
      {pages.map((page, place) => (
        <View key={place} style={styles.fill}>
          {page}
        </View>
      ))}
    </PagerView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
