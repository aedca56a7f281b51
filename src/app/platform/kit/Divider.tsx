/*
 * A grey line, 1 high, stretched across its parent; the caller's props override these defaults.
 */
import { StyleSheet } from 'react-native';

import { Box, type BoxProps } from './Box';

export function Divider(props: BoxProps) {
  return <Box bg="gray.200" baseStyle={styles.line} {...props} />;
}

const styles = StyleSheet.create({ line: { alignSelf: 'stretch', height: 1 } });
