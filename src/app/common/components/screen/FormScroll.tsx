import { type ReactNode, useRef, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { HEIGHT } from '@/core/utils/sizing';

/** The scrolling part of a screen with a form: the field that is being filled in stays above the keyboard. */
export function FormScroll({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const box = useRef<View>(null);
  // How far down the screen it starts, which the keyboard's height has to be set against.
  const [top, setTop] = useState(0);
  return (
    <View ref={box} style={styles.fill} onLayout={() => box.current?.measureInWindow((_, y) => setTop(y))}>
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.fill}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, style]}
        >
          {children}
        </ScrollView>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: HEIGHT(24), paddingBottom: HEIGHT(30) },
});
