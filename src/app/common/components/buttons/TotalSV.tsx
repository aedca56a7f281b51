import { ThemeResources } from '@/core/theme/resources';
import { Text } from '@/platform/kit/Text';

/** How many rows the list below has. An empty one says so itself. */
export function TotalSV({ total, name }: { total?: number | null; name: string }) {
  if (!total) return null;
  return (
    <Text
      fontWeight="500"
      color={ThemeResources.colors.secondaryColor}
      style={{ textAlign: 'right', marginBottom: 16 }}
    >
      {`${total} ${name.toLowerCase()}`}
    </Text>
  );
}
