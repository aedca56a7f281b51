import { StyleSheet } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import type { GlyphKey } from '@/icons/glyphs';
import { VectorIcon } from '@/icons/VectorIcon';
import { Pressable } from '@/platform/kit/Pressable';

type Props = { icon: GlyphKey; label: string; onPress: () => void };

/** An icon at the right end of a header. */
export const HeaderButton = ({ icon, label, onPress }: Props) => (
  <Pressable accessibilityLabel={label} style={styles.button} onPress={onPress}>
    <VectorIcon icon={icon} size={WIDTH(24)} color="white" />
  </Pressable>
);

// The touch area reaches beyond the icon without moving it.
const styles = StyleSheet.create({ button: { padding: 10, margin: -10 } });
