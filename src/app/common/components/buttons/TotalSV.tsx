import { ThemeResources } from '@/core/theme/resources';
import { Text } from '@/platform/kit/Text';

/** How many rows the list below has. */
export function TotalSV({ total, name }: { total?: number | null; name: string }) {
  return (
    <Text
      fontWeight="500"
      color={ThemeResources.colors.secondaryColor}
      style={{ textAlign: 'right', marginBottom: 16 }}
    >
      {`${total ?? 0} ${name.toLowerCase()}`}
    </Text>
  );
}
