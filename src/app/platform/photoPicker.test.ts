import { launchImageLibraryAsync } from 'expo-image-picker';

import { pickPhoto } from './photoPicker';

jest.mock('./device', () => ({ isAndroid: true }));
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));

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
