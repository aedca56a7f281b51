const preset = require('jest-expo/jest-preset');

// Published as modules only, so jest has to compile them.
const modulesOnly = 'react-redux|@reduxjs|immer|redux|reselect|@gorhom|nitro-core|htmlparser2|dom|entities|';

// Days and hours show by the phone's clock, and people's phones are where their university is.
process.env.TZ = 'Asia/Ho_Chi_Minh';
// Tests speak to servers of their own; this only has to be there.
process.env.EXPO_PUBLIC_GATEWAY_URL ??= 'https://gateway.test';

module.exports = {
  ...preset,
  resolver: 'react-native-worklets/jest/resolver.js',
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${modulesOnly}`),
  ),
  setupFiles: [...preset.setupFiles, 'react-native-gesture-handler/jestSetup.js'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  // No test meets the calls that an earlier one has made.
  clearMocks: true,
  testTimeout: 30_000,
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/android/', '/ios/'].concat(
    // Expo writes no iOS projects there.
    process.platform === 'win32' ? 'app.config.test' : [],
  ),
};
