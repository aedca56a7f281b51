const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A release has its settings written into its code, so it can't use again what was made with other settings.
if (process.env.NODE_ENV === 'production') {
  if (!process.env.EXPO_PUBLIC_GATEWAY_URL) {
    throw new Error(
      'EXPO_PUBLIC_GATEWAY_URL is not set: without the gateway’s address (see .env.example) no app starts.',
    );
  }
  const settings = Object.entries(process.env).map((setting) => setting.join('='));
  const written = settings.filter((setting) => setting.startsWith('EXPO_PUBLIC_'));
  config.cacheVersion = written.sort().join('\n');
}

// A module runs when something of it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
