import { defineConfig } from 'oxlint';

// The folders under src/app, lowest first. Code imports only from its own folder or a lower one.
const layers = ['platform', 'core', 'network', 'icons', 'library', 'common', 'forms', 'screens', 'start'];

const above = (level) => ({
  group: layers.slice(level + 1).flatMap((higher) => [`@/${higher}`, `@/${higher}/**`]),
  message: 'Code imports only from its own folder or a lower one.',
});

// These do little or nothing in a browser, or heed stray presses; src/app/platform has twins that do better.
const deviceParts = {
  name: 'react-native',
  importNames: [
    'Alert',
    'BackHandler',
    'Linking',
    'Modal',
    'PermissionsAndroid',
    'Platform',
    'Pressable',
    'RefreshControl',
  ],
  message: 'Use the module of src/app/platform.',
};

// The script engine of phones doesn't know these, though Node and browsers do.
const missingOnPhones = ['toSorted', 'groupBy', 'withResolvers'].map((property) => ({
  property,
  message: 'Phones do not have it.',
}));

const deviceLibraries = {
  group: ['expo-*', 'react-native-webview', 'react-native-pdf', 'react-native-mmkv', 'react-native-onesignal'],
  message: 'Device libraries stay in src/app/platform.',
};

const mayImport = (files, layer, ...patterns) => {
  const level = layers.indexOf(layer);
  if (level < layers.length - 1) patterns.push(above(level));
  if (layer !== 'platform') patterns.push(deviceLibraries);
  return {
    files: [files],
    rules: { 'no-restricted-imports': ['error', { paths: layer === 'platform' ? [] : [deviceParts], patterns }] },
  };
};

const layerRules = layers.map((layer) => mayImport(`src/app/${layer}/**`, layer));

// The areas under src/app/screens open one another's screens by key. A file this many folders deep must not climb out;
// tests may reach the stand-in gateway, beside src.
const areaRules = [1, 2, 3, 4].map((depth) =>
  mayImport(`src/app/screens/*${'/*'.repeat(depth)}`, 'screens', {
    regex: `^(@/screens/|(\\.\\./){${depth},${depth + 2}}[^.])`,
    message: 'Areas do not import one another: what a second one needs moves to src/app/common.',
  }),
);

export default defineConfig({
  plugins: ['typescript', 'react', 'import', 'jest', 'oxc', 'unicorn'],
  categories: { correctness: 'error' },
  options: { typeAware: true },
  ignorePatterns: ['node_modules', 'dist', 'android', 'ios', 'generated'],
  rules: {
    eqeqeq: ['error', 'smart'],
    'no-console': 'error',
    'import/no-cycle': ['error', { ignoreTypes: false }],
    'no-restricted-properties': ['error', ...missingOnPhones],
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': ['error', { additionalHooks: '^use(Load|PagedList|WholeList|CountedList)$' }],
    'react/jsx-key': 'error',
    'typescript/no-floating-promises': 'error',
    'typescript/no-explicit-any': 'error',
    'typescript/switch-exhaustiveness-check': 'error',
  },
  overrides: [
    ...layerRules,
    ...areaRules,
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
