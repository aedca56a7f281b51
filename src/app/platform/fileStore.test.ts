/*
 * Checks that `savePicture` looks at what it has downloaded before the photo library gets it. The
 * mocked download always succeeds, and each case sets the content that is then read from the file.
 */
import { fileStore } from './fileStore';

const PNG = 'iVBORw0KGgo=';
const REFUSAL = btoa('{"success":false}');

const mockSave = jest.fn();
const mockFile = { content: '' };
jest.mock('expo-media-library/legacy', () => ({
  requestPermissionsAsync: async () => ({ granted: true }),
  saveToLibraryAsync: mockSave,
}));
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    fs: { dirs: { CacheDir: '/cache' }, readFile: async () => mockFile.content, unlink: async () => {} },
    // The refusal comes with status 200 as well, so only the content can tell it from a picture.
    config: () => ({ fetch: async () => ({ info: () => ({ status: 200 }) }) }),
  },
}));

it('puts only pictures into the photo library, not the words of a service that refuses', async () => {
  mockFile.content = REFUSAL;
  await expect(fileStore.savePicture('https://qr.test', 'a.png')).rejects.toThrow('without a picture');
  expect(mockSave).not.toHaveBeenCalled();
  mockFile.content = PNG;
  await expect(fileStore.savePicture('https://qr.test', 'a.png')).resolves.toBe('saved');
  expect(mockSave).toHaveBeenCalledWith('file:///cache/a.png');
});
