import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

import { isAndroid } from './device';

/**
 * Android's keyboard lies over the app. Made shorter for as long, the app keeps what stands at its foot in sight, and
 * its scroll views show the field that is being filled in. On iOS scroll views do that by themselves, if told to.
 */
export function KeyboardRoom({ children }: { children: ReactNode }) {
  if (!isAndroid) return children;
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
