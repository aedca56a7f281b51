import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { TouchableScale } from '@/library/libcomponents/touchableScale/TouchableScale';
import { Text } from '@/platform/kit/Text';

import { TabPages } from './TabPages';
import { type TabsProps, useTabs } from './useTabs';

/** Any number of tabs in a row that scrolls; the current one is kept in view. */
export function TabbarLong(props: TabsProps) {
  const { tabs, lazy } = props;
  const [current, showTab] = useTabs(props);
  const row = useRef<ScrollView>(null);
  // A tab's place is the sum of the widths before it. Browsers tell when a chosen title gets wider, but not that this
  // has moved the tabs behind it.
  const widths = useRef<number[]>([]);
  const showCurrent = () => {
    const x = widths.current.slice(0, current).reduce((sum, width) => sum + width, 0);
    // Without the animation, a jump during an earlier scroll would end in the wrong place.
    row.current?.scrollTo({ x, animated: true });
  };

  // oxlint-disable-next-line react/exhaustive-deps -- only another tab is a reason to move
  useEffect(showCurrent, [current]);

  if (!tabs.length) return null;
  return (
    <>
      <View style={styles.bar}>
        <ScrollView
          ref={row}
          horizontal
          scrollsToTop={false}
          bounces={false}
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
          role="tablist"
        >
          {tabs.map(({ title }, index) => {
            const isCurrent = index === current;
            return (
              <View
                key={index}
                style={[styles.cell, index === tabs.length - 1 && styles.last]}
                onLayout={({ nativeEvent }) => {
                  widths.current[index] = nativeEvent.layout.width;
                  showCurrent();
                }}
              >
                <TouchableScale
                  accessibilityRole="tab"
                  aria-selected={isCurrent}
                  hitSlop={{ top: 8, bottom: 8 }}
                  containerStyle={[styles.tab, isCurrent && styles.current]}
                  onPress={() => showTab(index)}
                >
                  <Text
                    fontWeight={isCurrent ? '500' : '400'}
                    color={isCurrent ? 'white' : ThemeResources.colors.colorMain}
                  >
                    {title}
                  </Text>
                </TouchableScale>
              </View>
            );
          })}
        </ScrollView>
      </View>
      <TabPages tabs={tabs} current={current} onShow={showTab} lazy={lazy} />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: HEIGHT(66) },
  row: { alignItems: 'center' },
  cell: { paddingLeft: WIDTH(15) },
  last: { paddingRight: WIDTH(15) },
  tab: {
    minHeight: HEIGHT(34),
    paddingHorizontal: WIDTH(12),
    borderWidth: 0.5,
    borderColor: ThemeResources.colors.colorMain,
    borderRadius: WIDTH(8),
    backgroundColor: 'white',
  },
  current: {
    backgroundColor: ThemeResources.colors.colorMain,
    boxShadow: '2px 2px 10px rgba(0, 0, 0, 0.1)',
  },
});
