/*
 * Checks photoPicker with both Expo libraries mocked, so no real picture is opened or written. The
 * first table drives pickPhoto as on Android and looks at the names and types it gives. The rest
 * drives sendablePhoto and compares its calls to manipulateAsync, which tell whether a file was
 * written anew and at what size.
 */
import { manipulateAsync } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';

import { pickPhoto, sendablePhoto } from './photoPicker';

// Makes toPhoto name a photo after the ending of its address rather than after the type it is
// told.
jest.mock('./device', () => ({ isAndroid: true }));
jest.mock('expo-image-manipulator', () => ({ manipulateAsync: jest.fn(), SaveFormat: { JPEG: 'jpeg' } }));
// The empty object is needed: pickPhotos reads Compatible from it, which gives undefined here but
// would throw if the enum were missing.
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));

// The first two columns are what is told of the original, the third is the file that was written.
// IMG_1.HEIC with a.jpeg loses its old ending and becomes IMG_1.jpg.
it.each([
  ['IMG_1.HEIC', 'image/heic', 'a.jpeg', 'IMG_1.jpg', 'image/jpeg'],
  ['scan.png', 'image/png', 'a.png', 'scan.png', 'image/png'],
  // JPEG in spite of its ending.
  ['banner.webp', 'image/webp', 'a.webp', 'banner.jpg', 'image/jpeg'],
])('names %s of Android after what the picker made of it', async (fileName, mimeType, file, name, type) => {
  const asset = { uri: `file:///cache/${file}`, fileName, mimeType, width: 1, height: 1 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({ canceled: false, assets: [asset] });
  expect(await pickPhoto()).toMatchObject({ uri: asset.uri, name, type });
});

/**
 * The second call for a photo of 4000 × 3000: the scale is the smaller of 2480/4000 = 0.62 and
 * 2480/3000 ≈ 0.83, which makes 2480 × 1860. It starts from the file that the first call wrote.
 */
const resized = [
  'file:///new',
  [{ resize: { width: 2480, height: 1860 } }],
  expect.objectContaining({ format: 'jpeg' }),
];
const written = (name: string) => ({ uri: 'file:///new', name, type: 'image/jpeg' });

// Sizes are compared with a limit of 4, so 9 is too large and 1 is not. A PDF stays as it is even
// at 9, since only images are rewritten.
it.each([
  ['anh.heic', 'image/heic', 1, written('anh.jpg'), [['file:///old'], resized]],
  ['lon.png', 'image/png', 9, written('lon.jpg'), [['file:///old'], resized]],
  ['nho.png', 'image/png', 1, { uri: 'file:///old' }, []],
  ['lon.pdf', 'application/pdf', 9, { uri: 'file:///old' }, []],
])('writes %s anew only where others couldn’t read it, or it is too large', async (name, type, size, sent, calls) => {
  // Resetting also drops the calls of the row before, which the comparison of all calls relies on.
  jest.mocked(manipulateAsync).mockReset().mockResolvedValue({ uri: 'file:///new', width: 4000, height: 3000 });
  expect(await sendablePhoto({ uri: 'file:///old', name, type, size }, 4)).toMatchObject(sent);
  expect(jest.mocked(manipulateAsync).mock.calls).toEqual(calls);
});

it('leaves a photo that can’t be read here to the form, which refuses it', async () => {
  jest.mocked(manipulateAsync).mockReset().mockRejectedValue(new Error('Unknown format'));
  const photo = { uri: 'blob:1', name: 'anh.heic', type: 'image/heic', size: 1 };
  // The very same object has to come back, not a copy with equal fields.
  expect(await sendablePhoto(photo, 4)).toBe(photo);
});
