import { Asset } from 'expo-asset';
import ReactNativeBlobUtil from 'react-native-blob-util';

/** A font of the app as a data address. */
export async function readFont(font: number): Promise<string> {
  const { localUri } = await Asset.fromModule(font).downloadAsync();
  const content = await ReactNativeBlobUtil.fs.readFile((localUri ?? '').replace('file://', ''), 'base64');
  return `data:font/ttf;base64,${content}`;
}
