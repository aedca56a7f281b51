import { ScrollView, StyleSheet, View } from 'react-native';

import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

import { TabPages, type TabProps, type TabRoute } from './TabPages';

type Props<Route extends TabRoute> = Omit<TabProps<Route>, 'renderScene'> &
  Partial<Pick<TabProps<Route>, 'renderScene'>>;

/** Two tabs side by side. Without `renderScene` it is only the bar, and the screen changes what is below. */
export function TabbarCustome<Route extends TabRoute>({ renderScene, ...props }: Props<Route>) {
  const { navigationState, onIndexChange } = props;
  const { index: current, routes } = navigationState;
  return (
    <>
      <View style={styles.frame}>
        <ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          style={styles.bar}
          contentContainerStyle={styles.row}
          role="tablist"
        >
          {routes.map(({ key, title }, index) => {
            const isCurrent = index === current;
            return (
              <Pressable
                key={key}
                accessibilityRole="tab"
                aria-selected={isCurrent}
                style={[styles.tab, index === routes.length - 1 && styles.last, isCurrent && styles.current]}
                onPress={() => onIndexChange(index)}
              >
                <Text numberOfLines={1} fontWeight={isCurrent ? '600' : '400'} color={isCurrent ? 'black' : '#6F6F6F'}>
                  {title}
                </Text>
              </Pressable>
            );
          })}
        </ScrollView>
      </View>
      {renderScene && <TabPages {...props} renderScene={renderScene} />}
    </>
  );
}

const styles = StyleSheet.create({
  frame: { height: HEIGHT(42), marginTop: HEIGHT(24), marginBottom: HEIGHT(20), marginHorizontal: WIDTH(16) },
  bar: { borderRadius: WIDTH(8), backgroundColor: '#EBEBEB' },
  row: { height: HEIGHT(42), paddingVertical: HEIGHT(4), paddingHorizontal: WIDTH(4) },
  tab: {
    width: WIDTH(161),
    height: HEIGHT(34),
    paddingHorizontal: WIDTH(4),
    borderRadius: WIDTH(8),
    alignItems: 'center',
    justifyContent: 'center',
  },
  last: { marginLeft: WIDTH(12) },
  current: { backgroundColor: 'white' },
});
