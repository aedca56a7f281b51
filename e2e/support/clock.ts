/** A script that gives the engine which runs it the clock of the tests. */
export const testClock = `
  Date = class extends Date {
    constructor(...parts) {
      super(...(parts.length ? parts : [Date.now()]));
    }
    static now() {
      return super.now() + ${process.env.CLOCK_AHEAD ?? 0};
    }
  };
`;
