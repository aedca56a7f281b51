/*
 * Draws a pressable card for one class: its name, and below it one row per fact, with a drawing
 * and a text. A name or text that is missing or empty is replaced by a message, so rows don't
 * vanish. The title of the drawing is also the React key, so no two facts of a card may share one.
 */
import { StyleSheet, View } from 'react-native';

import { PictureCard } from '@/common/components/cards/PictureCard';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { Text } from '@/platform/kit/Text';

type Props = {
  name?: string;
  /** Each with the title of its drawing. */
  facts: readonly (readonly [icon: string, text?: string])[];
  onPress: () => void;
};

/** A class in a list, as wide as the screen. */
export const ClassCard = ({ name, facts, onPress }: Props) => (
  <PictureCard onPress={onPress}>
    <Text fontWeight="600">{name || translate('tavlo:Chua_cap_nhat')}</Text>
    {facts.map(([icon, text]) => (
      <View key={icon} style={styles.fact}>
        <ItemIconSVG title={icon} width={16} height={16} color={ThemeResources.colors.primaryColor} />
        <Text fontSize="sm" color="gray.500" style={styles.text}>
          {text || translate('tavlo:Chua_cap_nhat')}
        </Text>
      </View>
    ))}
  </PictureCard>
);

/**
 * `flex: 1` keeps a long text within the row, where it wraps beside the drawing.
 */
const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
