/*
 * Sets a thin coloured bar beside whatever children the caller passes, in a row inside a Card that
 * receives the press handler.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';

import { Card } from './Card';

type Props = {
  children?: ReactNode;
  onPress?: () => void;
  /** Of the bar on the left. */
  borderColor?: string;
};

export const CardGlobal = ({ children, onPress, borderColor = ThemeResources.colors.blue }: Props) => (
  <Card style={styles.card} onPress={onPress}>
    <View style={[styles.bar, { backgroundColor: borderColor }]} />
    <View style={styles.content}>{children}</View>
  </Card>
);

/**
 * The bar has no fixed height: a row stretches its children by default, so it grows with the
 * content and stops shrinking at its minimum.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: WIDTH(16), padding: WIDTH(8) },
  bar: { width: WIDTH(4), minHeight: HEIGHT(52), borderRadius: 8 },
  content: { flex: 1, justifyContent: 'center' },
});
