import { MAX_AMOUNT_FILE, MAX_SIZE_FILE_UPLOAD } from '@/core/constants/files';
import { checkTypeFile, fileNameOf } from '@/core/utils/files';
import { sum } from '@/core/utils/numbers';
import type { FileItem } from '@/network/records/files';
import type { PickedFile } from '@/platform/types';

const MAX_SIZE_ONE_FILE = 8_000_000;

export type FileProblem = 'full' | 'invalid' | 'tooLarge' | 'tooMany';

export type FileLimits = { singleType?: boolean; maxFilesAllow?: number };

export const maxFiles = ({ maxFilesAllow, singleType }: FileLimits) =>
  maxFilesAllow ?? (singleType ? 1 : MAX_AMOUNT_FILE);

/** Files that the server holds don't count. */
const sizeOf = (file: FileItem) => (typeof file === 'object' && 'size' in file && file.size) || 0;

type Outcome = { files?: FileItem[]; problem?: FileProblem };

/** The list with what was picked, if that changes it, and what is wrong with a file that stays out. */
export function addFiles(held: FileItem[], picked: PickedFile[], limits: FileLimits): Outcome {
  const readable = picked.filter(({ type }) => checkTypeFile(type));
  const added = readable.filter(({ size }) => size <= MAX_SIZE_ONE_FILE);
  const problem = added.length < readable.length ? 'tooLarge' : readable.length < picked.length ? 'invalid' : undefined;
  if (!added.length) return { problem };

  const files = limits.singleType ? added : [...held, ...added];
  if (sum(files.map(sizeOf)) > MAX_SIZE_FILE_UPLOAD) return { problem: 'tooLarge' };
  if (files.length > maxFiles(limits)) return { problem: 'tooMany' };
  return { files, problem };
}

/** What a file is called in the list: its name, or the end of its address. */
export function nameOf(file: FileItem, position: number): string {
  if (typeof file === 'string') return fileNameOf(file) || String(position + 1);
  const { name, filename, uri, url } = file as Partial<Record<'name' | 'filename' | 'uri' | 'url', string>>;
  return name || filename || fileNameOf(uri || url || '') || String(position + 1);
}
