import { type ReactNode, useId, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useFocusInside, usePressingKeys } from './browserKeyboard';
import { outOfReach } from './outOfReach';
import { comeIntoSight } from './ownPress';

/** The open dialogs. The last one has the keyboard and the screen reader for itself. */
let dialogs: readonly string[] = [];
const listeners = new Set<() => void>();

function change(next: readonly string[]) {
  dialogs = next;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export type DialogProps = ViewProps & {
  /** False once it was closed, while it can still be seen going. */
  isOpen?: boolean;
};

export function Dialog({ isOpen = true, style, ...props }: DialogProps) {
  const id = useId();
  useLayoutEffect(() => {
    if (!isOpen) return undefined;
    comeIntoSight();
    change([...dialogs, id]);
    return () => {
      // So does what it has covered.
      comeIntoSight();
      change(dialogs.filter((other) => other !== id));
    };
  }, [id, isOpen]);
  const isCovered = useSyncExternalStore(subscribe, () => dialogs.includes(id) && dialogs.at(-1) !== id);
  const view = useRef<View>(null);
  useFocusInside(view, isOpen);
  return (
    <View
      ref={view}
      role="dialog"
      aria-modal
      tabIndex={-1}
      {...props}
      {...outOfReach(isCovered)}
      style={[styles.dialog, style]}
    />
  );
}

/** Holds the screens, above which all dialogs open. */
export function BelowDialogs({ children }: { children: ReactNode }) {
  usePressingKeys();
  const isCovered = useSyncExternalStore(subscribe, () => dialogs.length > 0);
  return (
    <View style={styles.fill} {...outOfReach(isCovered)}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Browsers frame what has the keyboard.
  dialog: { outlineStyle: 'solid', outlineWidth: 0 },
  fill: { flex: 1 },
});
