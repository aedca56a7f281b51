import { Asset } from 'expo-asset';
import ReactNativeBlobUtil from 'react-native-blob-util';

/** A font of the app as a data address. */
export async function readFont(font: number): Promise<string> {
  const { localUri } = await Asset.fromModule(font).downloadAsync();
  // After an update it lies below "Application%20Support" on iOS.
  const path = decodeURIComponent((localUri ?? '').replace('file://', ''));
  const content = await ReactNativeBlobUtil.fs.readFile(path, 'base64');
  return `data:font/ttf;base64,${content}`;
}
