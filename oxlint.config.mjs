import { defineConfig } from 'oxlint';

// The folders under src/app, lowest first. Code imports only from its own folder or a lower one.
const layers = ['platform', 'core', 'network', 'icons', 'library', 'common', 'forms', 'screens', 'start'];

const above = (level) => ({
  group: layers.slice(level + 1).map((higher) => `@/${higher}/**`),
  message: 'Code imports only from its own folder or a lower one.',
});

const coreEntry = {
  group: ['@/core'],
  message: 'Inside core, import the file itself: the core entry would close a loop.',
};

// These do little or nothing in a browser; src/app/platform has twins that do.
const deviceParts = {
  name: 'react-native',
  importNames: ['Alert', 'BackHandler', 'Linking', 'Modal', 'PermissionsAndroid', 'Platform', 'RefreshControl'],
  message: 'Use the module of src/app/platform.',
};

// The script engine of phones doesn't know these, though Node and browsers do.
const missingOnPhones = ['toSorted', 'groupBy', 'withResolvers'].map((property) => ({
  property,
  message: 'Phones do not have it.',
}));

const layerRules = layers.map((layer, level) => ({
  files: [`src/app/${layer}/**`],
  rules: {
    'no-restricted-imports': [
      'error',
      {
        paths: layer === 'platform' ? [] : [deviceParts],
        patterns: [
          ...(level < layers.length - 1 ? [above(level)] : []),
          ...(layer === 'core' ? [coreEntry] : []),
          ...(layer === 'platform'
            ? []
            : [
                {
                  group: [
                    'expo-*',
                    'react-native-webview',
                    'react-native-pdf',
                    'react-native-mmkv',
                    'react-native-onesignal',
                  ],
                  message: 'Device libraries stay in src/app/platform.',
                },
              ]),
        ],
      },
    ],
  },
}));

export default defineConfig({
  plugins: ['typescript', 'react', 'import', 'jest', 'oxc', 'unicorn'],
  categories: { correctness: 'error' },
  options: { typeAware: true },
  ignorePatterns: ['node_modules', 'dist', 'android', 'ios', 'generated'],
  rules: {
    eqeqeq: ['error', 'smart'],
    'no-console': 'error',
    'import/no-cycle': 'error',
    'no-restricted-properties': ['error', ...missingOnPhones],
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    'react/jsx-key': 'error',
    'typescript/no-floating-promises': 'error',
    'typescript/no-explicit-any': 'error',
    'typescript/switch-exhaustiveness-check': 'error',
  },
  overrides: [
    ...layerRules,
    // A mocked method stands for itself.
    { files: ['**/*.test.ts', '**/*.test.tsx'], rules: { 'typescript/unbound-method': 'off' } },
    {
      files: ['gateway/**', 'scripts/**', 'bench/**', 'e2e/**'],
      rules: { 'no-console': 'off', 'no-restricted-properties': 'off' },
    },
    {
      files: ['e2e/**'],
      rules: { 'jest/no-standalone-expect': ['error', { additionalTestBlockFunctions: ['appTest'] }] },
    },
  ],
});
