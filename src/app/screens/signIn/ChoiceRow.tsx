/*
 * Draws a white card that can be pressed, with the caller's content and an arrow after it. The
 * label serves only as the accessibility label, so the content has to show any visible text
 * itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { VectorIcon } from '@/icons/VectorIcon';
import { TouchableScale } from '@/library/libcomponents/touchableScale/TouchableScale';

type Props = { label: string; onPress: () => void; children: ReactNode };

/**
 * The content shares one line with the arrow; a child with flex: 1, like the text lines in
 * ChildChoice, pushes the arrow to the far edge.
 */
export function ChoiceRow({ label, onPress, children }: Props) {
  return (
    <TouchableScale accessibilityLabel={label} minScale={0.96} containerStyle={styles.row} onPress={onPress}>
      {children}
      <VectorIcon icon="arrow_right_1" size={20} color={ThemeResources.colors.grayText} />
    </TouchableScale>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ThemeResources.colors.white,
    ...ThemeResources.themes.shadow,
  },
});
