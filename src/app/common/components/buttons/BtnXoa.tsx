import { translate } from '@/core/i18n/translate';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

/** "Delete" at the right end of a header. */
export function BtnXoa({ onPress }: { onPress: () => void }) {
  return (
    <Pressable hitSlop={12} onPress={onPress}>
      <Text fontSize="xs" fontWeight="500" color="white">
        {translate('tavlo:Delete')}
      </Text>
    </Pressable>
  );
}
