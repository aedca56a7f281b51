// A browser only shows its file dialog right after a press, so the library can't be loaded late.
import {
  CameraType,
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';

import { isAndroid } from './device';
import { mimeTypeOf } from './fileTypes';
import type { PickedFile } from './types';

export type PickedPhoto = PickedFile & { width: number; height: number };

type Format = 'png' | 'jpeg';
type Size = { width: number; height: number };

/** The largest that a photo needs to be for a portrait or a report. */
const LARGEST = { width: 720, height: 1080 };
/** Here the small print of a photographed page can still be read. */
const LARGEST_PAGE = { width: 2480, height: 2480 };

const options: ImagePickerOptions = { mediaTypes: ['images'], quality: 0.8 };

/** One photo of the library, as it is. Gives nothing when the person leaves without picking. */
export const pickPhoto = async () => (await pickPhotos())?.[0];

export async function pickPhotos({ multiple = false } = {}): Promise<PickedPhoto[] | undefined> {
  const { assets } = await launchImageLibraryAsync({
    ...options,
    allowsMultipleSelection: multiple,
    // iPhones keep photos in a format that few others read.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  return assets?.map(toPhoto);
}

type CameraOptions = {
  front?: boolean;
  /** The person doesn't let the app use the camera, now or since an earlier time. */
  onRefused?: () => void;
};

/** One new photo of at most 720 × 1080. Gives nothing when the person leaves without taking one. */
export async function takePhoto({ front = false, onRefused }: CameraOptions = {}): Promise<PickedPhoto | undefined> {
  if (!(await requestCameraPermissionsAsync()).granted) {
    onRefused?.();
    return undefined;
  }
  const { assets } = await launchCameraAsync({ ...options, cameraType: front ? CameraType.front : CameraType.back });
  return assets?.[0] && shrink(toPhoto(assets[0]), 'jpeg');
}

/** The photo as PNG, at most 720 × 1080 in its own proportions. */
export const shrinkToPng = (photo: PickedPhoto) => shrink(photo, 'png');

const readable = ['image/jpeg', 'image/jpg', 'image/png'];

/**
 * A picked photo as a form can send it: in a format that others can open, which that of many phones isn't, and not much
 * larger than `most` bytes. Other files, and photos that can't be read here, stay as they are.
 */
export async function sendablePhoto(file: PickedFile, most: number): Promise<PickedFile> {
  if (!file.type.startsWith('image/') || (readable.includes(file.type) && file.size <= most)) return file;
  const { manipulateAsync } = await import('expo-image-manipulator');
  try {
    // Written once as it is, since only that tells how large it is.
    return await rewrite({ ...file, ...(await manipulateAsync(file.uri)) }, 'jpeg', LARGEST_PAGE);
  } catch {
    return file;
  }
}

async function shrink(photo: PickedPhoto, format: Format): Promise<PickedPhoto> {
  const isSmall = photo.width <= LARGEST.width && photo.height <= LARGEST.height;
  return format === 'jpeg' && isSmall ? photo : rewrite(photo, format, LARGEST);
}

async function rewrite(photo: PickedPhoto, format: Format, largest: Size): Promise<PickedPhoto> {
  const scale = Math.min(largest.width / photo.width, largest.height / photo.height);
  const { manipulateAsync, SaveFormat } = await import('expo-image-manipulator');
  const size = { width: Math.round(photo.width * scale), height: Math.round(photo.height * scale) };
  const { uri, width, height } = await manipulateAsync(
    photo.uri,
    scale < 1 ? [{ resize: size }] : [],
    format === 'png' ? { format: SaveFormat.PNG, compress: 1 } : { format: SaveFormat.JPEG, compress: 0.8 },
  );
  return { uri, ...named(photo.name, format), size: 0, width, height };
}

const named = (name: string, format: Format) => ({
  name: name.replace(/\.[^.]*$/, '') + (format === 'png' ? '.png' : '.jpg'),
  type: `image/${format}`,
});

function toPhoto({ uri, mimeType, fileName, fileSize = 0, width, height }: ImagePickerAsset): PickedPhoto {
  const name = fileName ?? uri.split('/').pop() ?? uri;
  // Android writes every photo anew, as PNG or else as JPEG, but tells the name and type of the original.
  const told = isAndroid
    ? named(name, uri.endsWith('.png') ? 'png' : 'jpeg')
    : { name, type: mimeTypeOf(name, mimeType) };
  return { uri, ...told, size: fileSize, width, height };
}
