import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT } from '@/core/utils/sizing';

/** At the foot of a list whose next page is on its way. */
export function LoadMore({ padding = HEIGHT(20) }: { padding?: number }) {
  return (
    <View style={[styles.box, { padding }]}>
      <ActivityIndicator size="small" color={ThemeResources.colors.grey1000} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: '100%', alignItems: 'center' } });
