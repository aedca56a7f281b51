/*
 * Sets an icon in the middle of a round `Pressable`. The type demands an `accessibilityLabel`, as
 * an icon has no text to read out. A caller's `baseStyle` replaces the round shape.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Pressable, type PressableProps } from './Pressable';

export type IconButtonProps = Omit<PressableProps, 'children'> & { icon: ReactNode; accessibilityLabel: string };

/** Round, and as large as a finger needs. */
export function IconButton({ icon, ...props }: IconButtonProps) {
  return (
    <Pressable baseStyle={styles.button} {...props}>
      {icon}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
