import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { HStack, type StackProps } from './Box';
import { KitIcon } from './icons';

export type Status = 'success' | 'info' | 'warning' | 'error';
export type AlertBarProps = StackProps & { status: Status; children?: ReactNode };

/** A notice with its status as an icon and as an accent on the left. */
export function AlertBar({ status, children, ...props }: AlertBarProps) {
  return (
    <HStack role="alert" space={3} bg={`${status}.50`} borderColor={`${status}.500`} baseStyle={styles.bar} {...props}>
      <KitIcon name={status} size={24} color={`${status}.600`} />
      {children}
    </HStack>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingHorizontal: 12, paddingVertical: 12, borderLeftWidth: 4, borderRadius: 8 },
});
