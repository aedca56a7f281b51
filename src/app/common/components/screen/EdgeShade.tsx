import { StyleSheet } from 'react-native';

import { LinearGradient } from '@/platform/LinearGradient';

/** Darker than the page: the edge may lie between two rows, where there is nothing to fade. */
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.12)'] as const;

/** Over the edge of what scrolls, while more follows there. */
export const EdgeShade = ({ at }: { at: 'bottom' | 'right' }) => (
  <LinearGradient
    colors={SHADE}
    start={{ x: 0, y: 0 }}
    end={at === 'right' ? { x: 1, y: 0 } : { x: 0, y: 1 }}
    style={[styles.shade, at === 'right' ? styles.right : styles.bottom]}
  />
);

const styles = StyleSheet.create({
  shade: { position: 'absolute', right: 0, bottom: 0, pointerEvents: 'none' },
  right: { top: 0, width: 24 },
  bottom: { left: 0, height: 24 },
});
