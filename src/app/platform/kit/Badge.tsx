import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Box, type BoxProps } from './Box';
import { Text } from './Text';
import type { ScaleName } from './theme';

export type BadgeScheme = ScaleName | 'default';
export type BadgeProps = BoxProps & {
  scheme?: BadgeScheme;
  /** "solid" stands out from a row of others. */
  variant?: 'subtle' | 'solid';
  children?: ReactNode;
};

export function Badge({ scheme = 'default', variant = 'subtle', children, ...props }: BadgeProps) {
  const scale = scheme === 'default' ? 'gray' : scheme;
  const [bg, color] =
    variant === 'solid' ? ([`${scale}.600`, 'white'] as const) : ([`${scale}.100`, `${scale}.700`] as const);
  return (
    <Box bg={bg} baseStyle={styles.badge} {...props}>
      <Text fontSize="xs" fontWeight="500" color={color} style={styles.inside}>
        {children}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  badge: {
    maxWidth: '100%',
    alignSelf: 'flex-start',
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 6,
  },
  // The code of a class has no blank at which browsers would break it by themselves.
  inside: { maxWidth: '100%' },
});
