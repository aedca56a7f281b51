import { useLayoutEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import PagerView from 'react-native-pager-view';

import type { PagerProps } from './types';

/** Pages side by side, with a swipe from one to the next. */
export function Pager({ index, onIndexChange, pages }: PagerProps) {
  const pager = useRef<PagerView>(null);
  const shown = useRef(index);
  // Before the page is drawn: done later, this could undo a swipe that a quick hand has made since.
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
      // In place of `keyboardDismissMode`: Android moves the pages when the keyboard opens, and would close it again.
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
