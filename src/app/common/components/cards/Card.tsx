import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { Pressable } from '@/platform/kit/Pressable';
import { Spinner } from '@/platform/kit/Spinner';

type Props = {
  children?: ReactNode;
  /** While a promise that it returns runs, the card shows that it is busy and takes no other press. */
  onPress?: () => unknown;
  isDisabled?: boolean;
  accessibilityLabel?: string;
  /** Adds the red mark of classes and their people at the left edge. */
  isMarked?: boolean;
  /** Adds a bar in this colour at the left, which tells kinds or states apart. */
  barColor?: string;
  style?: StyleProp<ViewStyle>;
};

const { colors, themes } = ThemeResources;

/** The white ground on which lists and records stand. As wide as its place; the list keeps the cards apart. */
export function Card({ isMarked = false, barColor, style, onPress, isDisabled, children, ...props }: Props) {
  const [isBusy, press] = useWorkOf(onPress);
  const look = [styles.card, barColor && styles.besideBar, themes.shadowOffset, style];
  const content = (
    <>
      {isMarked && (
        <View style={styles.mark}>
          <ItemIconSVG title="card-LTC-3" />
        </View>
      )}
      {barColor && <View style={[styles.bar, { backgroundColor: barColor }]} />}
      {children}
      {isBusy && <Spinner style={styles.busy} />}
    </>
  );
  if (!onPress && !isDisabled) {
    return (
      <View {...props} style={look}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      {...props}
      aria-busy={isBusy}
      isDisabled={isDisabled}
      pressedStyle={themes.pressed}
      style={look}
      onPress={press}
    >
      {content}
    </Pressable>
  );
}

/** Whether the promise that the last press returned still runs; until then another press does nothing. */
export function useWorkOf(onPress?: () => unknown) {
  const [isBusy, setIsBusy] = useState(false);
  const press = () => {
    const work = isBusy || onPress?.();
    if (!(work instanceof Promise)) return;
    setIsBusy(true);
    void work.finally(() => setIsBusy(false));
  };
  return [isBusy, press] as const;
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: WIDTH(16),
    paddingVertical: HEIGHT(12),
    borderRadius: WIDTH(8),
    backgroundColor: colors.white,
  },
  besideBar: { paddingLeft: WIDTH(24) },
  bar: {
    position: 'absolute',
    left: WIDTH(8),
    top: HEIGHT(8),
    bottom: HEIGHT(8),
    width: WIDTH(4),
    borderRadius: WIDTH(2),
  },
  // Lies over the card's texts while it is busy, and makes them pale.
  busy: { ...StyleSheet.absoluteFill, borderRadius: WIDTH(8), backgroundColor: 'rgba(255, 255, 255, 0.7)' },
  mark: { position: 'absolute', left: 0, top: HEIGHT(14) },
});
