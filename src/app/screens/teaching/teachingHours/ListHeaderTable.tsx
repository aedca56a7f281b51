/*
 * Draws a line with the number of rows and, when onReload is given, a reload button before it. The
 * count is passed in, so the caller has to keep it in step with the table.
 */
import { StyleSheet, View } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';
import { colorOf } from '@/platform/kit/theme';

/** Above a table: how many rows it has, and how to ask for them again where that is possible. */
export const ListHeaderTable = ({ quantity, onReload }: { quantity: number; onReload?: () => void }) => (
  <View style={styles.head}>
    {onReload && (
      <Pressable hitSlop={12} style={styles.reload} onPress={onReload}>
        <VectorIcon icon="refresh_2" size={WIDTH(18)} color={colorOf('blue.600')} />
        <Text color="blue.600">Tải lại</Text>
      </Pressable>
    )}
    <Text style={styles.quantity}>
      Tổng số: <Text color="primary.500">{quantity}</Text>
    </Text>
  </View>
);

/**
 * The automatic left margin pushes the count to the right edge, with or without the button before
 * it.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', paddingVertical: WIDTH(16) },
  reload: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  quantity: { marginLeft: 'auto' },
});
