import type { ConfigContext, ExpoConfig } from 'expo/config';

const faces = {
  Thin: '100Thin',
  ThinItalic: '100Thin_Italic',
  ExtraLight: '200ExtraLight',
  ExtraLightItalic: '200ExtraLight_Italic',
  Light: '300Light',
  LightItalic: '300Light_Italic',
  Regular: '400Regular',
  Italic: '400Regular_Italic',
  Medium: '500Medium',
  MediumItalic: '500Medium_Italic',
  SemiBold: '600SemiBold',
  SemiBoldItalic: '600SemiBold_Italic',
  Bold: '700Bold',
  BoldItalic: '700Bold_Italic',
  ExtraBold: '800ExtraBold',
  ExtraBoldItalic: '800ExtraBold_Italic',
  Black: '900Black',
};

// Built into the app, so that no text waits for its font. iOS names them by the file's own family name.
const fontFiles = Object.entries(faces).map(([face, folder]) => ({
  family: `BeVietnamPro-${face}`,
  path: `./node_modules/@expo-google-fonts/be-vietnam-pro/${folder}/BeVietnamPro_${folder}.ttf`,
}));
const otherFonts = [
  { family: 'Roboto-Medium', path: './node_modules/@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf' },
  { family: 'icons', path: './generated/icons.ttf' },
];
const allFonts = [...fontFiles, ...otherFonts];

const { UPDATE_KEY_ANDROID = '', UPDATE_KEY_IOS = '', UPDATE_CERTIFICATE } = process.env;
const updateUrl = process.env.EXPO_PUBLIC_UPDATE_URL;

export default ({ config }: ConfigContext): ExpoConfig => ({
  ...config,
  name: 'VUXA Tavlo',
  slug: 'vuxa-tavlo',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/app/assets/native/icon.png',
  scheme: ['tavlo', 'vuxa.auth'],
  runtimeVersion: { policy: 'appVersion' },
  // An update runs only when its signature matches the certificate in the build.
  updates: updateUrl
    ? {
        url: updateUrl,
        checkAutomatically: 'NEVER',
        codeSigningCertificate: UPDATE_CERTIFICATE,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        requestHeaders: { 'x-deployment-key-android': UPDATE_KEY_ANDROID, 'x-deployment-key-ios': UPDATE_KEY_IOS },
      }
    : { enabled: false },
  ios: { bundleIdentifier: 'vn.vuxa.tavlo', supportsTablet: false },
  android: {
    package: 'vn.vuxa.tavlo',
    adaptiveIcon: {
      foregroundImage: './src/app/assets/native/adaptive-foreground.png',
      monochromeImage: './src/app/assets/native/adaptive-monochrome.png',
      backgroundColor: '#BC221B',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/app/assets/native/favicon.png' },
  plugins: [
    [
      'expo-splash-screen',
      { image: './src/app/assets/native/splash.png', imageWidth: 160, backgroundColor: '#FFFFFF' },
    ],
    [
      'expo-font',
      {
        ios: { fonts: allFonts.map(({ path }) => path) },
        android: {
          fonts: allFonts.map(({ family, path }) => ({ fontFamily: family, fontDefinitions: [{ path, weight: 400 }] })),
        },
      },
    ],
    'expo-web-browser',
    'expo-image',
    'expo-localization',
    [
      'expo-camera',
      { cameraPermission: 'Ứng dụng dùng máy ảnh để quét mã QR và chụp ảnh của bạn.', recordAudioAndroid: false },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Ứng dụng mở thư viện ảnh để bạn chọn ảnh.',
        cameraPermission: 'Ứng dụng dùng máy ảnh để quét mã QR và chụp ảnh của bạn.',
        microphonePermission: false,
      },
    ],
    [
      'expo-media-library',
      { savePhotosPermission: 'Ứng dụng lưu ảnh mã QR thanh toán vào thư viện của bạn.', photosPermission: false },
    ],
    ['onesignal-expo-plugin', { mode: process.env.NODE_ENV === 'development' ? 'development' : 'production' }],
    // Two libraries bring the same native file.
    ['expo-build-properties', { android: { packagingOptions: { pickFirst: ['lib/**/libc++_shared.so'] } } }],
  ],
});
