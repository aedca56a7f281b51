/*
 * Lays out a whole screen: the content, scrolling or not, the status bar setting and coloured
 * strips along the edges. `edgesOf` decides which edges count, and both the padding and the strips
 * follow that one list, so an edge left out loses both. The sizes come from the safe area's
 * insets.
 */
import type { ReactNode } from 'react';
import {
  type ScrollViewProps,
  type StatusBarStyle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useThemeColor } from '@/core/theme/navigationTheme';

import { FocusAwareStatusBar } from './FocusAwareStatusBar';

type Edge = keyof EdgeInsets;

export type ScreenProps = Pick<ScrollViewProps, 'onScroll' | 'bounces'> & {
  children?: ReactNode;
  /**
   * `onScroll` and `bounces` have an effect only with this.
   */
  scroll?: boolean;
  /** Leaves the safe area to the content. */
  unsafe?: boolean;
  excludeEdges?: 'all' | Edge[];
  /**
   * Also takes the top edge off the list, so the content moves up to the top of the screen.
   */
  hiddenStatusBar?: boolean;
  statusBarStyle?: StatusBarStyle;
  /** The colours of the strips along the edges. */
  statusColor?: string;
  /**
   * This strip and the ones at the sides take the theme's background when no colour is given.
   */
  bottomInsetColor?: string;
  leftInsetColor?: string;
  rightInsetColor?: string;
  backgroundColor?: string;
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
};

export function Screen(props: ScreenProps) {
  const { children, scroll, hiddenStatusBar = false, statusBarStyle = 'light-content', backgroundColor, style } = props;
  const insets = useSafeAreaInsets();
  const edges = edgesOf(props);
  // Insets of 47 at the top and 34 at the bottom, with the sides left out, give `{ paddingTop: 47,
  // paddingBottom: 34 }`.
  const padding = Object.fromEntries(edges.map((edge) => [paddings[edge], insets[edge]]));
  // Without a colour this is `false`, which style arrays skip.
  const background = !!backgroundColor && { backgroundColor };

  // When scrolling, the padding lies outside the scroll view and `style` goes to the scrolled
  // content. Otherwise `style` goes to the container and the padding to a view inside it, so a
  // padding in `style` adds to the insets and doesn't replace them.
  return (
    <View style={[styles.container, scroll ? padding : [background, style]]}>
      {scroll ? (
        <Animated.ScrollView
          style={[styles.fill, background]}
          contentContainerStyle={style}
          onScroll={props.onScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          overScrollMode="never"
          bounces={props.bounces}
        >
          {children}
        </Animated.ScrollView>
      ) : (
        <View style={[styles.fill, padding]}>{children}</View>
      )}
      <FocusAwareStatusBar
        hidden={hiddenStatusBar}
        backgroundColor="transparent"
        translucent
        barStyle={statusBarStyle}
      />
      <Strips {...props} edges={edges} insets={insets} />
    </View>
  );
}

const paddings = { top: 'paddingTop', bottom: 'paddingBottom', left: 'paddingLeft', right: 'paddingRight' } as const;

/** Which edges keep the content off the notch and the system's bars. */
export function edgesOf({ unsafe, excludeEdges = [], hiddenStatusBar }: ScreenProps): Edge[] {
  // With no edges there is no padding and no strip, so the content can reach under the system's
  // bars.
  if (unsafe || excludeEdges === 'all') return [];
  const all: Edge[] = ['top', 'bottom', 'left', 'right'];
  return all.filter((edge) => !excludeEdges.includes(edge) && !(hiddenStatusBar && edge === 'top'));
}

/** Colours what lies under the notch and the system's bars. */
function Strips({ edges, insets, ...colors }: ScreenProps & { edges: Edge[]; insets: EdgeInsets }) {
  const { width, height } = useWindowDimensions();
  // The top strip doesn't use this; it is transparent by default, so what lies behind it shows.
  const background = useThemeColor('background');
  const colorOfEdge = {
    top: colors.statusColor ?? 'transparent',
    bottom: colors.bottomInsetColor ?? background,
    left: colors.leftInsetColor ?? background,
    right: colors.rightInsetColor ?? background,
  };
  // Each strip is as thick as its inset and as long as the window: an inset of 47 at the top of a
  // window 390 wide gives 390 by 47. An inset of 0 leaves nothing to see.
  return edges.map((edge) => {
    const isFlat = edge === 'top' || edge === 'bottom';
    const size = isFlat ? { width, height: insets[edge] } : { width: insets[edge], height };
    return <View key={edge} style={[styles.strip, { [edge]: 0, backgroundColor: colorOfEdge[edge] }, size]} />;
  });
}

/**
 * The strips are absolute, so they take no room from the content. They come after it in the tree
 * and are drawn over it.
 */
const styles = StyleSheet.create({
  container: { flex: 1, width: '100%' },
  fill: { flex: 1 },
  strip: { position: 'absolute' },
});
