/** Browser tests: they use the exported web build and a gateway of their own, so they can run side by side. */
module.exports = {
  rootDir: '..',
  testMatch: ['<rootDir>/e2e/**/*.test.ts'],
  testEnvironment: '<rootDir>/e2e/support/environment.js',
  testTimeout: 60_000,
};
