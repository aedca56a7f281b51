/*
 * Draws a row of steps above the pages of the tabs. The caller holds the current index; a press on
 * a step and a change within TabPages both report through onIndexChange, so the line and the page
 * move together. Titles serve as keys and must differ.
 */
import { StyleSheet, View } from 'react-native';

import { TabPages } from '@/common/components/tabs/TabPages';
import type { TabsProps } from '@/common/components/tabs/useTabs';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

/**
 * All three are required here because the component has no index of its own to fall back on.
 */
type Props = Required<Pick<TabsProps, 'tabs' | 'index' | 'onIndexChange'>>;

/** The scorers as steps on a line that is filled up to the current one. */
export const TabbarDRL = ({ tabs, index, onIndexChange }: Props) => (
  <>
    <View role="tablist" style={styles.bar}>
      {tabs.map(({ title }, step) => (
        <Pressable
          key={title}
          accessibilityRole="tab"
          aria-selected={step === index}
          hitSlop={0}
          style={styles.step}
          onPress={() => onIndexChange(step)}
        >
          <View style={styles.line}>
            <View style={[styles.segment, step <= index && styles.done, !step && styles.none]} />
            <View style={[styles.dot, step <= index && styles.done, step === index && styles.current]} />
            <View style={[styles.segment, step < index && styles.done, step === tabs.length - 1 && styles.none]} />
          </View>
          <Text fontSize="2xs" color={step === index ? 'primary.500' : 'gray.500'} style={styles.title}>
            {title}
          </Text>
        </Pressable>
      ))}
    </View>
    <TabPages tabs={tabs} current={index} onShow={onIndexChange} />
  </>
);

/**
 * Each step draws half a line on either side of its dot. With three steps and index 1, the first
 * step's right half and the second's left half are coloured, and the third stays grey. The outer
 * halves at both ends are only made transparent, since removing them would push the dots off
 * centre. The line is 12 high to fit the larger current dot, so moving on doesn't shift the
 * titles.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginHorizontal: WIDTH(16), marginTop: HEIGHT(12) },
  step: { flex: 1, minHeight: 44, alignItems: 'center', gap: 4, paddingVertical: 4 },
  line: { height: 12, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  segment: { flex: 1, height: 2, backgroundColor: '#E0E0E0' },
  dot: { width: 8, height: 8, borderRadius: 6, backgroundColor: '#9E9E9E' },
  current: { width: 12, height: 12 },
  done: { backgroundColor: ThemeResources.colors.primaryColor },
  none: { opacity: 0 },
  title: { textAlign: 'center' },
});
