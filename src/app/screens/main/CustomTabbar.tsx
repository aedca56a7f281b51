/*
 * Draws the bar at the foot of the main screen, with one item per title and a round button raised
 * above it. The caller owns the current index and learns of a press through onChangeTab. The item
 * at TAB_MAIN.WALL is the exception: it opens the calendar screen and leaves the current tab as it
 * was.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TAB_MAIN } from '@/core/constants/core';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { ThemeResources } from '@/core/theme/resources';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

/**
 * The position of a title is its tab index, so the order must agree with TAB_MAIN. Titles are also
 * React keys and icon names, and therefore must be unique.
 */
type Props = { menuTabBar: string[]; currentIndex: number; onChangeTab: (index: number) => void };

/** What the bar covers at the foot of every tab. */
const TAB_BAR_HEIGHT = 78;
/** Below the titles there is room for the phone's own bar, if it is a low one. */
const FREE_BELOW_TITLES = 20;

/**
 * Shared by the calendar's item and the circle. The circle is hidden from accessibility, since the
 * item already offers the same action.
 */
const openCalendar = () => navigateScreen(APP_SCREEN.THOIKHOABIEUV2);

export function CustomTabbar({ menuTabBar, currentIndex, onChangeTab }: Props) {
  const { bottom } = useSafeAreaInsets();
  // Grows only by the inset beyond the free 20: an inset of 34 gives 78 + 14 = 92, while 0 or 20
  // gives 78.
  const height = TAB_BAR_HEIGHT + Math.max(0, bottom - FREE_BELOW_TITLES);
  return (
    <View style={[styles.bar, { height }]} accessibilityRole="tablist">
      {menuTabBar.map((title, index) => (
        <ItemTabBar
          key={title}
          title={title}
          isCurrent={index === currentIndex}
          hasIcon={index !== TAB_MAIN.WALL}
          onPress={() => (index === TAB_MAIN.WALL ? openCalendar() : onChangeTab(index))}
        />
      ))}
      <CirCleBtn />
    </View>
  );
}

type ItemProps = { title: string; isCurrent: boolean; hasIcon: boolean; onPress: () => void };

function ItemTabBar({ title, isCurrent, hasIcon, onPress }: ItemProps) {
  const color = isCurrent ? colors.colorMain : colors.grayText;
  return (
    <Pressable
      style={styles.item}
      accessibilityRole="tab"
      accessibilityLabel={title}
      aria-selected={isCurrent}
      hitSlop={0}
      onPress={onPress}
    >
      <View style={styles.icon}>{hasIcon && <ItemIconSVG title={title} color={color} width={24} height={24} />}</View>
      <Text
        fontWeight={isCurrent ? '600' : '400'}
        color={color}
        numberOfLines={1}
        // The phone's setting may make letters larger than the bar has room for.
        maxFontSizeMultiplier={1.3}
        style={styles.title}
      >
        {title}
      </Text>
    </Pressable>
  );
}

/** Stands above the title of the calendar and opens it too. */
const CirCleBtn = () => (
  <View style={styles.circleBox} pointerEvents="box-none">
    <Pressable style={styles.circle} aria-hidden tabIndex={-1} onPress={openCalendar}>
      <View style={styles.disk}>
        <ItemIconSVG title="LogoWhite" width={30} height={37} />
      </View>
    </Pressable>
  </View>
);

/**
 * Has to stay above styles, which reads colors and CIRCLE as the module loads; the components read
 * them only when rendering.
 */
const { colors } = ThemeResources;
/**
 * With padding of 4 on each side, the coloured disk is 54 - 8 = 46 across.
 */
const CIRCLE = 54;

/**
 * The circle's box spans the whole bar, so box-none lets touches beside the circle through to the
 * items.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    paddingTop: 12,
    backgroundColor: colors.white,
    ...ThemeResources.themes.shadowGray,
  },
  item: { flex: 1, alignItems: 'center', gap: 4 },
  icon: { height: 24 },
  title: { fontSize: 11, lineHeight: 17 },
  circleBox: { position: 'absolute', top: -18, left: 0, right: 0, alignItems: 'center' },
  circle: { width: CIRCLE, height: CIRCLE, padding: 4, borderRadius: CIRCLE / 2, backgroundColor: colors.white },
  disk: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: colors.primaryColor,
  },
});
