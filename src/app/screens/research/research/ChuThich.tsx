/*
 * Lists the parts of a ring chart as coloured squares with the names of their types. The colours
 * come from the caller, so that they match the ring above. The legend starts folded, and the arrow
 * below it switches between the first few parts and all of them; without parts it shows the empty
 * notice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { ThemeResources } from '@/core/theme/resources';
import type { ResearchType } from '@/network/records/forms';
import { KitIcon } from '@/platform/kit/icons';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';
import { colorOf } from '@/platform/kit/theme';

/**
 * A press on a type passes yearId on as dotId, so its list begins with the year that the chart
 * shows.
 */
type Props = { parts: { kind: ResearchType; color: string }[]; yearId?: string };

/**
 * How many parts show while the legend is folded: of five types the first two, and the other three
 * after a press on the arrow.
 */
const FIRST = 2;

/** What the colours of a ring stand for. Each type leads to its declarations of that year. */
export function ChuThich({ parts, yearId }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.legend}>
      {!parts.length && <ItemTrong />}
      {(isOpen ? parts : parts.slice(0, FIRST)).map(({ kind, color }) => (
        <Pressable
          key={kind._id}
          accessibilityRole="link"
          hitSlop={0}
          style={styles.row}
          onPress={() => navigateScreen(APP_SCREEN.DANHSACHKHAIBAONCKH, { dataLoaiHinh: kind, dotId: yearId })}
        >
          <View style={[styles.square, { backgroundColor: color }]} />
          <Text fontSize="xs" numberOfLines={1} style={styles.name}>
            {kind.ten}
          </Text>
        </Pressable>
      ))}
      <Pressable
        aria-expanded={isOpen}
        accessibilityLabel={isOpen ? 'Thu gọn' : 'Xem tất cả'}
        style={styles.toggle}
        onPress={() => setIsOpen(!isOpen)}
      >
        <KitIcon name={isOpen ? 'chevronUp' : 'chevronDown'} color={ThemeResources.colors.blue500} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 36 },
  square: { width: 8, height: 8 },
  name: { flexShrink: 1, textDecorationLine: 'underline', textDecorationColor: colorOf('gray.400') },
  toggle: { alignSelf: 'center', padding: 8 },
});
