/*
 * Sets a centred heading between two lines that fill the width the text leaves.
 */
import { StyleSheet, View } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import { Divider } from '@/platform/kit/Divider';
import { Heading } from '@/platform/kit/Text';

/** The heading of a part of the planner, between two lines. */
export const LabelBox = ({ label }: { label: string }) => (
  <View style={styles.row}>
    <Divider style={styles.line} />
    <Heading fontSize="sm" style={styles.label}>
      {label}
    </Heading>
    <Divider style={styles.line} />
  </View>
);

/**
 * The lines share the remaining width evenly through flex. The limit on the label makes a long one
 * wrap before it uses up their room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: WIDTH(12) },
  line: { flex: 1, alignSelf: 'center' },
  label: { maxWidth: WIDTH(200), textAlign: 'center' },
});
