import { isIos, isWeb } from '@/platform/device';
import { type PickedPhoto, pickPhoto, shrinkToPng, takePhoto } from '@/platform/photoPicker';

import { MIME_TYPE } from '../constants/files';
import { translate } from '../i18n/translate';
import { keepWaiting } from '../loading/progressDialogRef';
import { popupOk, showToastWarn } from './interaction';

export type PickedImage = { url: string; mimetype: string; filename: string };

type OnPicked = (image: PickedImage) => void;

const LARGEST = 5_000_000;
const UNOPENED =
  'Không mở được máy ảnh hoặc thư viện ảnh. Vui lòng cho phép ứng dụng truy cập máy ảnh và bộ nhớ trong cài đặt.';
const UNREADABLE = 'Không đọc được ảnh này. Vui lòng chọn ảnh khác (.jpg, .png).';
const accepted: string[] = Object.values(MIME_TYPE.image).map(({ type }) => type);

/** Lets the person choose one photo. Nothing happens when they leave without one. */
export const openGallery = (onPicked?: OnPicked) => handOver(pickPhoto, onPicked);

/** Lets the person take one photo. */
export const openCameraGallery = (onPicked?: OnPicked) =>
  handOver(() => takePhoto({ front: true, onRefused: tellCameraRefused }), onPicked);

/** Phones ask only once or twice, and then a press on "take a photo" would do nothing. */
export const tellCameraRefused = () => showToastWarn(translate('tavlo:QR_permission'));

let isPicking = false;

/** Does nothing while another picking goes on: iPhones forget the first of two pickers, and it never answers. */
export async function pickAlone<T>(pick: () => Promise<T>) {
  // Older browsers don't tell when their file dialog was closed, and nobody could open another one.
  if (isPicking && !isWeb) return undefined;
  isPicking = true;
  try {
    return await pick();
  } finally {
    isPicking = false;
  }
}

async function handOver(pick: () => Promise<PickedPhoto | undefined>, onPicked?: OnPicked) {
  // Older Androids also want the storage permission before they take a photo, and the picker asks for it itself.
  const photo = await pickAlone(() => keepWaiting(pick())).catch(() => popupOk(translate('tavlo:Notice_t'), UNOPENED));
  if (!photo) return;
  const image = await keepWaiting(prepare(photo)).catch(() => undefined);
  if (image) onPicked?.(image);
  else popupOk(translate('tavlo:Notice_t'), UNREADABLE);
}

async function prepare(photo: PickedPhoto): Promise<PickedImage | undefined> {
  // A photo without a width is empty or can't be read.
  if (!accepted.includes(photo.type) || !photo.width) return undefined;
  const { uri, type, name } = photo.size > LARGEST ? await shrinkToPng(photo) : photo;
  return { url: isIos ? uri.replace('file://', '') : uri, mimetype: type, filename: name || uri };
}
