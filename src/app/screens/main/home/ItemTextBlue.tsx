/*
 * Draws the title row of a home section, with a link at its end when the caller passes a handler.
 */
import { StyleSheet, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { Pressable } from '@/platform/kit/Pressable';
import { Heading, Text } from '@/platform/kit/Text';

/**
 * Several sections may show the same link text, so its spoken label adds the section's own label
 * to tell them apart.
 */
type Props = { label: string; onPress?: () => void };

/** Heads a section of the home page; with `onPress` there is more to see. */
export const ItemTextBlue = ({ label, onPress }: Props) => (
  <View style={styles.row}>
    <Heading fontSize="md" style={styles.label}>
      {label}
    </Heading>
    {onPress && (
      <Pressable hitSlop={15} accessibilityLabel={`${translate('tavlo:Expand')}: ${label}`} onPress={onPress}>
        <Text fontSize="sm" color={ThemeResources.colors.grayText} style={styles.more}>
          {translate('tavlo:Expand')}
        </Text>
      </Pressable>
    )}
  </View>
);

/**
 * The label takes the free width: the link sits at the right edge, and a long label wraps before
 * it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: WIDTH(16) },
  label: { flex: 1 },
  more: { textDecorationLine: 'underline' },
});
