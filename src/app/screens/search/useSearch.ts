import { useLoad } from '@/common/components/load/useLoad';
import { DEFAULT_MOST_USED_FUNCTION_LIST_NV, DEFAULT_MOST_USED_FUNCTION_LIST_SV } from '@/core/utils/functionLists';
import { matchesSearch } from '@/core/utils/text';
import { rowsOf } from '@/network/calls/answers';
import { containing, getDsVanBan } from '@/network/calls/news';

import type { Found, FoundDocument } from './ItemDisplay';

/** The functions of the role and the guidance documents whose names hold the text. */
export function useSearch(text: string, isStaff = false) {
  const isBlank = text === '';
  const load = useLoad(async () => (isBlank ? [] : findDocuments(text)), [isBlank, text]);
  if (isBlank) return { found: [], load };

  const functions = isStaff ? DEFAULT_MOST_USED_FUNCTION_LIST_NV : DEFAULT_MOST_USED_FUNCTION_LIST_SV;
  const found: Found[] = [
    ...functions.filter((title) => matchesSearch(title, text)),
    // Until the answer comes: the documents that were found for the text before, if they fit this one too.
    ...(load.data ?? load.earlier?.filter(({ ten }) => matchesSearch(ten, text)) ?? []),
  ];
  return { found, load };
}

async function findDocuments(text: string): Promise<FoundDocument[] | undefined> {
  const documents = await rowsOf(getDsVanBan({ limit: 10, page: 1, condition: { ten: containing(text) } }));
  return documents?.map((document) => ({ ...document, isDoc: true }));
}
