import type { PickedFile } from '@/platform/types';

/** A file on the phone that is yet to be sent. */
export type LocalFile = Omit<PickedFile, 'size'> & { size?: number };

/** An entry of a file field. Files that the server holds are known by their address, which comes in three forms. */
export type FileItem = LocalFile | { url: string } | { uri: string } | string;

/** A file that the server holds. */
export type UploadedFile = { url: string; file?: { mimetype?: string } };
