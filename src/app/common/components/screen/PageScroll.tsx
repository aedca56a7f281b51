import type { Ref } from 'react';
import { type ScrollView as NativeScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { ScrollView } from '@/platform/ScrollView';

import { EndRoom } from './EndRoom';

type Props = ScrollViewProps & { ref?: Ref<NativeScrollView> };

/** The part of a screen that scrolls. What it holds passes under the phone's home indicator and ends above it. */
export const PageScroll = ({ children, contentContainerStyle, ...props }: Props) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    style={styles.page}
    {...props}
    contentContainerStyle={[styles.content, contentContainerStyle]}
  >
    {children}
    <EndRoom />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: HEIGHT(12), paddingHorizontal: WIDTH(16), paddingVertical: HEIGHT(16) },
});
