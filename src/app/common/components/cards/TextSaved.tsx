import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

type Props = { visible?: boolean; isSaved?: boolean; onPress: () => void };

/** Puts a card's item on the reading list, or takes it off. */
export function TextSaved({ visible = false, isSaved = false, onPress }: Props) {
  if (!visible) return null;
  return (
    <Pressable hitSlop={ThemeResources.themes.hitSlop} onPress={onPress}>
      <Text
        fontSize="xs"
        color={isSaved ? 'red.600' : 'rgba(0, 132, 255, 1)'}
        style={{ textDecorationLine: 'underline' }}
      >
        {translate(isSaved ? 'tavlo:Un_save' : 'tavlo:Save')}
      </Text>
    </Pressable>
  );
}
