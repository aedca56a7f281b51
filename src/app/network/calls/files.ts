import { translate } from '@/core/i18n/translate';
import { showToastError } from '@/core/utils/interaction';
import { appendFile } from '@/platform/formFile';

import { API_ENDPOINTS } from '../endpoints';
import { NetWorkService } from '../http/service';
import type { FileItem, LocalFile, UploadedFile } from '../records/files';
import { asPayload, path } from './helpers';

/**
 * Sends the picked files of a list and gives the whole list, in its order, as the server now holds it. Gives nothing
 * when a file failed, which the person is told: then nothing may be saved, or the record would lose its files. Whoever
 * has no use for them any more ends the uploads with the `controller`, silently.
 */
export async function uploadDocument(
  files: FileItem[],
  controller?: AbortController,
): Promise<UploadedFile[] | undefined> {
  const stored = await Promise.all(
    files.map(async (file) => (isPicked(file) ? upload(file, controller) : { url: addressOf(file) })),
  );
  return stored.every((file) => file !== undefined) ? stored : undefined;
}

// Only files that were picked on the phone have a `type`, though it may be empty.
const isPicked = (file: FileItem): file is LocalFile => typeof file === 'object' && 'uri' in file && 'type' in file;

const addressOf = (file: Exclude<FileItem, LocalFile>) => {
  if (typeof file === 'string') return file;
  return 'url' in file ? file.url : file.uri;
};

/** What was uploaded for each picked file, so that a form that is sent again doesn't upload it twice. */
const uploaded = new WeakMap<LocalFile, UploadedFile>();

async function upload(file: LocalFile, controller?: AbortController) {
  const stored = uploaded.get(file) ?? (await post(file, controller).catch(() => undefined));
  if (stored?.url) {
    uploaded.set(file, stored);
    return stored;
  }
  if (!controller?.signal.aborted) showToastError(translate('tavlo:Da_co_loi_xay_ra'));
  return undefined;
}

async function post(file: LocalFile, controller?: AbortController) {
  const form = new FormData();
  await appendFile(form, 'file', file);
  form.append('public', '1');
  return uploadTaiLieuSingle(form, controller);
}

const uploadTaiLieuSingle = (body: FormData, controller?: AbortController) =>
  asPayload<UploadedFile>(NetWorkService.PostFormData({ url: API_ENDPOINTS.UPLOAD_DOC_SINGLE, body, controller }));

/** A personnel file as base64 text. The one call that fails when there is nothing to hand back. */
export async function downloadHoSoNhanSu(id: string) {
  const url = path`${API_ENDPOINTS.DOWNLOAD_HO_SO_NHAN_SU}/${id}`;
  const answer = await NetWorkService.Get({ url, responseType: 'arraybuffer' });
  if (!answer?.status) throw new Error(answer?.msg ?? 'The download was cancelled');
  const bytes = new Uint8Array(answer.data as ArrayBuffer);
  // A refusal comes with the status of a success. Word documents are archives, which begin with "PK".
  if (String.fromCharCode(...bytes.subarray(0, 2)) !== 'PK') throw new Error('The answer is no document');
  return { url: base64Of(bytes) };
}

const PIECE = 8192;

/** In pieces, for a call takes only so many arguments. One byte after the other, a phone would stand still for seconds. */
function base64Of(bytes: Uint8Array) {
  let text = '';
  for (let start = 0; start < bytes.length; start += PIECE) {
    text += String.fromCharCode(...bytes.subarray(start, start + PIECE));
  }
  return btoa(text);
}
