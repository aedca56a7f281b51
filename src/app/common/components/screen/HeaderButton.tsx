import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import type { GlyphKey } from '@/icons/glyphs';
import { VectorIcon } from '@/icons/VectorIcon';
import { Pressable } from '@/platform/kit/Pressable';
import { colorOf } from '@/platform/kit/theme';

type Props = {
  ref?: Ref<View>;
  icon: GlyphKey;
  label: string;
  /** What the list below is narrowed to by it, such as a topic. A dot shows that it is. */
  chosen?: string;
  onPress: () => void;
};

/** An icon at the right end of a header. */
export const HeaderButton = ({ ref, icon, label, chosen, onPress }: Props) => (
  <Pressable
    ref={ref}
    accessibilityLabel={chosen ? `${label}: ${chosen}` : label}
    style={styles.button}
    onPress={onPress}
  >
    <VectorIcon icon={icon} size={WIDTH(24)} color="white" />
    {!!chosen && <Dot />}
  </Pressable>
);

export const Dot = () => <View style={styles.dot} />;

// The touch area reaches beyond the icon without moving it.
const styles = StyleSheet.create({
  button: { padding: 10, margin: -10 },
  dot: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colorOf('yellow.400'),
  },
});
