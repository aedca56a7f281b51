// The people of the tests are where their university is, be the machine where it may.
process.env.TZ = 'Asia/Ho_Chi_Minh';

/** Browser tests: they use the exported web build and gateways of their own, so they run side by side. */
module.exports = {
  rootDir: '..',
  testMatch: ['<rootDir>/e2e/**/*.test.ts'],
  testEnvironment: 'node',
  globalSetup: '<rootDir>/e2e/support/freshBuilds.mjs',
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/app/$1' },
  // Each step has a limit of its own; a long walk may take its time on a busy machine.
  testTimeout: 120_000,
  maxWorkers: 3,
  maxConcurrency: 4,
  // Ends browsers that were left open.
  forceExit: true,
};
