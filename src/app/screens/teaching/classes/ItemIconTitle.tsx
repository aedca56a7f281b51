import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { isWeb } from '@/platform/device';
import { readAs } from '@/platform/kit/readAs';
import { SkeletonText } from '@/platform/kit/Skeleton';
import { Text } from '@/platform/kit/Text';

type Props = {
  /** Chooses the drawing, and tells a screen reader what the text is. */
  label: string;
  content?: string;
  isLoaded?: boolean;
  /** At the right end. */
  children?: ReactNode;
};

/** A fact with a drawing in place of its label. */
export const ItemIconTitle = ({ label, content, isLoaded = true, children }: Props) => (
  <View style={styles.row}>
    {/* Phones read the label with the text. */}
    <View {...(isWeb && { role: 'img', 'aria-label': label })}>
      <ItemIconSVG title={label} width={20} height={20} color={ThemeResources.colors.primaryColor} />
    </View>
    <View style={styles.text}>
      <SkeletonText lines={1} isLoaded={isLoaded} width="60%">
        <Text fontWeight="500" {...readAs(`${label}: ${content}`)}>
          {content}
        </Text>
      </SkeletonText>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 24 },
  text: { flex: 1 },
});
