import { useLoad } from '@/common/components/load/useLoad';
import { DEFAULT_MOST_USED_FUNCTION_LIST_NV, DEFAULT_MOST_USED_FUNCTION_LIST_SV } from '@/core/utils/functionLists';
import { rowsOf } from '@/network/calls/answers';
import { containing, getDsVanBan } from '@/network/calls/news';

import type { Found, FoundDocument } from './ItemDisplay';

/** The functions of the role and the guidance documents whose names hold the text. */
export function useSearch(text: string, isStaff = false) {
  const isBlank = text.trim() === '';
  const load = useLoad(async () => (isBlank ? [] : findDocuments(text)), [isBlank, text]);
  if (isBlank) return { found: [], load };

  const functions = isStaff ? DEFAULT_MOST_USED_FUNCTION_LIST_NV : DEFAULT_MOST_USED_FUNCTION_LIST_SV;
  const found: Found[] = [
    ...functions.filter((title) => holds(title, text.trim())),
    // Until the answer comes: the documents that were found for the text before, if they fit this one too.
    ...(load.data ?? load.earlier?.filter(({ ten }) => holds(ten ?? '', text)) ?? []),
  ];
  return { found, load };
}

const holds = (name: string, text: string) => name.toLowerCase().includes(text.toLowerCase());

async function findDocuments(text: string): Promise<FoundDocument[] | undefined> {
  const documents = await rowsOf(getDsVanBan({ limit: 10, page: 1, condition: { ten: containing(text) } }));
  return documents?.map((document) => ({ ...document, isDoc: true }));
}
