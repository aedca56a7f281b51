import { useLoad } from '@/common/components/load/useLoad';
import { DEFAULT_MOST_USED_FUNCTION_LIST_NV, DEFAULT_MOST_USED_FUNCTION_LIST_SV } from '@/core/utils/functionLists';
import { containing, getDsVanBan } from '@/network/calls/news';

import type { Found, FoundDocument } from './ItemDisplay';

/** The functions of the role and the guidance documents whose names hold the text. */
export function useSearch(text: string, isStaff = false) {
  const isBlank = text.trim() === '';
  const { data } = useLoad(async () => ({ text, documents: isBlank ? [] : await findDocuments(text) }), [text]);
  if (isBlank) return { found: [], isLoading: false };

  const documents = data?.documents ?? [];
  const isLoading = data?.text !== text;

  const functions = isStaff ? DEFAULT_MOST_USED_FUNCTION_LIST_NV : DEFAULT_MOST_USED_FUNCTION_LIST_SV;
  const found: Found[] = [
    ...functions.filter((title) => holds(title, text.trim())),
    // Until the answer comes, those found for the text before that fit this one too.
    ...(isLoading ? documents.filter(({ ten = '' }) => holds(ten, text)) : documents),
  ];
  return { found, isLoading };
}

const holds = (name: string, text: string) => name.toLowerCase().includes(text.toLowerCase());

async function findDocuments(text: string): Promise<FoundDocument[]> {
  const answer = await getDsVanBan({ limit: 10, page: 1, condition: { ten: containing(text) } });
  return (answer?.data?.result ?? []).map((document) => ({ ...document, isDoc: true }));
}
