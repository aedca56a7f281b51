/*
 * Shows a trigger button and, while open, a list in a `Layer` placed next to it. Opening mounts
 * the layer, its layout starts the measuring of the trigger within the area, and `placeMenu` turns
 * the result into a position. At the first opening the list is transparent until that is done.
 * Items get the closing function through a context, so they may stand at any depth in `children`.
 */
import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Layer } from './Layer';
import { type Frame, measureWithin, type Size } from './measureWithin';
import { Pressable, type PressableProps } from './Pressable';

export type MenuProps = {
  /** Drawn anew when the menu opens and closes. */
  trigger: (isOpen: boolean) => ReactNode;
  accessibilityLabel: string;
  /** Of the button around the trigger. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const MARGIN = 8;
/**
 * The default does nothing, so an item outside a menu simply runs its `onPress`.
 */
const CloseMenu = createContext(() => {});

export function Menu({ trigger, accessibilityLabel, style, children }: MenuProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Not cleared on closing: the next opening starts from the last position until it is measured
  // again.
  const [position, setPosition] = useState<ViewStyle>();
  const anchor = useRef<View>(null);
  const area = useRef<View>(null);
  const close = () => setIsOpen(false);

  // Runs at each layout of the area, so the menu is placed again when the area changes its size.
  const place = () => measureWithin(area, anchor, (frame, size) => setPosition(placeMenu(frame, size)));

  return (
    <>
      <Pressable
        ref={anchor}
        accessibilityLabel={accessibilityLabel}
        aria-expanded={isOpen}
        style={style}
        onPress={() => setIsOpen(true)}
      >
        {trigger(isOpen)}
      </Pressable>
      {isOpen && (
        <Layer onClose={close} backdropColor="transparent">
          <View ref={area} style={styles.area} pointerEvents="box-none" onLayout={place}>
            <View role="menu" style={[styles.menu, position ?? styles.unplaced]}>
              <ScrollView>
                <CloseMenu.Provider value={close}>{children}</CloseMenu.Provider>
              </ScrollView>
            </View>
          </View>
        </Layer>
      )}
    </>
  );
}

/** Under the trigger or above it, and towards the middle: wherever there is more room. */
export function placeMenu(anchor: Frame, window: Size): ViewStyle {
  // In a window of 400 by 800, a trigger of 44 by 44 at x 340, y 100 has 400 - 340 - 44 = 16 to
  // its right. That is less than 340, so `right` is 16 and `maxWidth` 400 - 16 - 8 = 376. Above it
  // are 92 and below it 648, so `top` is 100 + 44 + 4 = 148 and `maxHeight` 648.
  const right = window.width - anchor.x - anchor.width;
  const above = anchor.y - MARGIN;
  const below = window.height - anchor.y - anchor.height - MARGIN;
  // Sets one edge per axis, so the menu grows away from it; equal room means `left` and `top`.
  // `Math.max` keeps the menu 8 off the side when the trigger is nearer to it or beyond it.
  return {
    ...(right < anchor.x
      ? { right: Math.max(MARGIN, right), maxWidth: window.width - Math.max(MARGIN, right) - MARGIN }
      : { left: Math.max(MARGIN, anchor.x), maxWidth: window.width - Math.max(MARGIN, anchor.x) - MARGIN }),
    ...(below < above
      ? { bottom: window.height - anchor.y + 4, maxHeight: above }
      : { top: anchor.y + anchor.height + 4, maxHeight: below }),
  };
}

export type MenuItemProps = Omit<PressableProps, 'onPress'> & { onPress: () => void };

/** Closes its menu and then does what it says. */
export function MenuItem({ onPress, ...props }: MenuItemProps) {
  const close = useContext(CloseMenu);
  const choose = () => {
    close();
    onPress();
  };
  return <Pressable accessibilityRole="menuitem" hitSlop={0} baseStyle={styles.item} {...props} onPress={choose} />;
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  unplaced: { opacity: 0 },
  menu: {
    position: 'absolute',
    minWidth: 190,
    paddingVertical: 6,
    borderRadius: 10,
    backgroundColor: 'white',
    boxShadow: '0 6px 24px rgba(46, 54, 66, 0.18)',
  },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
});
