import { translate } from '@/core/i18n/translate';
import { Link } from '@/platform/kit/Text';

type Props = { visible?: boolean; isSaved?: boolean; onPress: () => void };

/** Puts a card's item on the reading list, or takes it off. A link, since browsers allow no button within the card's. */
export const TextSaved = ({ visible = false, isSaved = false, onPress }: Props) =>
  visible && (
    <Link fontSize="xs" color={isSaved ? 'red.600' : 'rgba(0, 132, 255, 1)'} onPress={onPress}>
      {translate(isSaved ? 'tavlo:Un_save' : 'tavlo:Save')}
    </Link>
  );
