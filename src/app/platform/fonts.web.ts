import { Asset } from 'expo-asset';

const files = {
  'BeVietnamPro-Thin': require('@expo-google-fonts/be-vietnam-pro/100Thin/BeVietnamPro_100Thin.ttf'),
  'BeVietnamPro-ThinItalic': require('@expo-google-fonts/be-vietnam-pro/100Thin_Italic/BeVietnamPro_100Thin_Italic.ttf'),
  'BeVietnamPro-Light': require('@expo-google-fonts/be-vietnam-pro/300Light/BeVietnamPro_300Light.ttf'),
  'BeVietnamPro-LightItalic': require('@expo-google-fonts/be-vietnam-pro/300Light_Italic/BeVietnamPro_300Light_Italic.ttf'),
  'BeVietnamPro-Regular': require('@expo-google-fonts/be-vietnam-pro/400Regular/BeVietnamPro_400Regular.ttf'),
  'BeVietnamPro-Italic': require('@expo-google-fonts/be-vietnam-pro/400Regular_Italic/BeVietnamPro_400Regular_Italic.ttf'),
  'BeVietnamPro-Medium': require('@expo-google-fonts/be-vietnam-pro/500Medium/BeVietnamPro_500Medium.ttf'),
  'BeVietnamPro-SemiBold': require('@expo-google-fonts/be-vietnam-pro/600SemiBold/BeVietnamPro_600SemiBold.ttf'),
  'BeVietnamPro-Bold': require('@expo-google-fonts/be-vietnam-pro/700Bold/BeVietnamPro_700Bold.ttf'),
  'BeVietnamPro-BoldItalic': require('@expo-google-fonts/be-vietnam-pro/700Bold_Italic/BeVietnamPro_700Bold_Italic.ttf'),
  'BeVietnamPro-ExtraBold': require('@expo-google-fonts/be-vietnam-pro/800ExtraBold/BeVietnamPro_800ExtraBold.ttf'),
  'Roboto-Medium': require('@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf'),
  icons: require('../../../generated/icons.ttf'),
} satisfies Record<string, number>;

/** The first page has come up by then. */
const AT_REST = 2500;

/** Names the fonts to the browser, which fetches each when a text first asks for it. */
export function provideFonts() {
  const sheet = document.createElement('style');
  sheet.textContent = Object.entries(files)
    .map(
      ([family, file]) =>
        `@font-face{font-family:"${family}";src:url("${Asset.fromModule(file).uri}");font-display:swap}`,
    )
    .join('');
  document.head.append(sheet);
  // The icons' font is the largest: read only when it is needed, it would hold up the first screen with icons.
  setTimeout(() => void document.fonts.load('1em icons'), AT_REST);
}
