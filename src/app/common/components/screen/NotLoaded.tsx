import { StyleSheet, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { Link, Text } from '@/platform/kit/Text';

type Props = {
  /** Names for people, such as "Lịch thi". */
  what: string;
  onRetry: () => unknown;
  /** Where nothing around it keeps the sides of the page. */
  atEdge?: boolean;
  /** On a coloured ground. */
  color?: string;
};

/** One line for a part of the page that is missing, while the rest of it shows. */
export const NotLoaded = ({ what, onRetry, atEdge = false, color }: Props) => (
  <View accessibilityRole="alert" style={[styles.line, atEdge && styles.atEdge]}>
    <Text fontSize="sm" color={color ?? ThemeResources.colors.grayText} style={styles.text}>
      Chưa tải được: {what}
    </Text>
    <Link fontSize="sm" color={color} style={styles.again} onPress={() => void onRetry()}>
      {translate('tavlo:Try_again')}
    </Link>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  atEdge: { paddingHorizontal: WIDTH(16) },
  // Not `flex: 1`, which would leave no width to a line that stands beside others.
  text: { flexGrow: 1, flexShrink: 1 },
  // The touch area reaches beyond the text without moving it.
  again: { flexShrink: 0, margin: -12, padding: 12 },
});
