/*
 * Draws a FileField outside a form: useOwnFiles supplies the list and its onChange, taking
 * changeListFile to report to; spread last, these win over props.
 */
import type { FileItem } from '@/network/records/files';

import { FileField, type FileFieldProps } from './files/FileField';
import { useOwnFiles } from './files/useOwnFiles';

type Props = FileFieldProps & {
  /** The files at the start; later changes aren't read. */
  arrayFile?: FileItem[];
  changeListFile: (files: FileItem[] | undefined) => void;
};

export function UploadFileQuyTrinh({ arrayFile, changeListFile, ...props }: Props) {
  return <FileField {...props} {...useOwnFiles(arrayFile, changeListFile)} />;
}
