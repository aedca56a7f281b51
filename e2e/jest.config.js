const { availableParallelism } = require('node:os');

// Whenever and wherever the tests run, they begin on an afternoon at the university. At night nobody can pay, in the
// morning the library is empty, and at midnight the gateway's data start anew.
process.env.TZ = 'Asia/Ho_Chi_Minh';
process.env.CLOCK_AHEAD = String(new Date().setHours(16, 30) - Date.now());

/** Browser tests: they use the exported web build and gateways of their own, so they run side by side. */
module.exports = {
  rootDir: '..',
  testMatch: ['<rootDir>/e2e/**/*.test.ts'],
  testEnvironment: 'node',
  globalSetup: '<rootDir>/e2e/support/getReady.ts',
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/app/$1' },
  // Each step has a limit of its own; a long walk may take its time on a busy machine.
  testTimeout: 120_000,
  // One app for each processor, and at least two: more would only wait for one another.
  maxWorkers: Math.ceil(availableParallelism() / 2),
  maxConcurrency: 2,
  // Ends browsers that were left open.
  forceExit: true,
};
