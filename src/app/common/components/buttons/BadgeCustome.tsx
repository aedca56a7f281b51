import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { Badge } from '@/platform/kit/Badge';
import { Text } from '@/platform/kit/Text';

/** A short text on light blue: a place in a list, a number of credits. */
export function BadgeCustome({ value }: { value: string }) {
  return (
    <Badge bg={ThemeResources.colors.blue100} borderRadius={WIDTH(8)} marginBottom={HEIGHT(8)}>
      <Text color="primary.500" style={{ fontSize: 11, fontWeight: '400' }}>
        {value}
      </Text>
    </Badge>
  );
}
