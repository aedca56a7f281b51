/*
 * Frames a demo with a heading above and its result below, and supplies the styles the demos
 * share.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

type Props = { title: string; /** What the part reported last. */ result?: string; children: ReactNode };

/**
 * Only an undefined result hides the last line; an empty string still renders it, so an id such as
 * WebView-result exists from the start.
 */
export function Section({ title, result, children }: Props) {
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
      {result !== undefined && <Text testID={`${title}-result`}>{result}</Text>}
    </View>
  );
}

export const styles = StyleSheet.create({
  section: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  title: { fontSize: 18, fontWeight: 'bold' },
});
