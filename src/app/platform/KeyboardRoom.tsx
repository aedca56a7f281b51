import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { isAndroid } from './device';

/**
 * Android's keyboard lies over the app. Made shorter for as long, the app keeps what stands at its foot in sight, and
 * its scroll views show the field that is being filled in. On iOS scroll views do that by themselves, if told to.
 */
export const KeyboardRoom = ({ children }: { children: ReactNode }) =>
  isAndroid ? <RoomAbove>{children}</RoomAbove> : children;

function RoomAbove({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsOpen(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsOpen(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      {/* An open keyboard covers the phone's own bar, so nothing has to keep clear of that. */}
      <SafeAreaInsetsContext value={isOpen ? { ...insets, bottom: 0 } : insets}>{children}</SafeAreaInsetsContext>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
