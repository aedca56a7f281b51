/*
 * Draws a notice whose ground, accent and icon all follow from its status.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Box, HStack, type StackProps } from './Box';
import { KitIcon } from './icons';

/**
 * Each name serves as a colour scale and as an icon, so a new one needs both, with the steps 50,
 * 500 and 600.
 */
export type Status = 'success' | 'info' | 'warning' | 'error';
export type AlertBarProps = StackProps & { status: Status; children?: ReactNode };

/** A notice with its status as an icon and as an accent on the left. */
export function AlertBar({ status, children, ...props }: AlertBarProps) {
  return (
    <HStack role="alert" space={3} bg={`${status}.50`} baseStyle={styles.bar} {...props}>
      <Box bg={`${status}.500`} style={styles.accent} />
      <KitIcon name={status} size={24} color={`${status}.600`} />
      {children}
    </HStack>
  );
}

/**
 * The accent lies outside the row's flow, so it takes no gap, and overflow cuts it to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    paddingLeft: 16,
    paddingRight: 12,
    paddingVertical: 12,
    borderRadius: 8,
    overflow: 'hidden',
  },
  accent: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 4 },
});
