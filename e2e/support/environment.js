const { TestEnvironment } = require('jest-environment-node');

/** Lets the page of a failed test be photographed while it still shows what went wrong. */
module.exports = class extends TestEnvironment {
  async handleTestEvent(event) {
    if (event.name === 'test_fn_failure') await this.global.onTestFailure?.(event.test.name);
  }
};
