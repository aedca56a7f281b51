import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useInterval } from '@/core/utils/hooks';

import { DELAY_MS, DURATION, ItemComment, MIN_HEIGHT_ITEM } from './ItemComment';

const OVERLAY_COLOR = '#bdc3c7';

/** Chat bubbles that appear one after the other, again and again, in place of comments that are on their way. */
export function CommentLoading({ overlayColor = OVERLAY_COLOR }: { overlayColor?: string }) {
  const count = Math.ceil(useWindowDimensions().height / MIN_HEIGHT_ITEM);
  const [round, setRound] = useState(0);
  useInterval(() => setRound(round + 1), DELAY_MS * count - 1 + DURATION);
  return (
    <View aria-hidden style={styles.column}>
      {Array.from({ length: count }, (_, index) => (
        <ItemComment key={`${round} ${index}`} index={index} overlayColor={overlayColor} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ column: { flex: 1, marginHorizontal: 20, overflow: 'hidden' } });
