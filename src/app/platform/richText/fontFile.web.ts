import { Asset } from 'expo-asset';

/** A font of the app as a data address. */
export async function readFont(font: number): Promise<string> {
  const file = await (await fetch(Asset.fromModule(font).uri)).blob();
  return new Promise((resolve) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.readAsDataURL(file);
  });
}
