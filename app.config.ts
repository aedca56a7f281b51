import type { ConfigContext, ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  type ConfigPlugin,
  IOSConfig,
  withAndroidManifest,
  withAndroidStyles,
  withExpoPlist,
  withPlugins,
  withProjectBuildGradle,
  withXcodeProject,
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
const { APP_VERSION, BUILD_NUMBER, APPLE_TEAM_ID, USES_NON_EXEMPT_ENCRYPTION } = process.env;
const { SENTRY_ORG, SENTRY_PROJECT } = process.env;

if (updateUrl && !UPDATE_CERTIFICATE) {
  throw new Error('EXPO_PUBLIC_UPDATE_URL needs UPDATE_CERTIFICATE: without it, the app would take unsigned updates.');
}

const IOS_VERSION = '16.4';

/** Each release sends its source maps, without which its crash reports can't be read. */
const sourceMaps: ExpoConfig['plugins'] =
  SENTRY_ORG && SENTRY_PROJECT ? [['@sentry/react-native', { organization: SENTRY_ORG, project: SENTRY_PROJECT }]] : [];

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

/**
 * The app has no dark look, so neither may Android's own dialogs and text fields; their marks take the brand's red. And no
 * phone may make up a dark look of its own, in which texts of the home page can't be read.
 */
const withLightLook: ConfigPlugin = (config) =>
  withAndroidStyles(config, (android) => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    const items = { colorAccent: '@color/colorPrimary', 'android:forceDarkAllowed': 'false' };
    for (const [name, value] of Object.entries(items)) {
      AndroidConfig.Styles.assignStylesValue(android.modResults, { add: true, parent, name, value });
    }
    const theme = android.modResults.resources.style?.find(({ $ }) => $.name === parent.name);
    if (theme) theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return android;
  });

/**
 * Where an activity doesn't say that it can live with a change, Android starts it anew, and all that was typed is gone.
 * React Native lays its texts out again by itself.
 */
const withLastingActivity: ConfigPlugin = (config) =>
  withAndroidManifest(config, (android) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
    const changes = ['fontScale', 'fontWeightAdjustment', 'locale', 'layoutDirection'];
    const known = $['android:configChanges']?.split('|') ?? [];
    $['android:configChanges'] = [...new Set([...known, ...changes])].join('|');
    return android;
  });

const subprojects = `
subprojects {
  afterEvaluate { library ->
    if (library.hasProperty('android')) library.android.compileSdkVersion(rootProject.ext.compileSdkVersion)
  }
}

`;

/** Some libraries name a compile SDK of their own, which may be too old for what the others bring. */
const withOneCompileSdk: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (android) => {
    // This plugin evaluates the app at once, and nothing can be added to it after that.
    const evaluates = 'apply plugin: "com.facebook.react.rootproject"';
    const { contents } = android.modResults;
    if (!contents.includes(evaluates)) throw new Error(`android/build.gradle lacks: ${evaluates}`);
    if (!contents.includes(subprojects)) {
      android.modResults.contents = contents.replace(evaluates, subprojects + evaluates);
    }
    return android;
  });

/** Without a team, the push extension would get one called "undefined". */
const withoutTeam: ConfigPlugin = (config) =>
  withXcodeProject(config, (ios) => {
    const project = IOSConfig.DevelopmentTeam.updateDevelopmentTeamForPbxproj(ios.modResults);
    const { attributes } = project.getFirstProject().firstProject;
    for (const target of Object.values<Record<string, unknown>>(attributes.TargetAttributes)) {
      delete target.DevelopmentTeam;
    }
    ios.modResults = project;
    return ios;
  });

const settings = ({ config }: ConfigContext): ExpoConfig => ({
  ...config,
  name: 'VUXA Tavlo',
  slug: 'vuxa-tavlo',
  version: APP_VERSION || '1.0.0',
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
    buildNumber: BUILD_NUMBER || undefined,
    appleTeamId: APPLE_TEAM_ID || undefined,
    deploymentTarget: IOS_VERSION,
    config: {
      usesNonExemptEncryption: USES_NON_EXEMPT_ENCRYPTION ? USES_NON_EXEMPT_ENCRYPTION === 'true' : undefined,
    },
    supportsTablet: false,
    userInterfaceStyle: 'light',
    // The system's own words in the app, such as those of its date picker and its camera.
    infoPlist: { CFBundleDevelopmentRegion: 'vi', CFBundleLocalizations: ['vi'] },
  },
  android: {
    package: 'vn.vuxa.tavlo',
    versionCode: BUILD_NUMBER ? Number(BUILD_NUMBER) : undefined,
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
        iPhoneDeploymentTarget: IOS_VERSION,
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
    ...sourceMaps,
  ],
});

export default (context: ConfigContext) => {
  const plugins = [withLightLook, withLastingActivity, withOneCompileSdk];
  if (!APPLE_TEAM_ID) plugins.push(withoutTeam);
  if (updateUrl) plugins.push(withDeploymentKeys);
  return withPlugins(settings(context), plugins);
};
