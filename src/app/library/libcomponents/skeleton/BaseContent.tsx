/*
 * Builds black placeholder shapes: `BaseContent` works out how many items the window needs, and
 * `Item` lays out an avatar and `Bar`s, with one tall bar in place of a picture.
 */
import { memo, useState } from 'react';
import { type DimensionValue, StyleSheet, useWindowDimensions, View } from 'react-native';

const BASE_ITEM_HEIGHT = 70;
/** How many of the items have a picture. */
const WITH_PICTURE = 0.65;

/** The outline of a list of posts that fills the window. */
export function BaseContent() {
  // Divides by the least height an item can have, so the items can't fall short of the window: 812
  // / 70 = 11.6 gives 12 items.
  const count = Math.ceil(useWindowDimensions().height / BASE_ITEM_HEIGHT);
  return Array.from({ length: count }, (_, i) => <Item key={i} />);
}

const Item = memo(function Item() {
  // Decided once per mounted item, so a new render doesn't make pictures come and go.
  const [hasPicture] = useState(() => Math.random() < WITH_PICTURE);
  return (
    <View style={styles.item}>
      <View style={styles.author}>
        <View style={styles.avatar} />
        <View style={styles.names}>
          <Bar width={100} />
          <Bar width={55} />
          <Bar width={70} />
        </View>
      </View>
      <Bar />
      <Bar />
      <Bar />
      {hasPicture && <Bar height={170} />}
    </View>
  );
});

const Bar = ({ width = '100%', height = 10 }: { width?: DimensionValue; height?: number }) => (
  <View style={[styles.bar, { width, height }]} />
);

const styles = StyleSheet.create({
  item: { minHeight: BASE_ITEM_HEIGHT, gap: 5, marginBottom: 20, paddingHorizontal: 25 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatar: { width: 40, height: 40, borderRadius: 4, backgroundColor: 'black' },
  names: { gap: 5 },
  bar: { borderRadius: 4, backgroundColor: 'black' },
});
