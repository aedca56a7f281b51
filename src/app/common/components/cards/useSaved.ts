/*
 * Gives back a function that saves a news item or removes it, depending on the mark the caller
 * passed in.
 */
import { EDaLuu, MapKeyDaLuu } from '@/core/constants/news';
import { useAccount } from '@/core/store/useAccount';
import { deleteItemSaved, saveItem } from '@/network/calls/savedItems';

import type { News } from './newsTexts';

type Saved = { isSaved?: boolean; idSaved?: string; onRefresh?: () => void };

/** Puts a news item on the reading list, or takes it off. */
export function useSaved(content: News['content'], { isSaved = false, idSaved = '', onRefresh }: Saved) {
  const { account } = useAccount();
  // No state is kept here: a second call does the same as the first until the caller renders again
  // with a new `isSaved` and `idSaved`.
  return async () => {
    const answer = isSaved
      ? await deleteItemSaved(idSaved)
      : await saveItem({
          loaiThongTin: MapKeyDaLuu[EDaLuu.TIN_TUC]!,
          sourceId: String(content.id),
          thongTin: content,
          userSsoId: account?.ssoId,
        });
    // Without a successful answer the caller isn't told to refresh, so the mark stays as it was.
    if (answer?.status) onRefresh?.();
  };
}
