import { Text } from '@/platform/kit/Text';

/** Stands above a part of the bill. */
export const Caption = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" fontWeight="600" style={{ marginVertical: 8, textTransform: 'uppercase' }}>
    {children}
  </Text>
);
