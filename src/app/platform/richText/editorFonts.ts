import { readFont } from './fontFile';

/** By weight. The page reaches no file of the app, so it is handed the fonts. */
export const editorFonts = async () => ({
  400: await readFont(require('@expo-google-fonts/be-vietnam-pro/400Regular/BeVietnamPro_400Regular.ttf') as number),
  700: await readFont(require('@expo-google-fonts/be-vietnam-pro/700Bold/BeVietnamPro_700Bold.ttf') as number),
});
