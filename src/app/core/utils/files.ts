import type { DocumentGroup } from '@/platform/fileTypes';

import {
  FILE_TYPE,
  FILE_TYPE_ALLOW,
  FORM_FILE_TYPE,
  REGEX_FILE_NAME_URL,
  REGEX_FILE_TYPE_URL,
} from '../constants/files';

/** The word that tells a file's type: the ending of a name or an address, or the last word of a media type. */
export const fileTypeOf = (text: string) => text.replace(REGEX_FILE_TYPE_URL, '');

/** The name under which an attachment is shown. Phones upload it encoded already, and its address encodes it again. */
export const fileNameOf = (address: string) => decoded(decoded(address.replace(REGEX_FILE_NAME_URL, '')));

function decoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

const anyDocument: DocumentGroup[] = ['images', 'pdf', 'xlsx', 'pptx', 'docx'];
const pickerGroups: Record<string, DocumentGroup[]> = {
  [FORM_FILE_TYPE.IMAGE]: ['images'],
  [FORM_FILE_TYPE.pdf]: ['pdf'],
  [FORM_FILE_TYPE.doc]: ['docx', 'doc'],
  [FORM_FILE_TYPE.docx]: ['docx', 'doc'],
};

/** What the document picker offers for the kinds that a form field allows. */
export const getAllowFileType = (kinds?: string[] | null) =>
  kinds?.length ? kinds.flatMap((kind) => pickerGroups[kind] ?? anyDocument) : anyDocument;

const hints: Record<string, string> = {
  [FORM_FILE_TYPE.IMAGE]: FILE_TYPE_ALLOW.IMAGE,
  [FORM_FILE_TYPE.pdf]: FILE_TYPE_ALLOW.DOCUMENT,
};

/** The endings to name in the hint of such a field. */
export function getNameAllowFileType(kinds?: string[] | null): string | string[] {
  const named = (kinds ?? []).flatMap((kind) => hints[kind] ?? []);
  return named.length ? named : FILE_TYPE_ALLOW.ALL;
}

const accepted: string[] = [
  FILE_TYPE.JPEG,
  FILE_TYPE.PNG,
  FILE_TYPE.PDF,
  FILE_TYPE.JPG,
  FILE_TYPE.DOCX,
  FILE_TYPE.DOC,
  FILE_TYPE.EXCEL,
  FILE_TYPE.POWERPOINT,
];

/** Whether a file may be uploaded, by its name or its media type. */
export const checkTypeFile = (text: string) => accepted.includes(fileTypeOf(text));
