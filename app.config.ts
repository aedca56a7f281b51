import type { ConfigContext, ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withExpoPlist,
} from 'expo/config-plugins';

const BRAND_RED = '#BC221B';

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

/** Each system's update requests carry a key of their own; the settings of `updates` hold for both systems. */
const withDeploymentKeys: ConfigPlugin = (config) => {
  const headers = (key: string) => ({ 'x-deployment-key': key });
  const withAndroidKey = withAndroidManifest(config, (android) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults),
      'expo.modules.updates.UPDATES_CONFIGURATION_REQUEST_HEADERS_KEY',
      JSON.stringify(headers(UPDATE_KEY_ANDROID)),
    );
    return android;
  });
  return withExpoPlist(withAndroidKey, (ios) => {
    ios.modResults.EXUpdatesRequestHeaders = headers(UPDATE_KEY_IOS);
    return ios;
  });
};

/** The app has no dark look, so neither may Android's own dialogs and text fields; their marks take the brand's red. */
const withLightDialogs: ConfigPlugin = (config) =>
  withAndroidStyles(config, (android) => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    const accent = { add: true, parent, name: 'colorAccent', value: '@color/colorPrimary' };
    android.modResults = AndroidConfig.Styles.assignStylesValue(android.modResults, accent);
    const theme = android.modResults.resources.style?.find(({ $ }) => $.name === parent.name);
    if (theme) theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return android;
  });

const settings = ({ config }: ConfigContext): ExpoConfig => ({
  ...config,
  name: 'VUXA Tavlo',
  slug: 'vuxa-tavlo',
  version: '1.0.0',
  orientation: 'portrait',
  primaryColor: BRAND_RED,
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
      }
    : { enabled: false },
  ios: {
    bundleIdentifier: 'vn.vuxa.tavlo',
    supportsTablet: false,
    userInterfaceStyle: 'light',
    // The system's own words in the app, such as those of its date picker and its camera.
    infoPlist: { CFBundleDevelopmentRegion: 'vi', CFBundleLocalizations: ['vi'] },
  },
  android: {
    package: 'vn.vuxa.tavlo',
    // A backup would hold the session, on whatever phone it is brought back to.
    allowBackup: false,
    // The app asks for it itself. All others come with the libraries that need them.
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    // Libraries bring these; the app never looks through a person's files, nor draws over other apps.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    adaptiveIcon: {
      foregroundImage: './src/app/assets/native/adaptive-foreground.png',
      monochromeImage: './src/app/assets/native/adaptive-monochrome.png',
      backgroundColor: BRAND_RED,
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
    [
      'expo-camera',
      {
        cameraPermission: 'Ứng dụng dùng máy ảnh để quét mã QR và chụp ảnh của bạn.',
        // Never asked for, but the App Store wants a text because the library could.
        microphonePermission: 'Ứng dụng không ghi âm.',
        recordAudioAndroid: false,
      },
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
      {
        savePhotosPermission: 'Ứng dụng lưu ảnh mã QR thanh toán vào thư viện của bạn.',
        photosPermission: false,
        granularPermissions: [],
      },
    ],
    [
      'onesignal-expo-plugin',
      {
        // Xcode makes it "production" in the app that it exports for the store.
        mode: 'development',
        smallIcons: ['./src/app/assets/native/notification.png'],
        smallIconAccentColor: BRAND_RED,
        disableLocation: true,
      },
    ],
    [
      'expo-build-properties',
      {
        android: {
          usesCleartextTraffic: false,
          // Two libraries bring the same native file.
          packagingOptions: { pickFirst: ['lib/**/libc++_shared.so'] },
        },
      },
    ],
  ],
});

export default (context: ConfigContext) => {
  const config = withLightDialogs(settings(context));
  return updateUrl ? withDeploymentKeys(config) : config;
};
