/*
 * Draws one search result. A plain string is the title of a function and goes to a component that
 * needs no press handler from here; an object is a document, drawn as a row that hands itself to
 * `onPress`. The type of the item is what tells the two apart.
 */
import { FunctionRow } from '@/common/components/menu/FunctionRow';
import { ItemChucNangApp } from '@/common/components/menu/ItemChucNangApp';
import { translate } from '@/core/i18n/translate';
import type { Account } from '@/core/store/types';
import { ThemeResources } from '@/core/theme/resources';
import { WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import type { GuidanceDocument } from '@/network/records/news';
import { Text } from '@/platform/kit/Text';

export type FoundDocument = GuidanceDocument & { isDoc: true };
/** A function is known by its title. */
export type Found = string | FoundDocument;

type Props = { item: Found; account: Account | null; onPress: (document: FoundDocument) => void };

/** What the search found: a function, which opens by itself, or a document. */
export function ItemDisplay({ item, account, onPress }: Props) {
  if (typeof item === 'string') return <ItemChucNangApp content={item} icon={item} account={account} />;
  return (
    <FunctionRow
      content={item.ten || translate('tavlo:No_title_doc')}
      picture={<VectorIcon icon="folder_open" size={WIDTH(22)} color={colors.primaryColor} />}
      onPress={() => onPress(item)}
    >
      <MoTa item={item} />
    </FunctionRow>
  );
}

/**
 * Gives null for a missing or empty description, so the row gets no blank line of text.
 */
const MoTa = ({ item }: { item: FoundDocument }) =>
  item.moTa ? (
    <Text fontSize="sm" color={colors.grayText} numberOfLines={2}>
      {item.moTa}
    </Text>
  ) : null;

/**
 * May stand below the components that use it, because they read it when they render, after the
 * module has been evaluated.
 */
const { colors } = ThemeResources;
