// A browser only shows its file dialog right after a press, so the library can't be loaded late.
import { getDocumentAsync } from 'expo-document-picker';

import { type DocumentGroup, documentGroups, mimeTypeOf } from './fileTypes';
import type { PickedFile } from './types';

/** Lets the person pick files of these groups. Gives nothing when they leave without picking. */
export async function pickDocuments(
  groups: DocumentGroup[],
  { multiple = false } = {},
): Promise<PickedFile[] | undefined> {
  const type = [...new Set(groups)].map((group) => documentGroups[group]);
  const answer = await getDocumentAsync({ type, multiple, copyToCacheDirectory: true, base64: false });
  return answer.assets?.map(({ uri, mimeType, name, size }) => ({
    uri,
    type: mimeTypeOf(name, mimeType),
    name: name || uri,
    size: size ?? 0,
  }));
}
