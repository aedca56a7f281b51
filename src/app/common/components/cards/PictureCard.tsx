/*
 * Puts a picture of fixed size from the theme at the left of a Card and stacks the children beside
 * it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { Picture } from '@/platform/Picture';

import { Card } from './Card';

type Props = { children: ReactNode; onPress?: () => void };

/** A card with the university's picture beside its texts. */
export const PictureCard = ({ children, onPress }: Props) => (
  <Card style={styles.card} onPress={onPress}>
    <Picture source={ThemeResources.images.bgLogo} style={styles.picture} />
    <View style={styles.texts}>{children}</View>
  </Card>
);

/**
 * `flex: 1` holds the texts to the width that the picture leaves, so long ones wrap instead of
 * running past the edge.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 48, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
});
