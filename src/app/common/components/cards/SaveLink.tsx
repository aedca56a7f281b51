import { translate } from '@/core/i18n/translate';
import { useAccount } from '@/core/store/useAccount';
import { DEFAULT_MOST_USED_FUNCTION_CONFIG } from '@/core/utils/functionLists';
import { mayHaveWorked } from '@/network/calls/answers';
import { deleteItemSaved, saveItem } from '@/network/calls/savedItems';
import type { SavedItem, SavedKind } from '@/network/records/savedItems';

import { useWorkOf } from './Card';
import { TextSaved } from './TextSaved';

/** How an item stands on the reading list. */
export type SavedMark = {
  isSaved?: boolean;
  idSaved?: string;
  /** After the item was saved or taken off the list. Until a promise that it returns has ended, no press counts. */
  onRefresh?: () => unknown;
};

type Props = SavedMark & {
  kind: SavedKind;
  sourceId: SavedItem['sourceId'];
  content: SavedItem['thongTin'];
};

/** Puts an item on the reading list, or takes it off, in builds that have one. */
export function SaveLink({ kind, sourceId, content, isSaved = false, idSaved = '', onRefresh }: Props) {
  const { account } = useAccount();
  const [, toggle] = useWorkOf(async () => {
    const answer = isSaved
      ? await deleteItemSaved(idSaved)
      : await saveItem({
          loaiThongTin: kind,
          sourceId,
          thongTin: content,
          userSsoId: account?.ssoId,
        });
    if (mayHaveWorked(answer)) await onRefresh?.();
  });
  return (
    <TextSaved
      visible={DEFAULT_MOST_USED_FUNCTION_CONFIG.includes(translate('tavlo:Saved'))}
      isSaved={isSaved}
      onPress={toggle}
    />
  );
}

/** How one of the items that a person saved stands there. */
export function markOf(saved: SavedItem[], id?: string | number): SavedMark {
  const mark = saved.find(({ sourceId }) => sourceId === String(id));
  return { isSaved: Boolean(mark), idSaved: mark?._id };
}
