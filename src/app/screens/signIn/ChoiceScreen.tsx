import type { ReactNode } from 'react';
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';

type Props = { header: ReactNode; children?: ReactNode };

/** The brand above, and at the bottom what there is to choose from. */
export function ChoiceScreen({ header, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ImageBackground source={ThemeResources.images.backpr} style={styles.screen} imageStyle={styles.picture}>
      <View style={[styles.header, { paddingTop: top + HEIGHT(60) }]}>{header}</View>
      <ScrollView contentContainerStyle={[styles.choices, { paddingBottom: bottom + HEIGHT(40) }]}>
        {children}
      </ScrollView>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // In a browser the picture would keep its own size.
  picture: { width: '100%', height: '100%' },
  header: { alignItems: 'center', paddingHorizontal: WIDTH(16) },
  choices: { flexGrow: 1, justifyContent: 'flex-end', gap: 12, paddingTop: HEIGHT(100), paddingHorizontal: WIDTH(16) },
});
