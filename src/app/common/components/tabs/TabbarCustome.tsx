/*
 * Draws the tabs as a row of segments with their pages below. The index lives in useTabs, and both
 * a press on a segment and a page change from the pager go through the same show function, so the
 * highlight, the page and the caller's callback agree. An omitted lazy is passed on as undefined,
 * which TabPages turns into its default, true.
 */
import { StyleSheet, View } from 'react-native';

import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

import { TabPages } from './TabPages';
import { type TabsProps, useTabs } from './useTabs';

/** Two tabs side by side. */
export function TabbarCustome(props: TabsProps) {
  const { tabs, lazy } = props;
  const [current, show] = useTabs(props);
  return (
    <>
      <View role="tablist" style={styles.bar}>
        {tabs.map(({ title }, index) => {
          const isCurrent = index === current;
          return (
            <Pressable
              key={index}
              accessibilityRole="tab"
              aria-selected={isCurrent}
              style={[styles.tab, isCurrent && styles.current]}
              onPress={() => show(index)}
            >
              <Text fontWeight={isCurrent ? '600' : '400'} color={isCurrent ? 'black' : '#6F6F6F'} style={styles.title}>
                {title}
              </Text>
            </Pressable>
          );
        })}
      </View>
      <TabPages tabs={tabs} current={current} onShow={show} lazy={lazy} />
    </>
  );
}

/**
 * Each tab has flex: 1, so the widths are equal whatever the titles say: two tabs each get half of
 * what the padding and the gap leave.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: HEIGHT(42),
    marginTop: HEIGHT(24),
    marginBottom: HEIGHT(20),
    marginHorizontal: WIDTH(16),
    padding: WIDTH(4),
    flexDirection: 'row',
    gap: WIDTH(12),
    borderRadius: WIDTH(8),
    backgroundColor: '#EBEBEB',
  },
  tab: {
    flex: 1,
    paddingHorizontal: WIDTH(4),
    borderRadius: WIDTH(8),
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { textAlign: 'center' },
  current: { backgroundColor: 'white' },
});
