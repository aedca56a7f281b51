/*
 * Draws label and value pairs as one white, centred card, and tells the last row that it is the
 * last.
 */
import { StyleSheet, View } from 'react-native';

import { ItemLabel } from '@/common/components/rows/ItemLabel';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';

/**
 * The label also serves as the React key of its row, so no two entries of one card may share it.
 */
export type Info = { label: string; value: string; multiLine?: boolean };

/** A card of labelled values. */
export const ViewInfo = ({ arrInfo }: { arrInfo: Info[] }) => (
  <View style={styles.card}>
    {arrInfo.map((info, index) => (
      <ItemLabel key={info.label} {...info} isLast={index === arrInfo.length - 1} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: WIDTH(343),
    alignSelf: 'center',
    marginTop: HEIGHT(24),
    paddingHorizontal: WIDTH(16),
    borderRadius: WIDTH(8),
    backgroundColor: ThemeResources.colors.white,
    ...ThemeResources.themes.shadowOffset,
  },
});
